/**
 * An id as one segment of an address within the app. Encrypted ids may hold a slash, which would otherwise
 * start a further segment; their closing "==" stays, for the phone app knows addresses by their looks.
 */
export const routeSegment = (id: string | number) => String(id).replace(/[/?#%]/g, encodeURIComponent);
