export { escapeMarkup, escapeValues } from './escapeMarkup.ts';
export { type Agreement, listAgreements } from './listAgreements.ts';
export { SafeContent, type SafeContentProps, showsAnything } from './SafeContent.tsx';
export { safeAddress } from './safeAddress.ts';
