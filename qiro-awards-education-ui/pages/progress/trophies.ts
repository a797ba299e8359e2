import type { TrophyLevel } from '#core/participant/participant.ts';
import type { TextKey } from '#core/texts/textKey.ts';

/** What each trophy looks like and is called. */
export const TROPHIES = {
  LEVEL_1: { icon: 'trophybronze', title: 'progress.trophy.bronze.label' },
  LEVEL_2: { icon: 'trophysilver', title: 'progress.trophy.silver.label' },
  LEVEL_3: { icon: 'trophygold', title: 'progress.trophy.gold.label' },
} as const satisfies Record<TrophyLevel, { icon: string; title: TextKey }>;
