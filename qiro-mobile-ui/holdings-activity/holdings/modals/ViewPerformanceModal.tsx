import type { PotentialValue } from '../../../core/requests/replies/index.ts';

interface ViewPerformanceModalProps {
  potentialValue: PotentialValue;
  onClose: () => void;
}

/** Stands in until the dialog with an award's potential value is built. */
export function ViewPerformanceModal({ potentialValue, onClose }: ViewPerformanceModalProps) {
  return (
    <button type="button" onClick={onClose}>
      {potentialValue.targetQuantity}
    </button>
  );
}
