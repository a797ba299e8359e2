/*
 * Asks for the taxes of one vesting, which the award's id and the vesting date identify together,
 * and lists them under a title with the award's grant date.
 */
import { number } from '@zek/responsive-common-ui/records';
import type { Award } from '#core/holdings/holdingsResources.ts';
import type { Field } from '#core/records/field.ts';
import { maskEncrypted } from '#core/records/maskEncrypted.ts';
import { RecordsModal } from '#core/records/RecordsModal.tsx';
import { taxFields } from '#core/records/taxFields.ts';
import { useResource } from '#core/resources.ts';
import { HoldingTitle } from './HoldingTitle.tsx';

/**
 * The common tax fields come first, and the withheld shares close the list with two decimals.
 */
const fields: readonly Field[] = [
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
  // The request needs the id itself; only the title gets the masked one.
  const taxes = useResource('TAX', { id: award.id, vestDate });
  return (
    <RecordsModal
      title={<HoldingTitle date={award.grantDate} id={maskEncrypted(award.id)} />}
      uniqueId="taxesModal"
      fields={fields}
      records={taxes}
      onRefresh={taxes.reload}
      onClose={onClose}
    />
  );
}
