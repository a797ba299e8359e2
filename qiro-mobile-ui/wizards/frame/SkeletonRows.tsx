import { SkeletonPreloader } from '@zek/responsive-common-ui';
import type { CSSProperties } from 'react';

export interface SkeletonRowsProps {
  count: number;
  style?: CSSProperties;
}

/** Bars below each other, each as wide as its container unless a style says otherwise. */
export const SkeletonRows = ({ count, style }: SkeletonRowsProps) =>
  Array.from({ length: count }, (_, index) => (
    <SkeletonPreloader key={index} style={{ width: '100%', height: 12, borderRadius: 3, ...style }} />
  ));
