import { classes } from '@zek/responsive-common-ui/classes';
import { selectOnEntry } from '@zek/responsive-common-ui/select-on-entry';
import type { ComponentProps } from 'react';
import { line } from '#line';
import styles from './TextField.module.css';

export interface TextFieldProps extends Omit<ComponentProps<'input'>, 'onChange'> {
  id: string;
  value: string;
  /** `caret` is the place in the text up to which was typed. */
  onChange: (text: string, caret: number) => void;
  hasError?: boolean;
  /** What may be typed. The field bears it as `data-validate`. */
  takes?: 'Number' | 'FloatNumber' | 'AlphaNumeric';
}

/** A line of text. It keeps what was typed; its owner judges it. */
export const TextField = ({ onChange, hasError = false, takes, className, ...rest }: TextFieldProps) => (
  <input
    type="text"
    autoComplete="off"
    data-validate={takes === 'AlphaNumeric' ? line.nameOfLettersAndDigits : takes}
    onFocus={selectOnEntry}
    {...rest}
    className={classes(styles.field, className)}
    aria-invalid={hasError || undefined}
    onChange={({ currentTarget: { value, selectionEnd } }) => onChange(value, selectionEnd ?? value.length)}
  />
);
