/** The steps of the wizards, as the last segment of their addresses names them. */
export const ESPP_PATH = {
  START: 'start',
  CONTRIBUTION_ELECTION: 'contribution-election',
  CONTRIBUTION_ELECTION_MODEL: 'contribution-election-model',
  DISTRIBUTION_ELECTION: 'distribution-election',
  MODEL: 'model',
  SUMMARY: 'summary',
  SUMMARY_MODEL: 'summary-model',
  SUCCESS: 'success',
} as const;

export const OGC_STEP = {
  START: 'start',
  CONFIRM: 'confirm',
  DECLINE_CONFIRM: 'decline-confirm',
  SUCCESS: 'success',
  DECLINE_SUCCESS: 'decline-success',
} as const;

export const TAX_STEP = {
  START: 'start',
  TAX_PAYMENT_METHOD: 'tax-payment-method',
  PROCEEDS_METHOD: 'proceeds-method',
  FORM: 'form',
  VERIFY: 'verify',
  SUCCESS: 'success',
} as const;

export const OGC_WIZARD_BASE = '#/wizard/ogc';

/** The segment that tells how the stock purchase wizard was entered: from a lot of shares, or from an election. */
export const ESPP_ENTRY_KIND = { BY_ID: 'byId', BY_COMPOSITE_KEY: 'byCompositeKey' } as const;

export const WIZARD_TYPE = { OGC: 'OGC', ESPP: 'ESPP', TAX: 'TAX' } as const;

export const STEP_NUMBER = { ONE: 1, TWO: 2, THREE: 3 } as const;

/** The cards on a wizard's start page. */
export const LANDING_STEP_TYPE = {
  CHOOSE_CONTRIBUTION: 'CHOOSE_CONTRIBUTION',
  CHOOSE_DISTRIBUTION: 'CHOOSE_DISTRIBUTION',
  CONFIRMATION: 'CONFIRMATION',
  TAX_PAYMENT_METHOD: 'TAX_PAYMENT_METHOD',
  PROCEEDS_METHOD: 'PROCEEDS_METHOD',
  SHARE_DELIVERY_METHOD: 'SHARE_DELIVERY_METHOD',
  VERIFICATION: 'VERIFICATION',
} as const;

/** Milliseconds between a keystroke and the check of what was typed. */
export const WIZARD_DEBOUNCE_MS = 100;
