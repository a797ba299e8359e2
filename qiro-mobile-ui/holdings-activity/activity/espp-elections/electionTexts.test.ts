/*
 * Checks the two text helpers of election details as tables of input and expected English text.
 */
import { asText } from '@zek/responsive-common-ui/records';
import { expect, test } from 'vitest';
import { t } from '#core/texts/index.ts';
import { contributionText, formCode } from './electionTexts.ts';

// An unknown unit such as "shares" leaves the text as it came, and a missing contribution reads as
// empty text.
test.each([
  ['10 notification.percentperpaycheck', '10% per paycheck'],
  ['5 notification.percentbasepay', '5% of base pay'],
  ['250 notification.perpaycheckamount', '250 per paycheck amount'],
  ['notification.enrollatmax', 'Enroll at max'],
  ['5 shares', '5 shares'],
  [undefined, ''],
])('the contribution %j reads %j', (contribution, text) => {
  expect(contributionText(contribution)).toBe(text);
});

// 1433 is not among the known methods, so the form type decides, or nothing does.
test.each([
  [{ distributionMethod: 1437, cashDistributionMethod: 3088 }, 'U.S. ACH Transfer'],
  [{ distributionMethod: 1435 }, 'Electronic Share Transfer'],
  [{ distributionMethod: 1433, distributionFormType: '1435' }, 'Electronic Share Transfer'],
  [{ distributionMethod: 1433 }, ''],
])('%j needs the form %j', (details, text) => {
  expect(t.code(asText(formCode(details)))).toBe(text);
});
