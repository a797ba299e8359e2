import {
  buildSetting,
  type Client,
  createClient,
  handlePostMessage,
  readBaseUrl,
  readHeaders,
  readStorage,
  toJsonBody,
} from '@zek/responsive-common-ui/host';

const settings = {
  usesProxy: Boolean(readStorage('proxy')),
  baseUrl: readBaseUrl('baseurl', 'BASE_URL', 'FORMS_MOCK_MODE'),
  headers: readHeaders(buildSetting('AUTH_HEADER') ?? 'apikey'),
};

// `readHeaders` leaves out what it cannot read, and whoever has set the headers would never know.
try {
  JSON.parse(readStorage('apiHeaders') ?? '{}');
} catch {
  console.warn('Provide custom API_HEADERS under apiHeaders key in localStorage');
}

/** The name under which the phone app knows the page that shows the forms. */
export const senderName = () => readStorage('appName') || 'mobileUI';

const send = createClient({
  post: (message) => handlePostMessage({ appName: senderName(), action: 'fetch', ...message }),
  cacheBreaker: String,
  toBody: toJsonBody,
  lastSuccessStatus: 299,
  toFailureText: JSON.stringify,
  timeout: 30_000,
  settings: () => settings,
});

/** Carries every REST request of the forms, through the phone app or straight to the services. */
export const sendRequest: Client = ({ responseType = 'json', ...request }) =>
  send({ responseType, ...request });
