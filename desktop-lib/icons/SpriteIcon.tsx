import type { ComponentProps } from 'react';
import './icons.css';

export interface SpriteIconProps extends Omit<ComponentProps<'svg'>, 'name'> {
  /** The part of the symbol's id after "kol-icon-". */
  name: string;
  'data-unique'?: string;
}

/** A symbol of the icon sprite that the page provides. Controls beside it say in words what it means. */
export function SpriteIcon({ name, ...rest }: SpriteIconProps) {
  const mark = rest['data-unique'];
  return (
    <svg aria-hidden="true" focusable="false" {...rest}>
      <use href={`#kol-icon-${name}`} data-unique={mark && `${mark}-xlink`} />
    </svg>
  );
}
