/** What the phone app's address says of the order, as in "#/modify?FlowIdentifier=Modify&orderRefNumber=123". */
export interface Flow {
  /** "Modify" changes an open order; everything else starts a new one. */
  participantType: string;
  /** The open order that is changed. An encrypted one may hold "+", "/" and "==". */
  orderRefNumber: string;
}

let latest: Flow = { participantType: 'New', orderRefNumber: '' };

/** Steps leave the query behind, so that an address without one still belongs to the order that it was opened for. */
export function readFlow(hash = window.location.hash): Flow {
  const start = hash.indexOf('?');
  // A "+" belongs to the reference and stands for no blank.
  const query = new URLSearchParams(start < 0 ? '' : hash.slice(start).replaceAll('+', '%2B'));
  if (query.has('FlowIdentifier') || query.has('orderRefNumber')) {
    latest = {
      participantType: query.get('FlowIdentifier') || 'New',
      orderRefNumber: query.get('orderRefNumber') ?? '',
    };
  }
  return latest;
}
