import { ErrorMessage } from '@zek/responsive-common-ui';
import type { FieldState } from '../field.ts';
import { translateFieldError } from './translateFieldError.ts';

export interface FieldErrorProps {
  /** Marks the place, so that a failed check can scroll to it. */
  section: string;
  field: Pick<FieldState, 'error'>;
}

/** What is wrong with a control that has no message of its own. */
export function FieldError({ section, field }: FieldErrorProps) {
  return (
    field.error !== '' && (
      <div data-section={section}>
        <ErrorMessage errorMessage={translateFieldError(field.error)} />
      </div>
    )
  );
}
