import { classes } from '@zek/responsive-common-ui/classes';
import { type CSSProperties, type ReactNode, useRef } from 'react';
import { arrowClass } from './arrowClass.ts';
import { FlyoutContent, type FlyoutContentProps } from './FlyoutContent.tsx';
import { flyoutPart } from './flyoutPart.ts';
import type { FlyoutMeasures, MeasureOptions } from './measureFlyout.ts';
import { type FlyoutKind, type FlyoutSide, placeFlyout } from './placeFlyout.ts';
import { useMeasures } from './useMeasures.ts';
import { useOpening } from './useOpening.ts';
import './flyouts.css';

const MAX_WIDTH = 1000;

export interface GcFlyoutProps extends FlyoutContentProps, MeasureOptions {
  type?: FlyoutKind;
  flyoutPosition?: FlyoutSide;
  arrowSize?: 'small' | 'mid' | 'big';
  /** False draws the anchor alone. */
  show?: boolean;
  /** Opens and closes the panel from outside. */
  toggleFlyout?: boolean;
  /** The distance between anchor and panel. */
  spacer?: number;
  /** Milliseconds until the panel closes behind the pointer. */
  delay?: number;
  disablePositionCalculation?: boolean;
  zIndex?: number;
  className?: string;
  customStyles?: CSSProperties;
  /** Lets clicks and keys open the panel. A function is called when the close button closes it. */
  onClick?: boolean | (() => void);
  /** Leaves opening and closing to `toggleFlyout` alone. */
  onChange?: () => void;
  /** Lets the pointer open the panel, unless `onClick` or `onChange` is there. */
  onHover?: boolean | (() => void);
  /** Called after pointer, click, key or focus opened or closed the panel. */
  onChildrenClick?: () => void;
  onClose?: () => void;
}

/** An anchor with a panel that points at it. */
export function GcFlyout(props: GcFlyoutProps) {
  const { type = 'arrow', flyoutPosition = 'top', arrowSize = 'small', show = true, toggleFlyout } = props;
  const { children, dataUniqueId: id, width = 'auto', zIndex = 100, selectorRect } = props;
  const part = (name: string) => flyoutPart(id, name);
  const wrapper = useRef<HTMLDivElement>(null);
  const { isActive, isHoverable, hasFocus, close, wrapperProps } = useOpening(props);
  const measures = useMeasures(wrapper, {
    ...props,
    moment: `${show} ${isActive} ${toggleFlyout} ${selectorRect?.id}`,
    followsResize: type === 'global',
  });

  // A button that has a tooltip is a tab stop already. With a second one around it, Tab would stop twice.
  const isTooltip = isHoverable && measures.isTabStop;
  return (
    <div
      {...wrapperProps}
      {...part('wrapper')}
      ref={wrapper}
      {...(!isTooltip && roleOf(measures, props.content))}
      tabIndex={show && !props.onChange && !isTooltip ? 0 : -1}
      className={classes('gc-flyout-wrapper', isHoverable && 'on-hover')}
      style={{ position: type === 'global' ? 'static' : 'relative' }}
    >
      <div {...part('children')} className={classes('gc-flyout-children', hasFocus && 'focus')}>
        {children}
      </div>
      {show && (
        <div
          {...part('container')}
          className={classes('gc-flyout-container', props.className, isActive && 'is-active')}
          style={{
            width,
            maxWidth: MAX_WIDTH,
            zIndex,
            ...(!props.disablePositionCalculation &&
              placeFlyout(type, flyoutPosition, measures, props.spacer)),
            ...props.customStyles,
          }}
        >
          {type !== 'box' && (
            <div
              {...part('arrow')}
              className={classes(
                'gc-flyout-arrow',
                type === 'warning' && 'gc-warning',
                `gc-flyout-${arrowSize}`,
                arrowClass(type, flyoutPosition, measures),
              )}
            />
          )}
          <FlyoutContent {...props} type={type} onClose={close} />
        </div>
      )}
    </div>
  );
}

/** A flyout is a button, unless it holds controls, which screen readers would not find inside one. */
const roleOf = ({ holdsControls }: FlyoutMeasures, content: ReactNode) =>
  holdsControls
    ? { role: 'group', 'aria-label': typeof content === 'string' ? content : undefined }
    : { role: 'button' };
