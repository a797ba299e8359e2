/** The status tabs of the activity lists. */
export const ACTIVITY_STATUS = {
  OPEN: 'OPEN',
  PENDING: 'PENDING',
  DISBURSED: 'DISBURSED',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
} as const;

export type ActivityStatus = (typeof ACTIVITY_STATUS)[keyof typeof ACTIVITY_STATUS];

/** The status texts that the services write in orders, compared letter by letter. */
export const ORDER_STATUS_CODE = {
  OPN: 'OPN',
  PEXE: 'PEXE',
  OPEN: 'OPEN',
  POPN: 'POPN',
  EXE: 'EXE',
  COMPLETED: 'completed',
  MEXE: 'MEXE',
  STARCXL: '*CXL',
  CXL: 'CXL',
  EXP: 'EXP',
  PCXL: 'PCXL',
  REJ: 'REJ',
  CANCELLED: 'cancelled',
  CANCELLEDEXPIRED: 'Cancelled/Expired',
  EXPIRED: 'expired',
} as const;

const code = ORDER_STATUS_CODE;

type StatusGroups = Partial<Record<ActivityStatus, readonly string[]>>;

/** The status texts that show under each tab. A list opens on the first of its tabs that has records. */
export const ORDER_STATUS_GROUPS = {
  OPEN: [code.OPN, code.PEXE, code.OPEN, code.POPN],
  COMPLETED: [code.EXE, code.COMPLETED, code.MEXE, code.STARCXL],
  CANCELLED: [code.CXL, code.EXP, code.PCXL, code.REJ, code.CANCELLED, code.CANCELLEDEXPIRED, code.EXPIRED],
} as const satisfies StatusGroups;

export const CASH_DISBURSEMENT_STATUS_GROUPS = {
  PENDING: ['Pending'],
  DISBURSED: ['Disbursed'],
  CANCELLED: ['Cancel'],
} as const satisfies StatusGroups;

/** The tabs of both kinds of elections: stock purchase and tax payment. */
export const ELECTION_STATUS_GROUPS = {
  OPEN: ['Open'],
  COMPLETED: ['Complete'],
} as const satisfies StatusGroups;
