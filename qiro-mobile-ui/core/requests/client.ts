import {
  type Client,
  createClient,
  generateId,
  readHeaders,
  readStorage,
  toJsonBody,
} from '@zek/responsive-common-ui/host';
import { line } from '#line';
import { tellPhone } from './phone.ts';
import { appConfig } from './services.ts';

const settings = {
  usesProxy: Boolean(readStorage('proxy')),
  baseUrl: appConfig.apiBaseUrl,
  headers: readHeaders(appConfig.apiKeyHeader),
};

/** Carries every REST request of the app, through the phone app or straight to the services. */
const send = createClient({
  post: ({ id, value }) => tellPhone('fetch', value, id),
  randomPart: generateId,
  cacheBreaker: (now) => `timestamp=${now}`,
  toBody: (data) => (line.sendsBodiesAsGiven ? (data ?? null) : toJsonBody(data)),
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
  settings: () => settings,
});

/** Sends what the app asks for or hands in. */
export const sendRequest: Client = ({ data, ...request }) =>
  send({ ...request, data: line.sendsBodiesAsGiven && data ? JSON.stringify(data) : data });

/** Sends a cancellation: the earlier release gives the phone app its record, not the JSON text of it. */
export const sendCancellation: Client = send;
