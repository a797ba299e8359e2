/**
 * Takes whole texts only, without two signs in a row.
 */
export const VALIDATION_PATTERN = {
  EMAIL_ADDRESS: /^[a-zA-Z0-9](?!.*?[^\na-zA-Z0-9]{2})[^\s@]+@[^\s@]+\.[^\s@]+[a-zA-Z0-9]$/,
} as const;
