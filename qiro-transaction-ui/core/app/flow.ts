import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';

/** What the phone app's address says of the order, as in "#/modify?FlowIdentifier=Modify&orderRefNumber=123". */
export interface Flow {
  /** "Modify" changes an open order; everything else starts a new one. */
  participantType: string;
  /** The open order that is changed. An encrypted one may hold "+", "/" and "==". */
  orderRefNumber: string;
}

/** Where the phone app opens the wizard for a new order, and what shows there. */
export const FIRST_SCREENS: ReadonlyMap<string, 'landing' | 'preferences'> = new Map([
  ['', 'preferences'],
  ['/', 'preferences'],
  ['/pref', 'preferences'],
  ['/start', 'landing'],
]);

/** Keeps the reference of the order that is changed, for as long as the page lives. */
const OPEN_ORDER = 'transaction.openOrder';

/**
 * Which order the wizard is opened for. Steps leave the query behind, so that an address without one, such as after a
 * reload, still belongs to the order that is changed.
 */
export function readFlow(hash = window.location.hash): Flow {
  const [path = '', ...rest] = hash.split('?');
  // A "+" belongs to the reference and stands for no blank.
  const query = new URLSearchParams(rest.join('?').replaceAll('+', '%2B'));
  if (query.has('FlowIdentifier') || query.has('orderRefNumber')) {
    const participantType = query.get('FlowIdentifier') || 'New';
    const orderRefNumber = query.get('orderRefNumber') ?? '';
    writeStorage(OPEN_ORDER, participantType === 'Modify' ? orderRefNumber : null, 'session');
    return { participantType, orderRefNumber };
  }
  if (FIRST_SCREENS.has(path.slice(1))) writeStorage(OPEN_ORDER, null, 'session');
  const openOrder = readStorage(OPEN_ORDER, 'session');
  return { participantType: openOrder === null ? 'New' : 'Modify', orderRefNumber: openOrder ?? '' };
}
