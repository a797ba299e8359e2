import type { TrophyLevel } from '#core/participant/participant.ts';
import type { TextKey } from '#core/texts/textKey.ts';

/** What each trophy looks like and is called. */
export const TROPHIES = {
  LEVEL_1: { icon: 'trophybronze', title: 'progress.trophy.bronze.label' },
  LEVEL_2: { icon: 'trophysilver', title: 'progress.trophy.silver.label' },
  LEVEL_3: { icon: 'trophygold', title: 'progress.trophy.gold.label' },
} as const satisfies Record<TrophyLevel, { icon: string; title: TextKey }>;

/** A day as in "03/05/2027", where the participant is. */
export const dateConverter = (time: number): string => {
  const date = new Date(time);
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${twoDigits(date.getMonth() + 1)}/${twoDigits(date.getDate())}/${date.getFullYear()}`;
};
