/*
 * Sends each named participant request by one of two routes, chosen by isPhone. A shared table
 * gives the method and path for the phone route and the path for the web application. Removing a
 * bookmark can leave the table and send a real deletion, when the line has deletesBookmarks. Calls
 * to the web application are wrapped in an envelope and may renew the session once before they
 * fail.
 */
import { type ClientRequest, postToWebApplication, RequestError } from '@zek/responsive-common-ui/host';
import type { Bookmark } from '#core/participant/participant.ts';
import { isPhone, line } from '#line';
import { getConnection } from './client.ts';

interface ParticipantRequest {
  method: ClientRequest['method'];
  path: string;
  /** Where the older web application has the same. */
  webPath: string;
}

/**
 * The "satisfies" check keeps the literal keys, so askParticipantService accepts just these names,
 * and a misspelt one fails to compile.
 */
const requests = {
  participantInfoAggregated: {
    method: 'GET',
    path: '/participant-info-aggregated',
    webPath: '/getParticipantInfoAggregated',
  },
  companySettings: {
    method: 'GET',
    path: '/company-settings',
    webPath: '/company/companySettings',
  },
  addInteraction: {
    method: 'POST',
    path: '/interactions',
    webPath: '/progress/addParticipantInteraction',
  },
  addBookmark: {
    method: 'POST',
    path: '/bookmarks',
    webPath: '/bookmarks/addParticipantBookmark',
  },
  deleteBookmark: {
    method: 'POST',
    path: '/bookmarks',
    webPath: '/bookmarks/deleteParticipantBookmark',
  },
  setQuicktour: {
    method: 'POST',
    path: '/hidden-quicktour-elements',
    webPath: '/quicktour/hideQuickTourElement',
  },
  addTrophy: {
    method: 'POST',
    path: '/trophies',
    webPath: '/trophies/addParticipantTrophy',
  },
} satisfies Record<string, ParticipantRequest>;

/**
 * Asks the service that keeps what the participant does in the portal: on a phone through the phone app, else
 * through the older web application. Gives the reply, or fails.
 */
export async function askParticipantService(name: keyof typeof requests, data?: object): Promise<unknown> {
  const { method, path, webPath } = requests[name];
  // The method of the table counts only on phones. Missing data becomes an empty object here,
  // since JSON.stringify(undefined) would leave the envelope without a body.
  if (!isPhone) return askWebApplication(`/participantContent${webPath}`, data ?? {});
  const { participantService, sendThroughPhone } = getConnection();
  return (await sendThroughPhone({ method, url: participantService + path, data })).data;
}

export const addBookmark = (bookmark: Bookmark) => askParticipantService('addBookmark', bookmark);

export async function removeBookmark(bookmark: Bookmark): Promise<unknown> {
  if (!isPhone || !line.deletesBookmarks) return askParticipantService('deleteBookmark', bookmark);
  // A deletion is sent without a body, so the id goes into the path and the other fields into the
  // query: id "rsa-accept" with dateSaved 5 gives "/bookmarks/rsa-accept?dateSaved=5".
  const { id, ...query } = bookmark;
  const { participantService, sendThroughPhone } = getConnection();
  const values = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const url = `${participantService}/bookmarks/${encodeURIComponent(id)}?${values.join('&')}`;
  return sendThroughPhone({ method: 'DELETE', url });
}

async function askWebApplication(path: string, data: object): Promise<unknown> {
  const body = { requestUri: `/v1${path}`, body: JSON.stringify(data) };
  let response = await postToWebApplication('/api.do', body);
  // One renewal and one repeat are tried. A second 401 falls through to the check below and
  // becomes a RequestError, while a failed renewal ends in a plain Error.
  if (response.status === 401) {
    const refreshed = await postToWebApplication('/refreshToken.do', body);
    if (refreshed.status !== 200) throw new Error('The session has ended');
    response = await postToWebApplication('/api.do', body);
  }
  const { ok, status } = response;
  if (!ok) throw new RequestError(`The web application answered ${status}`, 'REQUEST_ERROR', status);
  return response.json();
}
