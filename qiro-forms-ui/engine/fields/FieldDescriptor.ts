import type { FormText, TextKey } from '../../texts/index.ts';
import type { Rule } from '../rules/rules.ts';

/** A row that only says something. A preview leaves it out. */
interface InfoDescriptor {
  renderer: 'info';
  text: FormText;
}

/** A row that is a field of the form. */
export interface InputDescriptor<Path extends string = string> {
  /** Where the field lies in the form, such as "bankAccount.bankAddress.line1". */
  path: Path;
  label: FormText;
  /** Stands above the field, and is heard with its label. */
  question?: FormText;
  /** A text input without it. */
  renderer?: 'date' | 'checkBox' | 'comboBox' | 'radioGroup';
  /** The id of the control; without it, the last part of the path. */
  htmlId?: string;
  type?: 'tel' | 'email';
  /** "tel" opens the phone's keypad for numbers. */
  inputMode?: 'tel' | 'numeric';
  maxLength?: number;
  /** The latest day that a date can be. */
  maxDate?: Date;
  /** Shows a value that is changed elsewhere. */
  readOnly?: boolean;
  /** Puts a star before the label. */
  isRequired?: boolean;
  /** The answers of a radio group. */
  answers?: readonly { id: string; label: TextKey }[];
  /** A line of guidance under the field. */
  smallMessage?: TextKey;
  /** What the field must be, in the order in which it is checked. */
  rules?: readonly Rule[];
}

/** One row of a form's table of fields. */
export type FieldDescriptor<Path extends string = string> = InfoDescriptor | InputDescriptor<Path>;

export const htmlIdOf = ({ htmlId, path }: Pick<InputDescriptor, 'htmlId' | 'path'>) =>
  htmlId ?? path.slice(path.lastIndexOf('.') + 1);
