/*
 * Draws an icon and a label as a button; the label is also its accessible name and the name passed
 * to analytics, and the onClick given here follows the spread attributes, so it wins over one
 * among them.
 */
import type { ReactNode } from 'react';
import { clickAnalytics } from '#core/phone/analytics.ts';
import styles from './RightRail.module.css';

export interface RailLinkProps {
  icon: ReactNode;
  label: string;
  onClick: () => void;
}

/** A button that looks like a link. */
export const RailLink = ({ icon, label, onClick }: RailLinkProps) => (
  <button
    type="button"
    className={styles.link}
    aria-label={label}
    data-touch-area
    {...clickAnalytics(label, 'link')}
    onClick={onClick}
  >
    {icon}
    {label}
  </button>
);
