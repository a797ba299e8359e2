import { useWaiting } from '@zek/responsive-common-ui/status';
import { createPortal } from 'react-dom';
import { Picture } from '../pictures/Picture.ts';
import styles from './Spinner.module.css';

export interface SpinnerProps {
  /** Veils what lies behind and keeps it from being touched. */
  isOverlay?: boolean;
  isBlurredOverlay?: boolean;
  /** Over the whole page, rather than over the element that it stands in. */
  isPortal?: boolean;
}

/** Says that the page is busy. */
export function Spinner({ isOverlay = true, isBlurredOverlay = false, isPortal = true }: SpinnerProps) {
  useWaiting(true);
  const spinner = (
    <>
      {isOverlay && (
        <div
          className={styles.overlay}
          data-blurred={isBlurredOverlay || undefined}
          data-portal={isPortal || undefined}
        />
      )}
      <img
        className={styles.spinner}
        data-portal={isPortal || undefined}
        src={Picture.Spinner}
        alt="spinner"
        width={55}
        height={55}
      />
    </>
  );
  return isPortal ? createPortal(spinner, document.body) : spinner;
}
