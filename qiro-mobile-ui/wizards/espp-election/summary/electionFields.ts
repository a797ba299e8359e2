/*
 * Builds the rows that show an election: the dates of the offering period, the contribution and,
 * where asked for, the distribution. Values that come from the election are functions that close
 * over it, so the record need not hold them.
 */
import { date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { DISTRIBUTION_TYPE } from '#core/wizards/distribution.ts';
import type { ElectionField } from '../../frame/ElectionDetailsGrid.tsx';
import { t } from '../../texts/index.ts';
import { ESPP_CONTRIBUTION_TYPE, INPUT_BY_ELECTION_TYPE, isTyped } from '../contribution/electionTypes.ts';
import { nameOf } from '../distribution/distributionMethods.ts';
import type { Election } from '../election.ts';

/** What is elected, for the offering period in the record. */
export function electionFields(election: Election, isDistributed: boolean): ElectionField<Row>[] {
  const { distributionType, distributionMethod } = election;
  const isSold = distributionType === DISTRIBUTION_TYPE.SELL_SHARES;
  // Stands in the row on shares or, after a sale, in the one on cash. Without a method it says
  // that there is none.
  const methodName = distributionMethod ? nameOf(distributionMethod) : t('common.n_a');
  const fields: ElectionField<Row>[] = [
    { id: 'startDate', label: 'notification.offeringperiodstart', draw: date() },
    { id: 'endDate', label: 'notification.offeringperiodend', draw: date() },
    {
      id: 'contribution',
      label: 'wizard.data.grid.custom.grid.label.contribution',
      value: () => contributionText(election),
    },
  ];
  if (isDistributed) {
    fields.push({
      id: 'shareDistribution',
      label: 'wizard.data.grid.custom.grid.label.distribution.share',
      // Sold shares go nowhere themselves, so this row names the sale and the method moves to the
      // cash row below. With shares that are kept, the method stands here and there is no cash
      // row.
      value: () => (isSold ? t('wizard.data.grid.custom.grid.label.distribution.zeduzedir') : methodName),
    });
  }
  if (isDistributed && isSold) {
    fields.push({
      id: 'cashDistribution',
      label: 'wizard.data.grid.custom.grid.label.distribution.cash',
      value: () => methodName,
    });
  }
  return fields;
}

function contributionText(election: Election): string {
  const { contributionType, paycheckType, discontinueType } = election;
  // Whoever does not elect sees the way of stopping, with each underscore turned into a space, as
  // A_B into A B, or nothing where none is chosen.
  if (contributionType !== ESPP_CONTRIBUTION_TYPE.ELECT) return discontinueType?.replaceAll('_', ' ') ?? '';
  // A type without a typed value has no number to show, and reads as enrolling at the maximum.
  if (!isTyped(paycheckType)) return t('wizard.section.contribution.selection.enrol.at.max.input.label');
  const { input, symbol } = INPUT_BY_ELECTION_TYPE[paycheckType];
  return t('wizard.data.grid.custom.grid.per.paycheck', { value: election[input] ?? '', symbol });
}
