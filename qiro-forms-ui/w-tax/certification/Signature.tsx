import { Checkbox, type DateArray } from '@zek/responsive-common-ui';
import type { ReactNode } from 'react';
import { FieldError } from '../../engine/fields/FieldError.tsx';
import { useWireForm } from '../../engine/WireFormContext.ts';

export interface SignatureProps {
  /** The declaration that is signed. */
  label: ReactNode;
  /** The day on which it was signed; null where it is not. */
  signedOn: DateArray | null;
  onSign: (signedOn: DateArray | null) => void;
  disabled?: boolean;
  section: string;
  error?: string;
}

/** A box whose tick is a signature, given today. What is on file has been signed. */
export function Signature({
  label,
  signedOn,
  onSign,
  disabled = false,
  section,
  error = '',
}: SignatureProps) {
  const { isPreviewMode } = useWireForm();
  const isSigned = signedOn !== null;
  return (
    <div>
      <Checkbox
        markOnLabelClick
        label={label}
        checked={isPreviewMode || isSigned}
        disabled={isPreviewMode || disabled}
        onClick={() => onSign(isSigned ? null : today())}
      />
      <FieldError section={section} field={{ error }} />
    </div>
  );
}

function today(): DateArray {
  const now = new Date();
  return [now.getFullYear(), now.getMonth() + 1, now.getDate()];
}
