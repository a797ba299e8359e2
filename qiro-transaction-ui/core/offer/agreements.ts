import { escapeValues } from '@zek/responsive-common-ui/safe-content';
import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { t } from '#core/texts/index.ts';
import type { Preferences } from './preferences.ts';
import { traitsOf } from './products.ts';

export interface Agreement {
  id: string;
  /** The company's text, with its markup. */
  markup: string;
}

/** What a participant agrees to before an order of the product, in the company's own words. */
export function agreementsFor(
  product: string,
  properties: Readonly<Record<string, string>>,
  { companyName, ajcaTaxRate, hasRSA, hasESPP }: Preferences,
): Agreement[] {
  const values = escapeValues({
    0: companyName,
    1: t('common.kol'),
    2: t('common.kolfsinc'),
    3: t('common.koldrav'),
    4: t('common.dodir'),
    5: ajcaTaxRate,
  });

  const list = properties[`orderentryagreements.${traitsOf(product).agreements}.list`] ?? '';
  return list
    .split(',')
    .map((id) => id.trim())
    .filter((id) => (hasRSA || !id.startsWith('RSA')) && (hasESPP || !id.startsWith('ESPP')))
    .map((id) => ({ id, markup: fillPlaceholders(properties[`orderentryagreements.${id}`] ?? '', values) }))
    .filter(({ markup }) => markup);
}
