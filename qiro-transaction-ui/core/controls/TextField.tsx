import { classes } from '@zek/responsive-common-ui/classes';
import type { ComponentProps } from 'react';
import { line } from '#line';
import styles from './TextField.module.css';

export interface TextFieldProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  id: string;
  value: string;
  onChange: (text: string) => void;
  hasError?: boolean;
  /** What the field takes. It is marked with the name. */
  takes?: 'Number' | 'FloatNumber' | 'AlphaNumeric';
}

/** A line of text. It keeps what was typed; its owner judges it. */
export const TextField = ({ onChange, hasError = false, takes, className, ...rest }: TextFieldProps) => (
  <input
    type="text"
    autoComplete="off"
    data-validate={takes === 'AlphaNumeric' ? line.nameOfLettersAndDigits : takes}
    {...rest}
    className={classes(styles.field, className)}
    aria-invalid={hasError || undefined}
    onChange={({ currentTarget }) => onChange(currentTarget.value)}
  />
);
