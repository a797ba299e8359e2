/*
 * Shows text in a given size, or a placeholder as high as one line of it while loading, so that
 * the line keeps its height.
 */
import type { ReactNode } from 'react';
import { SkeletonPreloader } from '../loading/SkeletonPreloader.tsx';

export interface TextProps {
  /** A row of a type scale. */
  size: { FONT_SIZE: string; LINE_HEIGHT: string };
  color?: string;
  children?: ReactNode;
  isBold?: boolean;
  isLoading?: boolean;
  /**
   * Used only while `isLoading` is set.
   */
  preloaderWidth?: number | string;
  dataTestId?: string;
}

/** Text in the size and colour that its caller gives. */
export function Text({ size, color, children, isBold, isLoading, preloaderWidth, dataTestId }: TextProps) {
  if (isLoading) {
    return <SkeletonPreloader style={{ width: preloaderWidth, height: size.LINE_HEIGHT }} />;
  }
  // Values left undefined set no property, so colour and weight then come from the surrounding
  // text.
  const style = {
    color,
    fontSize: size.FONT_SIZE,
    lineHeight: size.LINE_HEIGHT,
    fontWeight: isBold ? 'bold' : undefined,
  };
  return (
    <span style={style} data-testid={dataTestId}>
      {children}
    </span>
  );
}
