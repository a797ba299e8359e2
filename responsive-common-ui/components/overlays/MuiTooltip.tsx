import {
  type ComponentProps,
  type CSSProperties,
  isValidElement,
  type ReactNode,
  useId,
  useState,
} from 'react';
import { classes } from '../classes.ts';
import { ScrollArea } from '../scroll-area/ScrollArea.tsx';
import { type AnchorProps, asToggle } from './asToggle.ts';
import { Bubble } from './Bubble.tsx';
import styles from './MuiTooltip.module.css';
import { type Placement, placeBeside } from './placeBeside.ts';

export interface MuiTooltipProps extends Omit<ComponentProps<'div'>, 'title'> {
  /** The anchor; anything but a single element draws nothing. */
  children?: ReactNode;
  /** What the tooltip shows. */
  title: ReactNode;
  tooltipStyle?: CSSProperties;
  /** The tooltip stands half as many pixels further to the right. */
  horizontalDisplacementFix?: number;
  arrow?: boolean;
  placement?: Placement;
}

/** A tooltip that opens with a tap on its anchor, and closes with the next tap there or elsewhere. */
export function MuiTooltip({
  children,
  title,
  tooltipStyle,
  horizontalDisplacementFix = 0,
  arrow = true,
  placement = 'bottom',
  className,
  ...rest
}: MuiTooltipProps) {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  const tooltipId = useId();

  if (!isValidElement<AnchorProps>(children)) return null;

  return (
    <>
      {asToggle(children, {
        isOpen: anchor !== null,
        tooltipId,
        onToggle: (element) => setAnchor(anchor ? null : element),
      })}
      {anchor && (
        <Bubble
          id={tooltipId}
          {...rest}
          anchor={anchor}
          className={classes(styles.tooltip, className)}
          data-arrow={arrow ? undefined : 'none'}
          place={(anchorBox, size) => {
            const view = { width: window.innerWidth, height: window.innerHeight };
            const place = placeBeside(anchorBox, size, view, placement);
            return { ...place, left: place.left + horizontalDisplacementFix / 2 };
          }}
          onDismiss={() => setAnchor(null)}
        >
          <ScrollArea aria-labelledby={tooltipId} className={styles.content} style={tooltipStyle}>
            {title}
          </ScrollArea>
        </Bubble>
      )}
    </>
  );
}
