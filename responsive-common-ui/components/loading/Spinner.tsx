import { createPortal } from 'react-dom';
import { kitLine } from '../../line.ts';
import { SpinnerIcon, type SpinnerIconProps } from './SpinnerIcon.tsx';

export interface SpinnerProps extends SpinnerIconProps {
  /** The element that the spinner is placed into; without one it stands in the middle of the screen. */
  container?: Element | null;
}

/** A spinner in a layer of its own. */
export function Spinner({ container, style, ...rest }: SpinnerProps) {
  const position = container ? 'absolute' : 'fixed';
  return createPortal(
    <SpinnerIcon data-kit={kitLine.release} {...rest} style={{ position, ...style }} />,
    container ?? document.body,
  );
}
