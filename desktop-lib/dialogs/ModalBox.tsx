import { classes } from '@zek/responsive-common-ui/classes';
import { ModalLayer, type ModalLayerProps } from '@zek/responsive-common-ui/modal-layer';
import { type ReactNode, type RefObject, useLayoutEffect, useRef } from 'react';
import './ModalBox.css';

export interface ModalBoxProps extends Omit<ModalLayerProps, 'ref'> {
  /** The classes of the box, not of the layer around it. */
  className?: string;
  overlayClassName?: string;
  boxRef?: RefObject<HTMLDivElement | null>;
  /** What takes the focus instead of the box. */
  focusRef?: RefObject<HTMLElement | null>;
  children?: ReactNode;
}

/**
 * A box over the page. The box takes the focus, not its first button, which Enter would press if it was meant for
 * the page and came a moment too late.
 */
export function ModalBox({
  className,
  overlayClassName,
  boxRef,
  focusRef,
  children,
  ...rest
}: ModalBoxProps) {
  const ownRef = useRef<HTMLDivElement>(null);
  const box = boxRef ?? ownRef;
  useLayoutEffect(() => (focusRef ?? box).current?.focus(), [focusRef, box]);
  return (
    <ModalLayer {...rest} className={classes('gc-overlay', overlayClassName)}>
      <div ref={box} tabIndex={-1} className={classes('gc-modal', className)}>
        {children}
      </div>
    </ModalLayer>
  );
}
