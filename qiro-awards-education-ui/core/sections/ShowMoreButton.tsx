import { reportClick } from '#core/analytics/analytics.ts';
import { targetOf } from '#core/analytics/targetOf.ts';
import { Icon } from '#core/icons/Icon.tsx';
import { useTexts } from '#core/texts/useTexts.ts';
import { withoutBlanks } from './SectionBlock.tsx';
import './sections.css';

export interface ShowMoreButtonProps {
  action: 'showMore' | 'showLess';
  /** The heading of the section, or another name for its list. */
  section: string;
  onClick: () => void;
  /** The list cannot be shortened again, as on phones. The button has a look of its own there. */
  onlyGrows?: boolean;
}

/** Lengthens a list of articles, or shortens it again. */
export function ShowMoreButton({ action, section, onClick, onlyGrows = false }: ShowMoreButtonProps) {
  const t = useTexts();
  const isMore = action === 'showMore';
  const name = withoutBlanks(section);
  const block = onlyGrows ? 'section__mobileButton' : 'section__button';
  return (
    <div className={`${block}Wrapper`}>
      <button
        type="button"
        className={`${block} ${block}--${action}`}
        data-unique={`btn_${name}${action}`}
        onClick={(event) => {
          reportClick({
            eventName: isMore ? 'Show more' : 'Show less',
            name: action,
            section: name,
            ...targetOf(event),
          });
          onClick();
        }}
      >
        {t(isMore ? 'global.showmore.label' : 'global.showless.label')}
        {!onlyGrows && <Icon iconType={isMore ? 'ArrowDown' : 'ArrowUp'} unique={name} />}
      </button>
    </div>
  );
}
