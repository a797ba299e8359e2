import type { FormText, t } from '../texts/index.ts';

/** A row that only says something. A preview leaves it out. */
interface InfoDescriptor {
  renderer: 'info';
  text: FormText;
}

/** A row that is a field of the form. */
interface InputDescriptor {
  /** Where the field lies in the form, such as "bankAccount.bankAddress.line1". */
  path: string;
  label: FormText;
  /** A text input without it. */
  renderer?: 'date' | 'checkBox' | 'comboBox';
  /** The id of the control; without it, the last part of the path. */
  htmlId?: string;
  type?: 'tel' | 'email';
  /** "tel" opens the phone's keypad for numbers. */
  inputMode?: 'tel' | 'numeric';
  maxLength?: number;
  /** The latest day that a date can be. */
  maxDate?: Date;
  disabled?: boolean;
  /** Puts a star before the label. */
  isRequired?: boolean;
  /** A line of guidance under the field. */
  smallMessage?: Parameters<typeof t>[0];
}

/** One row of a form's table of fields. */
export type FieldDescriptor = InfoDescriptor | InputDescriptor;

export type { InputDescriptor };

export const htmlIdOf = ({ htmlId, path }: Pick<InputDescriptor, 'htmlId' | 'path'>) =>
  htmlId ?? path.slice(path.lastIndexOf('.') + 1);
