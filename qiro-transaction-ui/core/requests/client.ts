import {
  buildSetting,
  type Client,
  type ClientSettings,
  createClient,
  generateId,
  RequestError,
  readStorage,
  toJsonBody,
} from '@zek/responsive-common-ui/host';
import { whileBusy } from '#core/controls/busy.ts';
import { tellPhone } from '#core/phone/phone.ts';
import { line } from '#line';
import { STOCK_INDEXES } from './services.ts';

/** Requests travel through the phone app, or straight to the services. */
export const usesProxy = Boolean(readStorage('proxy'));

function readSettings(): ClientSettings {
  const apiKey = readStorage('apikey') || buildSetting('DEFAULT_TOKEN');
  return {
    usesProxy,
    baseUrl:
      readStorage('baseUrl') || readStorage('baseurl') || buildSetting('BASE_URL') || window.location.origin,
    headers: { Accept: 'application/json', ...(apiKey && { Authorization: apiKey }) },
  };
}

const firstSettings = readSettings();

const send = createClient({
  post: ({ id, value }) => tellPhone('fetch', value, id),
  randomPart: generateId,
  toMethod: (method) => method?.toLowerCase(),
  toBody: toJsonBody,
  lastSuccessStatus: 399,
  toFailureText: String,
  timeout: 30_000,
  settings: () => (line.followsSettings ? readSettings() : firstSettings),
});

/**
 * Sends every request of the wizard, and keeps its loader up meanwhile. Only the quotes have placeholders of their
 * own.
 */
export const sendRequest: Client = (request) =>
  request.url === STOCK_INDEXES ? send(request) : whileBusy(send(request));

/** Sends a request that only reads. An answer with another status than 200 has no data, and counts as failed. */
export const readRequest: Client = async (request) => {
  const reply = await sendRequest(request);
  if (reply.status === 200) return reply;
  throw new RequestError(`Request failed (${reply.status})`, 'REQUEST_ERROR', reply.status);
};
