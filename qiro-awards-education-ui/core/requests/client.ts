import {
  buildSetting,
  type Client,
  createClient,
  readStorage,
  servicePrefix,
} from '@zek/responsive-common-ui/host';
import { line } from '#line';
import { tellPhone } from './phone.ts';

/** How the portal reaches its services. */
interface Connection {
  /** The address of the content service. */
  contentService: string;
  /** The dashboard that the phone app has chosen; null where it leaves that to the portal. */
  view: string | null;
  /** The path of the participant-content service. */
  participantService: string;
  sendThroughPhone: Client;
}

let connection: Connection | undefined;

/** The settings are read from storage at the first request, and hold until the page is loaded anew. */
export function getConnection(): Connection {
  connection ??= {
    contentService: readStorage('qiro.kc.aembaseurl', 'session') ?? buildSetting('CONTENT_SERVICE_URI') ?? '',
    view: readStorage('qiro.kc.view', 'session'),
    participantService: `${servicePrefix('participant-content')}/participant-content`,
    sendThroughPhone: createPhoneClient(),
  };
  return connection;
}

/** Lets a test start the portal with other settings. */
export function disconnect(): void {
  connection = undefined;
}

function createPhoneClient(): Client {
  const { phoneTimeout, lastSuccessStatus, missesPhoneAtOnce } = line;
  return createClient({
    post({ id, value }) {
      const isSent = tellPhone({ action: 'fetch', id, value });
      if (!isSent && missesPhoneAtOnce) throw new Error('There is no phone app');
    },
    toBody: (data, method) =>
      method === 'DELETE' ? undefined : data === undefined ? null : JSON.stringify(data),
    // The query of a deletion is no part of its id.
    nameRequest: (url) => url.replace(/\?.*/, ''),
    lastSuccessStatus,
    toFailureText: String,
    timeout: phoneTimeout,
    settings: () => ({ usesProxy: true, baseUrl: '', headers: {} }),
  });
}
