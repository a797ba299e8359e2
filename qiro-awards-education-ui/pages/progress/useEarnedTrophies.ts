import { useEffect, useEffectEvent } from 'react';
import { selectAwardTypes } from '#core/content/listedArticles.ts';
import { earnTrophy } from '#core/participant/actions.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { trophyToEarn } from './readingProgress.ts';

/** Hands out the trophies that the participant has read enough for, whenever their progress is looked at. */
export function useEarnedTrophies(): void {
  const dispatch = useAppDispatch();
  const awardTypes = useAppSelector(selectAwardTypes);
  const trophies = useAppSelector(({ participant }) => participant.achievedTrophies);
  const percentages = useAppSelector(({ dashboard }) => dashboard?.trophyPercentages);

  const handOut = useEffectEvent((_count: number) => {
    if (!percentages) return;
    for (const awardType of awardTypes) {
      const trophyLevel = trophyToEarn(awardType, trophies, percentages);
      if (trophyLevel) dispatch(earnTrophy({ screenName: awardType.id, trophyLevel }));
    }
  });
  // With each trophy that the service has taken, the next one may be due.
  const count = trophies.length;
  useEffect(() => handOut(count), [count]);
}
