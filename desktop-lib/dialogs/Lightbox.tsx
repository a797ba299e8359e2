import { classes } from '@zek/responsive-common-ui/classes';
import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { pressable } from '../controls/pressable.ts';
import { LightboxFooter, type LightboxFooterParts } from './LightboxFooter.tsx';
import { ModalBox, type ModalBoxProps } from './ModalBox.tsx';
import './Lightbox.css';

interface OpenLightboxProps extends Omit<ModalBoxProps, 'boxRef' | 'onClose' | 'onLeave'> {
  /** Called for every wish to close it: by the close button, by Escape, by a footer button without an action. */
  onClose: () => void;
  header?: { title?: ReactNode; icons?: ReactNode };
  footer?: LightboxFooterParts;
  /** The end of the marks by which tests find the parts of the dialog. */
  uniqueKey?: string;
  hasCloseX?: boolean;
  /** Put on the layer while the window is too low for the dialog. */
  overflowClassName?: string;
  /** Called for every click and key inside the dialog. */
  handleClick?: () => void;
}

export interface LightboxProps extends OpenLightboxProps {
  isOpen: boolean;
  /** Selects the element that the dialog is put into. */
  portalParent?: string;
}

/** A dialog with a title, a content that scrolls, and an optional footer. */
export function Lightbox({ isOpen, portalParent = 'body', ...rest }: LightboxProps) {
  if (!isOpen) return null;
  return createPortal(<OpenLightbox {...rest} />, document.querySelector(portalParent) ?? document.body);
}

function OpenLightbox({
  onClose,
  header = {},
  footer,
  uniqueKey = 'lightbox',
  hasCloseX = true,
  overflowClassName = 'KOL-Lightbox__overlay--prevent-overflow',
  handleClick,
  className = 'KOL-Lightbox',
  overlayClassName = 'KOL-Lightbox__overlay',
  children,
  ...rest
}: OpenLightboxProps) {
  const box = useRef<HTMLDivElement>(null);
  const titleId = useId();
  const contentId = useId();
  const [fits, setFits] = useState(true);

  useLayoutEffect(() => {
    const checkFit = () => box.current && setFits(fitsWithout(overflowClassName, box.current));
    checkFit();
    window.addEventListener('resize', checkFit);
    return () => window.removeEventListener('resize', checkFit);
  }, [overflowClassName]);

  const closeProps = { ...pressable(onClose), 'aria-label': 'Close' };
  const columnProps = { onClick: handleClick, onKeyDown: handleClick };
  return (
    <ModalBox
      aria-label={header.title ? undefined : 'KOL Lightbox'}
      aria-labelledby={header.title ? titleId : undefined}
      aria-describedby={contentId}
      {...rest}
      boxRef={box}
      className={classes(className, fits && 'KOL-Lightbox__scrollable')}
      overlayClassName={classes(overlayClassName, !fits && overflowClassName)}
      onLeave={onClose}
    >
      {hasCloseX && (
        <button
          type="button"
          {...closeProps}
          className="KOL-Lightbox__close"
          data-unique={`btn_close_${uniqueKey}`}
          data-dctype="button"
        />
      )}
      <div className="KOL-Lightbox__container" {...columnProps}>
        <div className="KOL-Lightbox__header">
          <div id={titleId} className="KOL-Lightbox__title" data-unique={`lbl_${uniqueKey}`}>
            {header.title}
          </div>
          <div className="KOL-Lightbox__icons">{header.icons}</div>
        </div>
        <div id={contentId} className="KOL-Lightbox__content">
          {children}
        </div>
        {footer && <LightboxFooter {...footer} uniqueKey={uniqueKey} onClose={onClose} />}
      </div>
    </ModalBox>
  );
}

/**
 * Whether the window holds the whole box. It is measured without the class for low windows: that one makes more room,
 * and the next measurement would take it away again.
 */
function fitsWithout(overflowClassName: string, box: HTMLElement): boolean {
  const layer = box.parentElement;
  const className = layer?.className ?? '';
  layer?.classList.remove(...overflowClassName.split(' ').filter(Boolean));
  const { top, bottom } = box.getBoundingClientRect();
  if (layer) layer.className = className;
  return top >= 0 && bottom <= window.innerHeight;
}
