import { classes } from '@zek/responsive-common-ui/classes';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { type ReactNode, type SyntheticEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { useMatch } from 'react-router';
import { Icon } from '#core/icons/Icon.tsx';
import type { Trophy } from '#core/participant/participant.ts';
import { paths } from '#core/routes.ts';
import type { GetText } from '#core/texts/texts.ts';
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

/** The place of one trophy. A phone says beside it what the dashboard of wide screens says in a tooltip. */
export function TrophyItem({ achievedTrophy, percentage, awardType }: TrophyItemProps) {
  const t = useTexts();
  const hasTooltip = useMatch(paths.dashboard) !== null;
  const { icon, title, text } = achievedTrophy
    ? describeAchieved(achievedTrophy, t)
    : { icon: 'trophy', title: '', text: describeMissing(percentage, t) };
  const picture = <Icon iconType={icon} unique={`trophyitem${awardType}`} />;
  const description = (
    <>
      {title && <span className="tooltip__title">{title}</span>}
      {text && <SafeContent as="span" className="tooltip__text" markup={text} />}
    </>
  );

  if (isPhone) {
    return (
      <div className="trophy__item">
        {picture}
        <div className={classes('trophy__description', achievedTrophy && 'trophy__description--achieved')}>
          {description}
        </div>
      </div>
    );
  }
  const place = (
    <>
      {picture}
      <span className="trophy__hiddenText">{description}</span>
    </>
  );
  if (!hasTooltip) return <div className="trophy__item">{place}</div>;
  return (
    <WithTooltip
      tooltip={
        <>
          <Icon iconType={icon} unique={awardType} />
          <div>{description}</div>
        </>
      }
    >
      {place}
    </WithTooltip>
  );
}

/** The name of an earned trophy, and the day, where that is known. */
function describeAchieved({ trophyLevel, receivingTimestamp }: Trophy, t: GetText) {
  const { icon, title } = TROPHIES[trophyLevel];
  const day = formatDate(new Date(receivingTimestamp), 'MM/dd/yyyy');
  const text = fillPlaceholders(t('progress.trophy.achieved.label'), { 0: day });
  return { icon, title: t(title), text: receivingTimestamp > 0 ? text : '' };
}

/** How much it takes to earn a trophy; nothing for one that cannot be earned. */
function describeMissing(percentage: number, t: GetText): string {
  if (!Number.isFinite(percentage)) return '';
  const amount = `<span class="tooltip__text--bold">${percentage}%</span>`;
  return fillPlaceholders(t('progress.missing.amount.label'), { 0: amount });
}

interface WithTooltipProps {
  tooltip: ReactNode;
  children: ReactNode;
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
