import { ErrorMessage } from '@zek/responsive-common-ui';
import type { FieldState } from '../store/field.ts';
import { useErrorText } from './useErrorText.ts';

export interface FieldErrorProps {
  /** Marks the place, so that a failed check can scroll to it. */
  section: string;
  field: Pick<FieldState, 'error'>;
}

/** What is wrong with a control that has no message of its own. */
export function FieldError({ section, field }: FieldErrorProps) {
  const errorText = useErrorText();
  return (
    field.error !== '' && (
      <div data-section={section}>
        <ErrorMessage errorMessage={errorText(field.error)} />
      </div>
    )
  );
}
