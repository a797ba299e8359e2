import { type CSSProperties, type ReactNode, useState } from 'react';
import { ANALYTICS_TEST_ID } from './keys.ts';
import { type AnalyticsOptions, useAnalytics } from './useAnalytics.ts';

export interface AnalyticsProps extends AnalyticsOptions {
  children?: ReactNode;
  /** Wraps the children in a block, and listens to that block alone. */
  useWrapperElement?: boolean;
  style?: CSSProperties;
}

/** Hands a record to the app's handler whenever a marked element is clicked. */
export function Analytics({
  children,
  useWrapperElement = false,
  style,
  element = window,
  ...options
}: AnalyticsProps) {
  const [block, setBlock] = useState<HTMLElement | null>(null);
  useAnalytics({ ...options, element: block ?? element });

  if (!useWrapperElement) return children;
  return (
    <div ref={setBlock} style={style} data-testid={ANALYTICS_TEST_ID}>
      {children}
    </div>
  );
}
