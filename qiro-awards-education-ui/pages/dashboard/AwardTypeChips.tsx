import './AwardTypeChips.css';
import { classes } from '@zek/responsive-common-ui/classes';
import type { AwardType } from '#content/dashboard.ts';

interface AwardTypeChipsProps {
  awardTypes: readonly Pick<AwardType, 'id' | 'name'>[];
  /** The id of the award type that shows. */
  active: string;
  onChoose: (id: string) => void;
}

/** Chooses on a phone which award type the dashboard shows. */
export const AwardTypeChips = ({ awardTypes, active, onChoose }: AwardTypeChipsProps) => (
  <div className="mobiletablist__base">
    <div className="mobiletablist__gradient">
      {awardTypes.map(({ id, name }) => (
        <button
          key={id}
          type="button"
          className={classes('mobiletablist__item', id === active && 'active')}
          aria-pressed={id === active}
          onClick={() => onChoose(id)}
        >
          {name}
        </button>
      ))}
    </div>
  </div>
);
