/*
 * Draws one award type with its name, a label that counts new articles, a ring for what was read
 * and the places of its trophies. The articles come with the prop, the trophies from the store,
 * where trophiesOf picks those of this award type. TrophyList spreads them over three places, and
 * gives each place a percentage that TrophyItem uses while no trophy is there.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import type { ListedAwardType } from '#core/content/listedArticles.ts';
import { LabelButton } from '#core/controls/LabelButton.tsx';
import type { Trophy, TrophyLevel } from '#core/participant/participant.ts';
import { routes } from '#core/routes.ts';
import { useAppSelector } from '#core/state.ts';
import { isPhone } from '#line';
import { ProgressRing } from './ProgressRing.tsx';
import { readingProgress, trophiesOf } from './readingProgress.ts';
import { TrophyItem } from './TrophyItem.tsx';

/** What was read of one award type, and the trophies for it. */
export function ProgressItem({ awardType }: { awardType: ListedAwardType }) {
  const { id, name, allArticles } = awardType;
  const hideTrophies = useAppSelector(({ companySettings }) => companySettings.hideTrophies);
  const trophies = useAppSelector(({ participant }) => participant.achievedTrophies);
  // At 0 the label is left out, and the title takes the class for a header without it.
  const newOnes = allArticles.filter(({ flag }) => flag === 'new').length;
  return (
    <div className="progressBar__item">
      <div className="progressBar__itemHeader">
        <h3
          className={classes(
            'progressBar__itemHeaderTitle',
            newOnes === 0 && 'progressBar__itemHeaderTitle--noOverflow',
          )}
        >
          {name}
        </h3>
        {newOnes > 0 && (
          <LabelButton label={`${newOnes} New`} linkTo={isPhone ? undefined : routes.list('new', id)} />
        )}
      </div>
      <div className="progressBar__itemMain">
        <ProgressRing {...readingProgress(allArticles)} />
        {!hideTrophies && <TrophyList awardType={id} levels={trophiesOf(id, trophies)} />}
      </div>
    </div>
  );
}

/** The newest trophy stands first, the others below or beside it. */
function TrophyList({ awardType, levels }: { awardType: string; levels: readonly Trophy[] }) {
  const percentages = useAppSelector(({ dashboard }) => dashboard?.trophyPercentages);
  // The level picks only the percentage; an earned trophy is described by its own trophyLevel, so
  // the two may differ. Infinity stands for a level without a percentage, for which TrophyItem
  // writes no text, while a percentage of 0 is kept.
  const place = (level: TrophyLevel, achievedTrophy: Trophy | undefined) => (
    <TrophyItem
      achievedTrophy={achievedTrophy}
      percentage={percentages?.[level] ?? Number.POSITIVE_INFINITY}
      awardType={awardType}
    />
  );
  // An index past the end gives undefined, which shows the place as not yet earned: a single
  // trophy fills the first place and leaves these two open.
  const others = (
    <div className="trophy__block trophy__block--inRow">
      {place('LEVEL_2', levels[1])}
      {place('LEVEL_3', levels[2])}
    </div>
  );
  return (
    <div className="trophy__places">
      <div className="trophy__base">
        <div className="trophy__block">{place('LEVEL_1', levels[0])}</div>
        {!isPhone && others}
      </div>
      {isPhone && <div className="trophy__base trophy__baseMobile">{others}</div>}
    </div>
  );
}
