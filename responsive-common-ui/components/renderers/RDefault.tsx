import type { CSSProperties, HTMLAttributes, ReactNode, Ref } from 'react';
import { kitLine } from '../../line.ts';
import { classes } from '../classes.ts';
import { type LabelText, labelText } from './labelText.ts';
import styles from './renderers.module.css';

export interface RDefaultProps extends LabelText, Omit<HTMLAttributes<HTMLDivElement>, 'children'> {
  value?: ReactNode;
  /** Shown in place of the value, whatever it is. */
  notAvailableLabel?: number | string;
  /** Style of the row around the text and what stands beside it; `style` is that of the text. */
  wrapperStyle?: CSSProperties;
  sideContent?: ReactNode;
  /** Reaches the text box. */
  ref?: Ref<HTMLDivElement>;
}

/** A text on one line, or its label, with something beside it. */
export function RDefault({
  value,
  notAvailableLabel = '',
  labelData,
  splitPattern,
  skipChunkTranslationIndex,
  skipChunkTransaltionIndex,
  chunkConcat,
  wrapperStyle,
  sideContent,
  style,
  className,
  ref,
  ...rest
}: RDefaultProps) {
  const label =
    labelData &&
    value !== undefined &&
    value !== null &&
    labelText(String(value), {
      labelData,
      splitPattern,
      skipChunkTranslationIndex,
      skipChunkTransaltionIndex,
      chunkConcat,
    });
  const text = notAvailableLabel === '' ? label || value : notAvailableLabel;
  const box = { 'data-testid': 'rdefault-container', ref, style };

  if (!kitLine.putsContentBesideText) {
    return (
      <div {...box} {...rest} className={classes(styles.value, className)}>
        {text}
      </div>
    );
  }
  return (
    <div {...rest} className={classes(styles.row, className)} style={wrapperStyle}>
      <div {...box} className={styles.value}>
        {text}
      </div>
      {sideContent && <span className={styles.side}>{sideContent}</span>}
    </div>
  );
}
// Builds shorten function names.
RDefault.displayName = 'RDefault';
