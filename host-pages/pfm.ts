import { fillWindow, frame, setIframeHeight, showInFrame } from './frame.ts';
import { postToNative } from './nativeHandler.ts';
import { listenToPartner, readMiniApps } from './partnerMessage.ts';
import { sessionValue } from './sessionValue.ts';
import { toWebAddress } from './webAddress.ts';

const tabId = sessionValue('tab');
let partnerOrigin: string | undefined;

function receiveMessage(data: unknown): void {
  const miniApps = readMiniApps(data);
  if (miniApps) {
    goToUrl(miniApps.find(({ finappId }) => finappId === tabId)?.finappURL);
    fillWindow();
  }
  postMessageHandler(data);
}

/** Shows `address` in place of the frame's page, so that going back does not return to that page. */
function goToUrl(address: unknown): void {
  const next = toWebAddress(address);
  if (!next) return;
  partnerOrigin = next.origin;
  frame.contentWindow?.location.replace(next);
}

function postMessageHandler(data: unknown): void {
  postToNative(sessionValue('native-handler'), data);
}

// What the phone app calls by running script in the page.
Object.assign(window, { setIframeHeight });

document.cookie = sessionValue('cookie');
listenToPartner(() => partnerOrigin, receiveMessage);
partnerOrigin = showInFrame(sessionValue('frame-address'))?.origin;
