export interface ComboOptionProps {
  label: string;
  value: string;
}

/** One choice of a `ComboBox`. */
export function ComboOption({ label }: ComboOptionProps) {
  return label;
}
