import { fillWindow, frame, setIframeHeight, showInFrame } from './frame.ts';
import { postToNative } from './nativeHandler.ts';
import { listenToPartner } from './partnerMessage.ts';
import { sessionValue } from './sessionValue.ts';

const NATIVE_HANDLER = 'YTWebViewHandler';

/** Tells the phone app that the frame's document holds no relay form. */
const RELAY_FORM_MISSING = { uid: '{ACFAD806-E120-490C-982A-E47EB3641386}' };

const partnerOrigin = sessionValue('partner-origin');

function receiveMessage(data: unknown): void {
  postToNative(NATIVE_HANDLER, data);
}

function registerFormListener(): void {
  frame.addEventListener('load', submitRelayForm);
}

/** Starts the partner's session. The frame's later documents are the partner's own and are left alone. */
function submitRelayForm(): void {
  const relayDocument = frame.contentDocument;
  if (!relayDocument) return;

  const form = relayDocument.forms.namedItem('SigFigRelayForm');
  if (form) {
    frame.removeEventListener('load', submitRelayForm);
    // A field named "submit" would stand in the place of the form's own method.
    HTMLFormElement.prototype.submit.call(form);
  } else {
    postToNative(NATIVE_HANDLER, RELAY_FORM_MISSING);
  }
  fillWindow();
}

/** Loads `address` in the frame or, without one, the address that the frame was last given. */
function refreshPage(address?: string): void {
  registerFormListener();
  showInFrame(address || frame.src);
}

function sendToSigFig(json: string): void {
  frame.contentWindow?.postMessage(JSON.parse(json), partnerOrigin);
}

function logout(): void {
  // The partner knows the session by its cookies; its reply is not for this page.
  fetch(sessionValue('logout-address'), { mode: 'no-cors', credentials: 'include' }).catch(() => {});
}

// What the phone app calls by running script in the page.
Object.assign(window, { sendToSigFig, logout, refreshPage, setIframeHeight });

document.cookie = sessionValue('cookie');
listenToPartner(() => partnerOrigin, receiveMessage);
refreshPage(sessionValue('frame-address'));
