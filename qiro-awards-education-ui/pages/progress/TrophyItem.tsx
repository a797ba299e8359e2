import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { type SyntheticEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { Icon } from '#core/icons/Icon.tsx';
import type { Trophy } from '#core/participant/participant.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { isPhone } from '#line';
import { SafeContent } from '../later.tsx';
import { TROPHIES } from './trophies.ts';

export interface TrophyItemProps {
  /** Absent until it is earned. */
  achievedTrophy: Trophy | undefined;
  /** How much has to be read for the trophy of this place. */
  percentage: number;
  awardType: string;
}

/** The place of one trophy. A phone says beside it what wide screens say in a tooltip. */
export function TrophyItem({ achievedTrophy, percentage, awardType }: TrophyItemProps) {
  const t = useTexts();
  const { icon, title } = achievedTrophy
    ? TROPHIES[achievedTrophy.trophyLevel]
    : { icon: 'trophy', title: undefined };
  const hasText = achievedTrophy ? achievedTrophy.receivingTimestamp > 0 : Number.isFinite(percentage);
  const text = achievedTrophy
    ? fillPlaceholders(t('progress.trophy.achieved.label'), {
        0: formatDate(new Date(achievedTrophy.receivingTimestamp), 'MM/dd/yyyy'),
      })
    : fillPlaceholders(t('progress.missing.amount.label'), {
        0: `<span class="tooltip__text--bold">${percentage}%</span>`,
      });
  const picture = <Icon iconType={icon} unique={`trophyitem${awardType}`} />;
  const description = (
    <>
      {title && <span className="tooltip__title">{t(title)}</span>}
      {hasText && <SafeContent as="span" className="tooltip__text" markup={text} />}
    </>
  );

  if (isPhone) {
    return (
      <div className="trophy__item">
        {picture}
        <div className={`trophy__description${achievedTrophy ? ' trophy__description--achieved' : ''}`}>
          {description}
        </div>
      </div>
    );
  }
  return (
    <WithTooltip
      tooltip={
        <>
          <Icon iconType={icon} unique={awardType} />
          <div>{description}</div>
        </>
      }
    >
      {picture}
      <span className="trophy__hiddenText">{description}</span>
    </WithTooltip>
  );
}

interface WithTooltipProps {
  tooltip: React.ReactNode;
  children: React.ReactNode;
}

/** A trophy whose tooltip stays while the pointer is on either of them. */
function WithTooltip({ tooltip, children }: WithTooltipProps) {
  const [place, setPlace] = useState<{ left: number; top: number }>();
  const close = () => setPlace(undefined);
  function open({ currentTarget }: SyntheticEvent<HTMLElement>) {
    const { left, top, height } = currentTarget.getBoundingClientRect();
    setPlace((current) => current ?? { left, top: top + (height * 2) / 3 });
  }
  return (
    <button
      type="button"
      className="trophy__item"
      onPointerEnter={open}
      onClick={open}
      onPointerLeave={close}
      onBlur={close}
    >
      {children}
      {place &&
        createPortal(
          <div className="tooltip__base" style={place} aria-hidden="true">
            {tooltip}
          </div>,
          document.body,
        )}
    </button>
  );
}
