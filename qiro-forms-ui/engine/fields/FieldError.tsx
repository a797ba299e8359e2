import { ErrorMessage } from '@zek/responsive-common-ui';
import { translateFieldError } from './translateFieldError.ts';

export interface FieldErrorProps {
  /** Marks the place, so that a failed check can scroll to it. */
  section?: string;
  /** As a field keeps it. Without one, nothing shows. */
  error?: string;
}

/** What is wrong with a control that has no message of its own. */
export function FieldError({ section, error }: FieldErrorProps) {
  return (
    error && (
      <div data-section={section}>
        <ErrorMessage errorMessage={translateFieldError(error)} />
      </div>
    )
  );
}
