import './Chip.css';
import { classes } from '@zek/responsive-common-ui/classes';
import type { ButtonHTMLAttributes } from 'react';

export interface ChipProps extends ButtonHTMLAttributes<HTMLButtonElement> {
  isActive: boolean;
}

/** One of a few choices that stand side by side on phones. */
export const Chip = ({ isActive, ...rest }: ChipProps) => (
  <button
    type="button"
    className={classes('mobiletablist__item', isActive && 'active')}
    aria-pressed={isActive}
    {...rest}
  />
);
