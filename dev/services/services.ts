import { activityEndpoints } from './activity/endpoints.ts';
import { coreEndpoints } from './core/endpoints.ts';
import { contentEndpoints } from './education/content.ts';
import { participantContentEndpoints } from './education/participantContent.ts';
import { type Endpoint, matchPath, Refusal } from './endpoint.ts';
import { countryEndpoints } from './forms/countries.ts';
import { formsEndpoints } from './forms/endpoints.ts';
import { wTaxFormEndpoints } from './forms/wTaxForm.ts';
import { holdingsEndpoints } from './holdings/endpoints.ts';
import { homepageEndpoints } from './homepage.ts';
import type { Participant } from './participant.ts';
import { type ParticipantName, participants } from './participants/index.ts';
import { speedbumpsEndpoints } from './speedbumps.ts';
import { transactionEndpoints } from './transaction/endpoints.ts';
import { esppWizardEndpoints } from './wizards/esppElection.ts';
import { grantAgreementEndpoints } from './wizards/grantAgreement.ts';
import { taxWizardEndpoints } from './wizards/taxElection.ts';

export interface ServiceRequest {
  method?: string;
  /** A path that `isServicePath`, with or without a query. */
  url: string;
  /** A JSON value, or its text. */
  body?: unknown;
}

export interface ServiceReply {
  status: number;
  /** A JSON value, or the bytes of a file. */
  payload: unknown;
}

export type Services = (request: ServiceRequest) => ServiceReply;

/** Whether a direct request goes to a service, and not to a file of the page. */
export const isServicePath = (path: string): boolean =>
  /^\/(QIROVA|education-content(?!\/images))\/|^\/(api|refreshToken)\.do$/.test(path);

const ENDPOINTS: readonly Endpoint[] = [
  ...coreEndpoints,
  ...holdingsEndpoints,
  ...activityEndpoints,
  ...grantAgreementEndpoints,
  ...esppWizardEndpoints,
  ...taxWizardEndpoints,
  ...speedbumpsEndpoints,
  ...wTaxFormEndpoints,
  ...formsEndpoints,
  ...countryEndpoints,
  ...transactionEndpoints,
  ...homepageEndpoints,
  ...participantContentEndpoints,
  ...contentEndpoints,
];

/**
 * The participant services over a memory of their own: what one request cancels or elects, the next one
 * finds. They start with a seeded participant, or with a record of the caller's.
 */
export function createServices(start: ParticipantName | Participant = 'everything'): Services {
  const participant = typeof start === 'string' ? participants[start]() : start;

  return ({ method = 'GET', url, body }) => {
    const { pathname, searchParams } = new URL(url, 'http://services');
    try {
      const segments = pathname.slice(1).split('/').map(decodeURIComponent);
      for (const endpoint of ENDPOINTS) {
        const values = endpoint.method === method && matchPath(endpoint, segments);
        if (!values) continue;
        const payload = endpoint.answer({
          participant,
          path: (name) => values.get(name) ?? '',
          query: searchParams,
          body: readBody(body),
        });
        return { status: 200, payload: asSent(payload) };
      }
      throw new Refusal(404, `The stand-in services have no ${method} ${pathname}`);
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      if (error instanceof Refusal) return { status: error.status, payload: { message } };
      // Neither path nor body can be read.
      if (error instanceof URIError || error instanceof SyntaxError)
        return { status: 400, payload: { message } };
      throw error;
    }
  };
}

function readBody(body: unknown): unknown {
  return typeof body === 'string' && body !== '' ? JSON.parse(body) : body;
}

/** A copy, as a network gives it: nobody who holds a reply can change the memory. */
function asSent(payload: unknown): unknown {
  if (payload === undefined || payload instanceof Uint8Array) return payload;
  return JSON.parse(JSON.stringify(payload));
}
