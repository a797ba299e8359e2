/*
 * Lists countries with their ids, all of them for the category "CDB" and those with a tax treaty
 * for others. Ids are given before filtering, so CANADA is 5 in both lists.
 */
import { endpoints } from '../endpoint.ts';

export const countryEndpoints = endpoints({
  'GET platform-services /platform-services/countries/:category': ({ path }) =>
    COUNTRIES.map((name, index) => ({ name, countryId: index + 1 })).filter(
      ({ name }) => path('category') === 'CDB' || WITH_TAX_TREATY.includes(name),
    ),
});

/** Some come with blanks around them, and some are long. */
const COUNTRIES = [
  'AUSTRALIA',
  'AUSTRIA ',
  'BOSNIA AND HERZEGOVINA',
  'BRAZIL',
  'CANADA',
  "COTE D'IVOIRE",
  'FRANCE',
  'GERMANY',
  ' INDIA',
  'JAPAN',
  'MEXICO',
  'NETHERLANDS',
  'POLAND',
  'PUERTO RICO',
  'SAINT VINCENT AND THE GRENADINES',
  'SINGAPORE',
  'SOUTH GEORGIA AND THE SOUTH SANDWICH ISLANDS',
  'SWITZERLAND',
  'UNITED KINGDOM',
  'UNITED STATES',
];

/**
 * Compared letter for letter with the names above, so the blanks around ' INDIA' and 'AUSTRIA '
 * must be the same in both lists.
 */
const WITH_TAX_TREATY = ['AUSTRALIA', 'AUSTRIA ', 'CANADA', 'FRANCE', 'GERMANY', ' INDIA', 'JAPAN', 'MEXICO'];
