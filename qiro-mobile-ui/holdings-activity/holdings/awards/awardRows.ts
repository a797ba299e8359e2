import type { Award } from '../../../core/requests/replies/index.ts';
import type { AwardResourceKey } from '../../../core/requests/resources.ts';
import { identifier } from '../../records/draws.tsx';
import type { RowTable } from '../holding.ts';

/** The row of each award listing. */
export const awardRows = {
  AWARDS_RSA: {
    testId: 'rsa-listing-renderer-container',
    arrowTestId: 'arrow-rsa-view-details',
    dateLabel: 'holdings.awards.rsa.issue.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.rsa.id.label', draw: identifier }],
  },
  AWARDS_OPTIONS: {
    testId: 'esop-listing-renderer-container',
    arrowTestId: 'arrow-esop-view-details',
    dateLabel: 'holdings.awards.esop.grant.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.esop.grant.id.label', draw: identifier }],
  },
  AWARDS_SAR: {
    testId: 'sar-listing-renderer-container',
    arrowTestId: 'arrow-sar-view-details',
    dateLabel: 'holdings.awards.sar.grant.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.sar.grant.id.label', draw: identifier }],
  },
  AWARDS_RC: {
    testId: 'rc-listing-renderer-container',
    arrowTestId: 'arrow-rc-view-details',
    dateLabel: 'holdings.awards.rc.issue.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.rc.id.label', draw: identifier }],
  },
  AWARDS_PSA: {
    testId: 'psa-listing-renderer-container',
    arrowTestId: 'arrow-psa-view-details',
    dateLabel: 'holdings.awards.psa.issue.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.psa.id.label', draw: identifier }],
  },
  AWARDS_PC: {
    testId: 'pc-listing-renderer-container',
    arrowTestId: 'arrow-pc-view-details',
    dateLabel: 'holdings.awards.pc.issue.date.label',
    fields: [{ id: 'id', label: 'holdings.awards.pc.id.label', draw: identifier }],
  },
} as const satisfies Record<AwardResourceKey, RowTable<Award>>;
