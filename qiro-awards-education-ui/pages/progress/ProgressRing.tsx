/*
 * Draws a percentage as an SVG ring. The drawing is hidden from screen readers, which get the
 * numbers from the text below it.
 */
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { useTexts } from '#core/texts/useTexts.ts';
import type { ReadingProgress } from './readingProgress.ts';

/** With this radius, the ring is 100 units long. */
const RADIUS = 15.91549430918954;
const WIDTH = RADIUS / 5;
/**
 * Half of a stroke lies outside its radius, so one more width in all keeps the ring from being cut
 * off.
 */
const SIZE = 2 * RADIUS + WIDTH;

/** How much was read, as a ring with its numbers. */
export function ProgressRing({ percentage, read, total }: ReadingProgress) {
  const t = useTexts();
  // At 30 percent the dash is 30 long and the gap 70. A circle starts at its right; the offset of
  // 25 moves the start back a quarter, to the top.
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: WIDTH };
  return (
    <div className="graph__base">
      <svg viewBox={`0 0 ${SIZE} ${SIZE}`} aria-hidden="true">
        <circle {...circle} className="graph__inactiveRing" />
        <circle
          {...circle}
          className="graph__activeRing"
          strokeDasharray={`${percentage} ${100 - percentage}`}
          strokeDashoffset="25"
        />
      </svg>
      <div className="graph__label">
        <span className="graph__total">{percentage}%</span>
        <span className="graph__partial">
          {fillPlaceholders(t('progress.read.label'), { 0: read, 1: total })}
        </span>
      </div>
    </div>
  );
}
