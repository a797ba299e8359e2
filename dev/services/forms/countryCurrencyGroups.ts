/**
 * Builds a fixed list that pairs countries with the currencies they take, in the nested shape that
 * `group` gives each entry. The shared currencies must be declared before the list, which reads
 * them as the module loads.
 */
const USD = { code: 'USD', name: 'U.S. Dollar' };
const EUR = { code: 'EUR', name: 'Euro' };

/** Some countries take one currency, some several. */
export const countryCurrencyGroups = [
  group(14, 'AU', 'Australia', [{ code: 'AUD', name: 'Australian Dollar' }]),
  group(38, 'CA', 'Canada', [USD, { code: 'CAD', name: 'Canadian Dollar' }]),
  group(75, 'FR', 'France', [EUR, USD]),
  group(82, 'DE', 'Germany', [EUR]),
  group(101, 'IN', 'India', [{ code: 'INR', name: 'Indian Rupee' }]),
  group(114, 'JP', 'Japan', [{ code: 'JPY', name: 'Japanese Yen' }]),
  group(203, 'GS', 'South Georgia and the South Sandwich Islands', [
    USD,
    { code: 'GBP', name: 'Pound Sterling' },
  ]),
  group(212, 'CH', 'Switzerland', [{ code: 'CHF', name: 'Swiss Franc' }, EUR]),
  group(230, 'GB', 'United Kingdom', [{ code: 'GBP', name: 'Pound Sterling' }, USD, EUR]),
];

/**
 * A function declaration, so the list above can already call it; an arrow function in a constant
 * would fail there.
 */
function group(countryId: number, code: string, name: string, currencies: readonly (typeof USD)[]) {
  return { country: { countryId, code, name }, currencies };
}
