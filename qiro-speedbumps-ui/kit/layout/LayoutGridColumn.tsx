import type { ReactNode } from 'react';
import styles from './layout.module.css';

export const ALIGN = {
  LEFT: 'left',
  RIGHT: 'right',
  MIDDLE: 'middle',
  BOTTOM: 'bottom',
  TOP: 'top',
} as const;

export interface LayoutGridColumnProps {
  children?: ReactNode;
  /** Left and right, in pixels. */
  padding?: number;
  paddingLeft?: number;
  paddingRight?: number;
  align?: (typeof ALIGN)[keyof typeof ALIGN];
  /** As wide as its content, rather than as the room there is. */
  isFit?: boolean;
  isCenter?: boolean;
  dataTestId?: string;
}

/** Stacks content within a row. */
export function LayoutGridColumn({
  children,
  padding,
  paddingLeft = padding,
  paddingRight = padding,
  align,
  isFit,
  isCenter,
  dataTestId,
}: LayoutGridColumnProps) {
  return (
    <div
      className={styles.column}
      style={{ paddingLeft, paddingRight }}
      data-align={align}
      data-fit={isFit || undefined}
      data-center={isCenter || undefined}
      data-testid={dataTestId}
    >
      {children}
    </div>
  );
}
