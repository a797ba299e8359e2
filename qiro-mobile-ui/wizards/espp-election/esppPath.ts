/** The steps of the wizard, by the last part of their addresses. */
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

/** The transfer form is a step too, outside the addresses of the wizard. */
export type EsppStep = (typeof ESPP_PATH)[keyof typeof ESPP_PATH] | 'form';
