import './AwardTypeChips.css';
import type { AwardType } from '#core/content/dashboard.ts';
import { Chip } from '#core/controls/Chip.tsx';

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
        <Chip key={id} isActive={id === active} onClick={() => onChoose(id)}>
          {name}
        </Chip>
      ))}
    </div>
  </div>
);
