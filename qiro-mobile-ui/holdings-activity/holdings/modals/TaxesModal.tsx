/*
 * Loads the taxes of one vesting and shows them in a RecordsModal. Unlike RestrictionsModal, it
 * does its own loading, so the caller only names the award and the date.
 */
import { number } from '@zek/responsive-common-ui/records';
import { maskEncrypted } from '../../../core/data/dataUtils.ts';
import type { Award, VestTaxes } from '../../../core/requests/replies/index.ts';
import { useFreshResource } from '../../../core/store/useFreshResource.ts';
import type { Field } from '../../records/field.ts';
import { RecordsModal } from '../../records/RecordsModal.tsx';
import { taxFields } from '../../records/taxFields.ts';
import { HoldingTitle } from './HoldingTitle.tsx';

/**
 * The common tax fields come first, then the withheld shares.
 */
const fields: readonly Field<VestTaxes>[] = [
  ...taxFields,
  { id: 'sharesWithheldForTaxes', label: 'taxes.shares.withheld.for.taxes', draw: number(2) },
];

interface TaxesModalProps {
  award: Award;
  /** In UTC milliseconds. */
  vestDate: number;
  onClose: () => void;
}

/** The taxes withheld when a part of an award vested. */
export function TaxesModal({ award, vestDate, onClose }: TaxesModalProps) {
  // The request needs the award's id as it is, together with the date. Only the title shows it
  // through maskEncrypted.
  const [taxes, reload] = useFreshResource('TAX', { id: award.id, vestDate });
  return (
    <RecordsModal
      title={<HoldingTitle date={award.grantDate} id={maskEncrypted(award.id)} />}
      uniqueId="taxesModal"
      fields={fields}
      records={taxes}
      onRefresh={reload}
      onClose={onClose}
    />
  );
}
