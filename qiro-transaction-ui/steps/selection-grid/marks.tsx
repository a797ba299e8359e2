/*
 * Draws the small marks for lots as inline SVG. Both share one 16 by 16 frame that takes the
 * text's colour and carries an accessible name, so each mark adds just its shapes.
 */
import type { ReactNode } from 'react';

/** A small drawing in the colour of the text around it. */
const Mark = ({ name, children }: { name: string; children: ReactNode }) => (
  <svg
    width="16"
    height="16"
    viewBox="0 0 16 16"
    role="img"
    aria-label={name}
    fill="none"
    stroke="currentColor"
  >
    {children}
  </svg>
);

export const ClockMark = () => (
  <Mark name="clock">
    <circle cx="8" cy="8" r="7" />
    <path d="M8 4v4l3 2" />
  </Mark>
);

export const RestrictionMark = () => (
  <Mark name="restriction">
    <circle cx="8" cy="8" r="7" strokeWidth="1.5" />
    <path d="m3 3 10 10" strokeWidth="1.5" />
  </Mark>
);
