import type { ReactElement } from 'react';
import type { ComboOptionProps } from './ComboOption.tsx';
import type { FieldStates } from './field.ts';

/** What both kinds of select take. */
export interface SelectProps extends FieldStates {
  options: ReactElement<ComboOptionProps>[];
  /** Empty while nothing is chosen. */
  selectedValue?: string;
  onChange: (option: ComboOptionProps) => void;
  placeholder?: string;
  dataTestId?: string;
}
