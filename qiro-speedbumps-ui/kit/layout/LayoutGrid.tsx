import type { ReactNode } from 'react';
import styles from './layout.module.css';

/** Distances for the layout pieces, in pixels. */
export const PADDING = { XSMALL: 8, SMALL: 12, MEDIUM: 20, LARGE: 24, XLARGE: 48 } as const;

export interface LayoutGridProps {
  children?: ReactNode;
  /** On all sides, in pixels. */
  padding?: number;
  dataTestId?: string;
}

/** Stacks rows over the full height. */
export function LayoutGrid({ children, padding, dataTestId }: LayoutGridProps) {
  return (
    <div className={styles.grid} style={{ padding }} data-testid={dataTestId}>
      {children}
    </div>
  );
}
