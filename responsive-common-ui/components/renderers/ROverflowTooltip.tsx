import { type CSSProperties, type ReactElement, useRef } from 'react';
import { useIsOverflow } from '../../hooks/useIsOverflow.ts';
import { MuiTooltip } from '../overlays/MuiTooltip.tsx';
import { RDefault, type RDefaultProps } from './RDefault.tsx';

export interface ROverflowTooltipProps extends RDefaultProps {
  tooltipStyle?: CSSProperties;
  horizontalDisplacementFix?: number;
  /** What opens the tooltip, such as an information symbol; shown only beside a text that is cut. */
  children?: ReactElement;
}

/** A text on one line that offers itself whole in a tooltip where it is cut. */
export function ROverflowTooltip(props: ROverflowTooltipProps) {
  // A row of a filtered list gets another value, which has to be measured too.
  return <MeasuredText key={String(props.value)} {...props} />;
}

function MeasuredText({ tooltipStyle, horizontalDisplacementFix, children, ...rest }: ROverflowTooltipProps) {
  const text = useRef<HTMLDivElement>(null);
  const [isCut] = useIsOverflow(text);
  const tooltip = isCut && (
    <MuiTooltip
      title={rest.value}
      tooltipStyle={tooltipStyle}
      horizontalDisplacementFix={horizontalDisplacementFix}
    >
      {children}
    </MuiTooltip>
  );
  return <RDefault sideContent={tooltip} {...rest} ref={text} />;
}
