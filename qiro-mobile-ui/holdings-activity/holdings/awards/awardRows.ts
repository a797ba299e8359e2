import { date, number } from '@zek/responsive-common-ui/records';
import type { Award, AwardResourceKey } from '#core/holdings/holdingsResources.ts';
import { identifier } from '#core/records/identifier.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { RowTable } from '../holding.ts';
import { valueField } from '../listing/valueField.ts';
import { withPerformanceHint } from './performanceHint.tsx';
import { selectConnectedIds } from './selectConnectedIds.ts';

const rsa = textsIn('holdings.awards.rsa');
const esop = textsIn('holdings.awards.esop');
const sar = textsIn('holdings.awards.sar');
const rc = textsIn('holdings.awards.rc');
const psa = textsIn('holdings.awards.psa');
const pc = textsIn('holdings.awards.pc');

/** The row of each award listing. */
export const awardRows: Readonly<Record<AwardResourceKey, RowTable<Award>>> = {
  AWARDS_RSA: {
    testId: 'rsa-listing-renderer-container',
    arrowTestId: 'arrow-rsa-view-details',
    dateLabel: rsa('issue.date.label'),
    fields: [
      { id: 'id', label: rsa('id.label'), draw: identifier },
      { id: 'granted', label: rsa('granted.label'), value: (award) => award.awardsUnitsGranted },
      { id: 'vested', label: rsa('vested.label'), value: (award) => award.awardsUnitsVested },
      { id: 'unvested', label: rsa('unvested.label'), value: (award) => award.awardsUnitsUnvested },
    ],
    values: [valueField('todayValue', rsa('todays.value.label'))],
  },
  AWARDS_OPTIONS: {
    testId: 'esop-listing-renderer-container',
    arrowTestId: 'arrow-esop-view-details',
    dateLabel: esop('grant.date.label'),
    selectConnectedIds,
    identity: [
      { id: 'id', label: esop('grant.id.label'), draw: identifier },
      { id: 'expirationDate', label: esop('expiration.date.label'), draw: date() },
    ],
    fields: [
      { id: 'granted', label: esop('granted.label'), value: (award) => award.optionsGranted },
      { id: 'Exercisable', label: esop('exercisable.label'), value: (award) => award.pendingExercisable },
    ],
    values: [valueField('todayValue', esop('todays.value.label'))],
  },
  AWARDS_SAR: {
    testId: 'sar-listing-renderer-container',
    arrowTestId: 'arrow-sar-view-details',
    dateLabel: sar('grant.date.label'),
    identity: [
      { id: 'id', label: sar('grant.id.label'), draw: identifier },
      { id: 'expirationDate', label: sar('expiration.date.label'), draw: date() },
    ],
    fields: [
      { id: 'granted', label: sar('granted.label'), value: (award) => award.sarsGranted },
      { id: 'Exercisable', label: sar('exercisable.label'), value: (award) => award.sarsExercisable },
    ],
    values: [valueField('todayValue', sar('todays.value.label'))],
  },
  AWARDS_RC: {
    testId: 'rc-listing-renderer-container',
    arrowTestId: 'arrow-rc-view-details',
    dateLabel: rc('issue.date.label'),
    fields: [
      { id: 'id', label: rc('id.label'), draw: identifier },
      { id: 'status', label: rc('grant.status.label') },
      { id: 'granted', label: rc('amount.granted.label'), value: (award) => award.amountGranted },
      { id: 'vested', label: rc('amount.vested.label'), value: (award) => award.amountVested },
    ],
    values: [valueField('todayValue', rc('todays.value.label'))],
  },
  AWARDS_PSA: {
    testId: 'psa-listing-renderer-container',
    arrowTestId: 'arrow-psa-view-details',
    dateLabel: psa('issue.date.label'),
    fields: [
      { id: 'id', label: psa('id.label'), draw: identifier },
      {
        id: 'currentTarget',
        label: psa('current.target.label'),
        value: (award) => award.unitsCurrentTarget,
        draw: withPerformanceHint('holdings.tooltip.psa.current.target.awards.units.content'),
      },
      { id: 'unitsAttained', label: psa('units.attained.label') },
      { id: 'unitsUnvested', label: psa('units.unvested.label') },
    ],
    values: [valueField('todayValue', psa('todays.value.label'))],
  },
  AWARDS_PC: {
    testId: 'pc-listing-renderer-container',
    arrowTestId: 'arrow-pc-view-details',
    dateLabel: pc('issue.date.label'),
    fields: [
      { id: 'id', label: pc('id.label'), draw: identifier },
      {
        id: 'currentTarget',
        label: pc('current.target.label'),
        value: (award) => award.currentTargetAmount,
        draw: withPerformanceHint('holdings.tooltip.pc.current.target.amount.content', number(2)),
      },
      {
        id: 'ammountAttained',
        label: pc('amount.attained.label'),
        value: (award) => award.amountAttained,
        draw: number(2),
      },
      {
        id: 'ammountUnattained',
        label: pc('amount.unattained.label'),
        value: (award) => award.amountUnattained,
        draw: number(2),
      },
    ],
    values: [valueField('todayValue', pc('todays.value.label'))],
  },
};
