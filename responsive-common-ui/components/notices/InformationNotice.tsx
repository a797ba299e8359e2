/*
 * Draws an info picture beside a title, with a text below; it keeps no state, and the boxes for
 * title and text are drawn even when empty.
 */
import type { HTMLAttributes, ReactNode } from 'react';
import { classes } from '../classes.ts';
import { Icon } from '../icon/Icon.ts';
import styles from './InformationNotice.module.css';
import notice from './notice.module.css';

/**
 * The HTML `title` is left out because it takes a string, while this one takes any node.
 */
export interface InformationNoticeProps extends Omit<HTMLAttributes<HTMLDivElement>, 'title'> {
  title?: ReactNode;
  text?: ReactNode;
}

/** A block that tells the reader something worth knowing. */
export function InformationNotice({ title, text, className, ...rest }: InformationNoticeProps) {
  return (
    <div {...rest} className={classes(styles.block, className)}>
      <div className={notice.head}>
        <img className={notice.symbol} src={Icon.IconInfo} alt="info-icon" />
        <div className={notice.title}>{title}</div>
      </div>
      <div className={notice.text}>{text}</div>
    </div>
  );
}
