/*
 * Picks the modal by the kind of the dialog. Each case narrows the union, so that a modal gets
 * just the members its kind carries.
 */
import { GrantAgreementModal } from './GrantAgreementModal.tsx';
import type { HoldingDialog } from './holdingDialog.ts';
import { RestrictionsModal } from './RestrictionsModal.tsx';
import { ViewPerformanceModal } from './ViewPerformanceModal.tsx';

interface HoldingDialogsProps {
  dialog: HoldingDialog;
  onClose: () => void;
}

/** The dialog that an action of a record has opened. */
export function HoldingDialogs({ dialog, onClose }: HoldingDialogsProps) {
  switch (dialog.kind) {
    case 'agreement':
      return <GrantAgreementModal onClose={onClose} />;
    case 'performance':
      return <ViewPerformanceModal potentialValue={dialog.potentialValue} onClose={onClose} />;
    case 'restrictions':
      // The spread brings resource, id and date, and also kind, which the modal does not read.
      return <RestrictionsModal {...dialog} onClose={onClose} />;
  }
}
