/** Hides an encrypted identifier, which ends in "==", from the participant's eyes. */
export const maskEncrypted = <Value>(value: Value): Value | string =>
  typeof value === 'string' && value.trim().endsWith('==') ? '#'.repeat(13) : value;
