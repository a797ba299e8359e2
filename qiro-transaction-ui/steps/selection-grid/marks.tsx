import type { SVGProps } from 'react';

/** A small drawing in the colour of the text around it. */
const Mark = ({ size, name, children }: SVGProps<SVGSVGElement> & { size: number; name: string }) => (
  <svg
    width={size}
    height={size}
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
  <Mark size={16} name="clock">
    <circle cx="8" cy="8" r="7" />
    <path d="M8 4v4l3 2" />
  </Mark>
);

export const RestrictionMark = () => (
  <Mark size={16} name="restriction">
    <circle cx="8" cy="8" r="7" strokeWidth="1.5" />
    <path d="m3 3 10 10" strokeWidth="1.5" />
  </Mark>
);

export const ErrorMark = () => (
  <Mark size={24} name="error" color="var(--chestnut)">
    <circle cx="8" cy="8" r="7" fill="currentColor" />
    <path d="M8 4v5m0 2v1.2" stroke="var(--white)" strokeWidth="1.6" />
  </Mark>
);
