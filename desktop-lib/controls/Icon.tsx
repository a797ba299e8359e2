import { classes } from '@zek/responsive-common-ui/classes';
import type { CSSProperties } from 'react';
import { SpriteIcon } from '../icons/SpriteIcon.tsx';

export interface IconProps {
  name: string;
  className?: string;
  style?: CSSProperties;
  /** The start of the mark by which tests find the icon. */
  qaString?: string;
}

/** One icon of the page's sprite, as large as the element that carries `className`. */
export function Icon({ name, className, style, qaString = 'default' }: IconProps) {
  return (
    <span
      className={classes(`kol-icon-${name}`, className)}
      style={style}
      data-unique={`${qaString}-kol-icon-${name}`}
    >
      <SpriteIcon name={name} />
    </span>
  );
}
