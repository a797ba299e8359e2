/*
 * Lays out a row that can mark itself as stuck once the window has scrolled, and then drops most
 * of its padding.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import styles from './layout.module.css';

export interface LayoutGridRowProps {
  children?: ReactNode;
  /** Above and below, in pixels. */
  padding?: number;
  paddingTop?: number;
  paddingBottom?: number;
  isFillHeight?: boolean;
  /** Stays at the top of the window once the page is scrolled. */
  isTopSticky?: boolean;
  dataTestId?: string;
}

/**
 * Stands outside the component to stay the same function between renders; a new one each time
 * would make React subscribe again.
 */
function onScroll(listener: () => void) {
  window.addEventListener('scroll', listener);
  return () => window.removeEventListener('scroll', listener);
}

/** Lays columns side by side. */
export function LayoutGridRow({
  children,
  padding,
  paddingTop,
  paddingBottom,
  isFillHeight,
  isTopSticky,
  dataTestId,
}: LayoutGridRowProps) {
  // The snapshot is a boolean, so scrolling renders the row again only when it crosses the limit:
  // 40 is false, 41 true.
  const isScrolled = useSyncExternalStore(onScroll, () => window.scrollY > 40);
  const isStuck = isTopSticky && isScrolled;
  const ownPadding = isStuck
    ? { paddingTop: paddingTop || undefined }
    : { paddingTop: paddingTop || padding, paddingBottom: paddingBottom || padding };
  return (
    <div
      className={styles.row}
      style={ownPadding}
      data-fill-height={isFillHeight || undefined}
      data-stuck={isStuck || undefined}
      data-testid={dataTestId}
    >
      {children}
    </div>
  );
}
