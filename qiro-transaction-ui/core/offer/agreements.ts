/*
 * Fills the company's wording for a product's agreements, then drops those on awards or purchases
 * that the participant does not hold.
 */
import { type Agreement, listAgreements } from '@zek/responsive-common-ui/safe-content';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { t } from '#core/texts/index.ts';
import type { Preferences } from './preferences.ts';
import { traitsOf } from './products.ts';

/** What a participant agrees to before an order of the product, in the company's own words. */
export function agreementsFor(
  product: string,
  properties: Readonly<Record<string, string>>,
  { companyName, ajcaTaxRate, hasRSA, hasESPP }: Preferences,
): Agreement[] {
  const { agreements } = traitsOf(product);
  if (agreements === null) return [];
  // A key that the company has not worded gives an empty text instead of undefined.
  const wording = (key: string, values = {}) => fillPlaceholders(properties[key] ?? '', values);
  // The numbers are those of the placeholders: "Of {0}" takes the company name. Without hasRSA,
  // "RSA1" is dropped while "order" stays.
  return listAgreements(agreements, wording, {
    0: companyName,
    1: t('common.kol'),
    2: t('common.kolfsinc'),
    3: t('common.koldrav'),
    4: t('common.dodir'),
    5: ajcaTaxRate,
  }).filter(({ id }) => (hasRSA || !id.startsWith('RSA')) && (hasESPP || !id.startsWith('ESPP')));
}
