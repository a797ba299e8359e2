/*
 * Draws a cross as a button and leaves the closing to its owner. `stopSecondTap` listens in the
 * capture phase, so it runs before `onClick` on the same tap.
 */
import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import styles from './CloseButton.module.css';
import { closePicture } from './pictures.ts';
import { t } from './texts.ts';

export interface CloseButtonProps {
  onClick: () => void;
  dataTestId?: string;
}

/** A cross that closes the screen it stands on. */
export function CloseButton({ onClick, dataTestId }: CloseButtonProps) {
  // The picture's `alt` is the only name that a screen reader finds for this button.
  return (
    <button
      type="button"
      className={styles.button}
      data-testid={dataTestId}
      onClickCapture={stopSecondTap}
      onClick={onClick}
    >
      <img src={closePicture} alt={t('close')} />
    </button>
  );
}
