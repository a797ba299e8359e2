/*
 * Defines how an award appears as a row in each of the six award listings: its date label, its
 * fields and its value of today. Typing the table by AwardResourceKey makes the compiler reject a
 * listing without a row. Fields name their property by id, or take it through a value getter where
 * the id is a different name. Options and appreciation rights put their id and expiration date
 * under identity, while the other rows start their fields with the id. Only options supply
 * selectConnectedIds.
 */
import { date, number } from '@zek/responsive-common-ui/records';
import type { Award, AwardResourceKey } from '#core/holdings/holdingsResources.ts';
import { identifier } from '#core/records/identifier.ts';
import type { RowTable } from '../holdingsFamily.ts';
import { valueField } from '../listing/valueField.ts';
import { withPerformanceHint } from './performance.tsx';
import { selectConnectedIds } from './selectConnectedIds.ts';

/** The row of each award listing. */
export const awardRows: Readonly<Record<AwardResourceKey, RowTable<Award>>> = {
  AWARDS_RSA: {
    testId: 'rsa-listing-renderer-container',
    arrowTestId: 'arrow-rsa-view-details',
    dateLabel: 'holdings.awards.rsa.issue.date.label',
    fields: [
      { id: 'id', label: 'holdings.awards.rsa.id.label', draw: identifier },
      {
        id: 'granted',
        label: 'holdings.awards.rsa.granted.label',
        // The getter lets one field id, granted, serve four listings whose awards name the amount
        // differently: awardsUnitsGranted here, then optionsGranted, sarsGranted and
        // amountGranted.
        value: (award) => award.awardsUnitsGranted,
      },
      { id: 'vested', label: 'holdings.awards.rsa.vested.label', value: (award) => award.awardsUnitsVested },
      {
        id: 'unvested',
        label: 'holdings.awards.rsa.unvested.label',
        // Performance stock has an unvested field too, but there the id is unitsUnvested and no
        // getter is given.
        value: (award) => award.awardsUnitsUnvested,
      },
    ],
    values: [valueField('todayValue', 'holdings.awards.rsa.todays.value.label')],
  },
  AWARDS_OPTIONS: {
    testId: 'esop-listing-renderer-container',
    arrowTestId: 'arrow-esop-view-details',
    dateLabel: 'holdings.awards.esop.grant.date.label',
    selectConnectedIds,
    identity: [
      { id: 'id', label: 'holdings.awards.esop.grant.id.label', draw: identifier },
      { id: 'expirationDate', label: 'holdings.awards.esop.expiration.date.label', draw: date() },
    ],
    fields: [
      { id: 'granted', label: 'holdings.awards.esop.granted.label', value: (award) => award.optionsGranted },
      {
        id: 'Exercisable',
        label: 'holdings.awards.esop.exercisable.label',
        // Options take this from pendingExercisable, whereas appreciation rights use
        // sarsExercisable under the same id. The two getters can't be exchanged.
        value: (award) => award.pendingExercisable,
      },
    ],
    values: [valueField('todayValue', 'holdings.awards.esop.todays.value.label')],
  },
  AWARDS_SAR: {
    testId: 'sar-listing-renderer-container',
    arrowTestId: 'arrow-sar-view-details',
    dateLabel: 'holdings.awards.sar.grant.date.label',
    identity: [
      { id: 'id', label: 'holdings.awards.sar.grant.id.label', draw: identifier },
      { id: 'expirationDate', label: 'holdings.awards.sar.expiration.date.label', draw: date() },
    ],
    fields: [
      { id: 'granted', label: 'holdings.awards.sar.granted.label', value: (award) => award.sarsGranted },
      {
        id: 'Exercisable',
        label: 'holdings.awards.sar.exercisable.label',
        // The capital E of this id matches the one in the options row, so both listings share the
        // same field name.
        value: (award) => award.sarsExercisable,
      },
    ],
    values: [valueField('todayValue', 'holdings.awards.sar.todays.value.label')],
  },
  AWARDS_RC: {
    testId: 'rc-listing-renderer-container',
    arrowTestId: 'arrow-rc-view-details',
    dateLabel: 'holdings.awards.rc.issue.date.label',
    fields: [
      { id: 'id', label: 'holdings.awards.rc.id.label', draw: identifier },
      { id: 'status', label: 'holdings.awards.rc.grant.status.label' },
      {
        id: 'granted',
        label: 'holdings.awards.rc.amount.granted.label',
        // No draw is given for the amounts of restricted cash, unlike those of performance cash
        // below, which use number(2).
        value: (award) => award.amountGranted,
      },
      { id: 'vested', label: 'holdings.awards.rc.amount.vested.label', value: (award) => award.amountVested },
    ],
    values: [valueField('todayValue', 'holdings.awards.rc.todays.value.label')],
  },
  AWARDS_PSA: {
    testId: 'psa-listing-renderer-container',
    arrowTestId: 'arrow-psa-view-details',
    dateLabel: 'holdings.awards.psa.issue.date.label',
    fields: [
      { id: 'id', label: 'holdings.awards.psa.id.label', draw: identifier },
      {
        id: 'currentTarget',
        label: 'holdings.awards.psa.current.target.label',
        // The hint gets only a text key here, as this target counts units. The cash row below also
        // passes a number format.
        value: (award) => award.unitsCurrentTarget,
        draw: withPerformanceHint('holdings.tooltip.psa.current.target.awards.units.content'),
      },
      { id: 'unitsAttained', label: 'holdings.awards.psa.units.attained.label' },
      { id: 'unitsUnvested', label: 'holdings.awards.psa.units.unvested.label' },
    ],
    values: [valueField('todayValue', 'holdings.awards.psa.todays.value.label')],
  },
  AWARDS_PC: {
    testId: 'pc-listing-renderer-container',
    arrowTestId: 'arrow-pc-view-details',
    dateLabel: 'holdings.awards.pc.issue.date.label',
    fields: [
      { id: 'id', label: 'holdings.awards.pc.id.label', draw: identifier },
      {
        id: 'currentTarget',
        label: 'holdings.awards.pc.current.target.label',
        // Setting draw to the hint takes up the place where number(2) would stand, so the format
        // is handed to the hint instead. Without it this target would lose the format that the
        // other two amounts of the row have.
        value: (award) => award.currentTargetAmount,
        draw: withPerformanceHint('holdings.tooltip.pc.current.target.amount.content', number(2)),
      },
      {
        id: 'ammountAttained',
        label: 'holdings.awards.pc.amount.attained.label',
        // The id has a double m and the property doesn't, so the amount is reached through the
        // getter. Removing the getter would leave an id that doesn't name the property.
        value: (award) => award.amountAttained,
        draw: number(2),
      },
      {
        id: 'ammountUnattained',
        label: 'holdings.awards.pc.amount.unattained.label',
        // The same holds here: the id ammountUnattained differs from the property
        // amountUnattained, so the getter has to stay.
        value: (award) => award.amountUnattained,
        draw: number(2),
      },
    ],
    values: [valueField('todayValue', 'holdings.awards.pc.todays.value.label')],
  },
};
