/*
 * Lists the three outcomes of a performance award, each as a title with a quantity and a value.
 * ViewPerformanceModal draws them in this order, all from the same PotentialValue record, so the
 * ids must be members of that type.
 */
import { number } from '@zek/responsive-common-ui/records';
import type { PotentialValue } from '#core/holdings/holdingsResources.ts';
import type { Field } from '#core/records/field.ts';
import type { TextKey } from '#core/texts/index.ts';

interface Potential {
  /**
   * Also the key of the section in the dialog, so no two may be alike.
   */
  title: TextKey;
  fields: readonly Field<PotentialValue>[];
}

/**
 * One decimal, as units may be fractions: 1234.56 is shown as 1,234.6 and 2000 as 2,000.0.
 */
const units = number(1);
/**
 * Two decimals, so 5000 becomes 5,000.00; a missing value becomes N/A.
 */
const value = number(2);

/** What a performance award may become. The values are in US dollars, whatever currency is preferred. */
export const potentials: readonly Potential[] = [
  {
    title: 'holdings.view.performance.modal.grant.header.label.your.target.grant',
    fields: [
      {
        id: 'targetQuantity',
        label: 'holdings.view.performance.modal.grant.label.quantity',
        draw: units,
      },
      {
        id: 'targetQuantityValue',
        label: 'holdings.view.performance.modal.grant.label.value',
        draw: value,
      },
    ],
  },
  {
    title: 'holdings.view.performance.modal.maximum.header.label.potential.maximum',
    fields: [
      {
        id: 'potentialMaximum',
        label: 'holdings.view.performance.modal.maximum.label.quantity',
        draw: units,
      },
      {
        id: 'potentialMaximumValue',
        label: 'holdings.view.performance.modal.maximum.label.value',
        draw: value,
      },
    ],
  },
  {
    title: 'holdings.view.performance.modal.minimum.header.label.potential.minimum',
    fields: [
      {
        id: 'potentialMinimum',
        label: 'holdings.view.performance.modal.minimum.label.quantity',
        draw: units,
      },
      {
        id: 'potentialMinimumValue',
        label: 'holdings.view.performance.modal.minimum.label.value',
        draw: value,
      },
    ],
  },
];
