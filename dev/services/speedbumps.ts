import { bodyText, endpoints } from './endpoint.ts';

export const speedbumpsEndpoints = endpoints({
  'GET platform-services /platform-services/countries/:category': () =>
    COUNTRIES.map((name, index) => ({ name, countryId: index + 1 })),
  'GET participants /participants/cat-reporting/identifier/available': ({ participant }) =>
    participant.catIdentifier !== undefined,
  'PUT participants /participants/cat-reporting/identifier': ({ participant, body }) => {
    participant.catIdentifier = {
      identifierType: bodyText(body, 'identifierType'),
      identifier: bodyText(body, 'identifier'),
      country: bodyText(body, 'country'),
    };
  },
});

/** Some come with blanks around them, and some are long. */
const COUNTRIES = [
  'Australia',
  'Austria ',
  'Bosnia and Herzegovina',
  'Brazil',
  'Canada',
  "Côte d'Ivoire",
  'France',
  'Germany',
  ' India',
  'Japan',
  'Mexico',
  'Netherlands',
  'Poland',
  'Saint Vincent and the Grenadines',
  'Singapore',
  'South Georgia and the South Sandwich Islands',
  'Switzerland',
  'United Kingdom',
  'United States',
];
