/** The segment that names each type of award in the addresses of the services. */
export const GRANT_PRODUCT = {
  OPTIONS: 'options',
  PC: 'performance-cash',
  PSA: 'performance',
  RC: 'restricted-cash',
  RSA: 'restricted',
  SAR: 'SAR',
} as const;
