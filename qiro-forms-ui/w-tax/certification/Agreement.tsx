import { Checkbox } from '@zek/responsive-common-ui';
import { classes } from '@zek/responsive-common-ui/classes';
import type { ReactNode } from 'react';
import { FieldError } from '../../engine/fields/FieldError.tsx';
import { usePreviewMode } from '../../engine/previewMode.ts';
import page from '../wizardPage.module.css';

export interface AgreementProps {
  /** What the participant agrees to, or signs. */
  label: ReactNode;
  isGiven: boolean;
  /** Whether a submitted form shows the box ticked. Only the statement of unchanged status may be missing. */
  isOnFile?: boolean;
  onChange: (isGiven: boolean) => void;
  disabled?: boolean;
  /** Marks the place of the error. */
  section?: string;
  error?: string;
}

/** A box to tick under a declaration. */
export function Agreement({
  label,
  isGiven,
  isOnFile = true,
  onChange,
  disabled = false,
  section,
  error,
}: AgreementProps) {
  const isPreviewMode = usePreviewMode();
  return (
    <div>
      <Checkbox
        markOnLabelClick
        className={classes(page.legible, isPreviewMode && page.settled)}
        label={label}
        checked={isPreviewMode ? isOnFile : isGiven}
        disabled={isPreviewMode || disabled}
        onClick={() => onChange(!isGiven)}
      />
      <FieldError section={section} error={error} />
    </div>
  );
}
