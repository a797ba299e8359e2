/*
 * Draws an arrow button with a translated label; what a tap does comes from the caller's props.
 */
import type { ButtonHTMLAttributes } from 'react';
import { Picture } from '#core/icons/Picture.ts';
import { t } from '#core/texts/index.ts';
import styles from './BackButton.module.css';

/** The arrow that leads back to the screen before. */
export function BackButton(props: ButtonHTMLAttributes<HTMLButtonElement>) {
  // What stands after the spread wins: a caller can replace the type, but not the class or the
  // label.
  return (
    <button
      type="button"
      {...props}
      className={styles.back}
      aria-label={t('common.button.back')}
      data-touch-area
    >
      <img src={Picture.ArrowLeft} alt="arrow left" />
    </button>
  );
}
