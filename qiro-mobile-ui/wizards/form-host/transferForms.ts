/** The forms that say where money or shares go, by the last part of their addresses. */
export const TRANSFER_FORMS = ['ach', 'domestic', 'international', 'electronicShare'] as const;

export type TransferForm = (typeof TRANSFER_FORMS)[number];
