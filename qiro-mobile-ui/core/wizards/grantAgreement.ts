/*
 * Names the answers and the grant types of a grant agreement, and builds the paths of its
 * documents from an id.
 */
import { encodePath as path } from '../requests/encodePath.ts';
import { routeSegment } from '../routes/routeSegment.ts';

/**
 * `UPDATE_OGC_AGREEMENTS_GRANTS` takes the same two words as its `action` and writes them into the
 * address.
 */
export const OGC_ACTION = { ACCEPT: 'ACCEPT', DECLINE: 'DECLINE' } as const;

export const OGC_GRANT_TYPE = {
  GRANT_SAR: 'GRANT_SAR',
  GRANT_OPTIONS: 'GRANT_OPTIONS',
  GRANT_RESTRICTED_CASH: 'GRANT_RESTRICTED_CASH',
  GRANT_PERFORMANCE_CASH: 'GRANT_PERFORMANCE_CASH',
  GRANT_RESTRICTED: 'GRANT_RESTRICTED',
  GRANT_PERFORMANCE: 'GRANT_PERFORMANCE',
} as const;

/** The places of agreement documents, as the phone app resolves them. */
export const AGREEMENT_FILE_PATH = {
  AGREEMENT_FILE: (id: string) => `/agreements/file/${routeSegment(id)}`,
  AGREEMENT_FILE_OGC: (grantId: string) => path`/agreements/file/ogc/${grantId}`,
} as const;
