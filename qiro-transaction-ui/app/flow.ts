import { readStorage, writeStorage } from '@zek/responsive-common-ui/host';
import type { Flow } from '#core/state.ts';
import { line } from '#line';

/** What can be done with awards of a type, as in "?FlowIdentifier=Prefilled&productType=GRANT_OPTIONS". */
const PREFILLED_PRODUCTS: Readonly<Partial<Record<string, string>>> = { GRANT_OPTIONS: 'ESOP' };

const FIRST_SCREENS: ReadonlyMap<string, 'landing' | 'preferences'> = new Map([
  ['', 'preferences'],
  ['/', 'preferences'],
  ['/pref', 'preferences'],
  ['/start', 'landing'],
]);

/** What shows where the phone app opens the wizard for a new order; nothing at other addresses. */
export const firstScreenAt = (hash = window.location.hash) =>
  FIRST_SCREENS.get(hash.slice(1).split('?')[0] ?? '');

/** Keeps the reference of the order that is changed, for as long as the page lives. */
const OPEN_ORDER = 'transaction.openOrder';

/**
 * Says which order the wizard is opened for. The addresses of its steps have no query: there, also after a reload, it
 * is still the order that was noted when the wizard was opened.
 */
export function readFlow(hash = window.location.hash): Flow {
  const [, ...rest] = hash.split('?');
  // References hold a "+", which the query would read as a blank.
  const query = new URLSearchParams(rest.join('?').replaceAll('+', '%2B'));
  if (query.has('FlowIdentifier') || query.has('orderRefNumber')) {
    const flow = query.get('FlowIdentifier');
    const isOpenOrder = flow === 'Modify';
    const orderRefNumber = query.get('orderRefNumber') ?? '';
    writeStorage(OPEN_ORDER, isOpenOrder ? orderRefNumber : null, 'session');
    const prefilledProduct =
      flow === 'Prefilled' && line.takesPrefilledProduct
        ? PREFILLED_PRODUCTS[query.get('productType') ?? '']
        : undefined;
    return { isOpenOrder, orderRefNumber, ...(prefilledProduct && { prefilledProduct }) };
  }
  if (firstScreenAt(hash)) writeStorage(OPEN_ORDER, null, 'session');
  const openOrder = readStorage(OPEN_ORDER, 'session');
  return { isOpenOrder: openOrder !== null, orderRefNumber: openOrder ?? '' };
}
