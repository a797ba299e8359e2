import type { ButtonHTMLAttributes } from 'react';
import styles from './TextLink.module.css';

/** A link in a text that the phone app, or the page itself, follows. */
export function TextLink(props: ButtonHTMLAttributes<HTMLButtonElement>) {
  return <button type="button" data-touch-area {...props} className={styles.link} />;
}
