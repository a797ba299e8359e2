/*
 * Keeps one identifier for cat reporting on the participant: the PUT replaces all three of its
 * parts at once, and the GET answers true from then on.
 */
import { bodyText, endpoints } from './endpoint.ts';

export const speedbumpsEndpoints = endpoints({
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
