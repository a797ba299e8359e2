import {
  buildSetting,
  type Client,
  createClient,
  generateId,
  readBaseUrl,
  readHeaders,
  readStorage,
  toJsonBody,
} from '@zek/responsive-common-ui/host';
import { line } from '../../line.ts';
import { postToHost } from '../postToHost.ts';

const baseUrl = readBaseUrl('baseurl', 'NATIVE_MOBILE_BASE_URI');
const headers = readHeaders(buildSetting('NATIVE_MOBILE_AUTH_HEADER') ?? 'apikey');

/** Carries every REST request of the speedbumps, through the phone app or straight to the services. */
export const speedbumpsRequest: Client = createClient({
  post: (message) => postToHost({ action: 'fetch', ...message }),
  randomPart: () => (line.hasCryptographicIds ? cryptographicId() : generateId()),
  toBody: toJsonBody,
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
  settings: () => ({ usesProxy: Boolean(readStorage('proxy')), baseUrl, headers }),
});

/** The time in base 32 and a random 32-bit number. */
function cryptographicId(): string {
  return `${Date.now().toString(32)}${crypto.getRandomValues(new Uint32Array(1))[0]}`;
}
