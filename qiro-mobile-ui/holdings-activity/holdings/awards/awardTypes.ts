/** The segment that names each type of award in the addresses of the services. */
export const GRANT_PRODUCT = {
  OPTIONS: 'options',
  PC: 'performance-cash',
  PSA: 'performance',
  RC: 'restricted-cash',
  RSA: 'restricted',
  SAR: 'SAR',
} as const;

/** The awards whose final quantity depends on the company's performance. */
export const PERFORMANCE_LISTING = { AWARDS_PSA: 'AWARDS_PSA', AWARDS_PC: 'AWARDS_PC' } as const;
