import { showInFrame } from './frame.ts';
import { listenToPartner, readMiniApps } from './partnerMessage.ts';
import { sessionValue } from './sessionValue.ts';
import { toWebAddress } from './webAddress.ts';

const partnerOrigin = sessionValue('partner-origin');

/** Leaves this page for the first mini-app that the partner offers. */
function receiveMessage(data: unknown): void {
  const address = toWebAddress(readMiniApps(data)?.[0]?.finappURL);
  if (address) window.location.assign(address);
}

document.cookie = sessionValue('cookie');
console.log('COOKIE VALUE SET');

// Without the message's data: mini-app addresses sign the participant in.
window.addEventListener('message', () => console.log('Message received'));
listenToPartner(() => partnerOrigin, receiveMessage);

showInFrame(sessionValue('frame-address'));
