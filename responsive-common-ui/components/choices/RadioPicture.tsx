import styles from './RadioPicture.module.css';

const RADII = {
  small: { ring: 6, dot: 3 },
  medium: { ring: 9, dot: 5 },
  large: { ring: 10, dot: 6 },
  /** Where there are no sizes to choose from. */
  only: { ring: 11, dot: 7 },
} as const;

export type RadioSize = keyof typeof RADII;

interface RadioPictureProps {
  size: RadioSize;
  isChosen: boolean;
  /** Draws the chosen radio as a dark disc with a light dot. */
  isInverted: boolean;
  isInvalid: boolean;
  isDisabled: boolean;
}

/** The ring of a radio, with a dot while it is chosen. */
export function RadioPicture({ size, isChosen, isInverted, isInvalid, isDisabled }: RadioPictureProps) {
  const { ring, dot } = RADII[size];
  return (
    <svg
      className={styles.picture}
      width="24"
      height="24"
      aria-hidden="true"
      data-disc={(isChosen && isInverted) || undefined}
      data-invalid={isInvalid || undefined}
      data-disabled={isDisabled || undefined}
    >
      <circle className={styles.ring} cx="12" cy="12" r={ring} />
      {isChosen && (
        <circle className={styles.dot} cx="12" cy="12" r={isInverted ? Math.floor(dot / 2) : dot} />
      )}
    </svg>
  );
}
