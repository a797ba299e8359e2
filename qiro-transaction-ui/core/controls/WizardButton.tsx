import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import styles from './WizardButton.module.css';

export interface WizardButtonProps extends ComponentProps<'button'> {
  /** The one action that the step is for. */
  primary?: boolean;
  /** What the data collector knows the button by. */
  dataCollection?: string;
}

/** Buttons without a name share one. */
const loadTime = String(Date.now());

/** A button of the wizard, as wide as its place. */
export const WizardButton = ({
  primary = false,
  dataCollection = loadTime,
  className,
  ...rest
}: WizardButtonProps) => (
  <button
    type="button"
    data-unique={dataCollection}
    data-dccontent={dataCollection}
    data-dctype="button"
    {...rest}
    className={classes(styles.button, primary && styles.primary, className)}
  />
);
