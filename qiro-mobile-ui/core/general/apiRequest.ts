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
export const apiRequest: Client = createClient({
  post: ({ id, value }) => tellPhone('fetch', value, id),
  randomPart: generateId,
  cacheBreaker: (now) => `timestamp=${now}`,
  toBody: (data) => (line.sendsBodiesAsGiven ? (data ?? null) : toJsonBody(data)),
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
  settings: () => settings,
});
