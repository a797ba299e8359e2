export { buildSetting } from './buildSettings.ts';
export {
  type Client,
  type ClientProfile,
  type ClientReply,
  type ClientRequest,
  type ClientSettings,
  createClient,
} from './client.ts';
export { type HostEvent, isHostEvent, listenToHost } from './hostEvent.ts';
export {
  type HostAction,
  type HostMessage,
  handlePostMessage,
  hasPhoneApp,
  hasSystemHandlers,
  postToHandler,
} from './hostMessage.ts';
export { isRecord } from './isRecord.ts';
export { decodeSegment, pathSegment } from './pathSegment.ts';
export { generateId, readBaseUrl, readHeaders, toJsonBody } from './profileParts.ts';
export { isRefusal, RequestError, type RequestErrorCause } from './requestError.ts';
export { sendDirect } from './sendDirect.ts';
export { servicePrefix } from './servicePrefix.ts';
export { readStorage, writeStorage } from './storage.ts';
export { postToWebApplication, readSessionHeaders } from './webApplication.ts';
