export { escapeMarkup, escapeValues } from './escapeMarkup.ts';
export { SafeContent, type SafeContentProps, showsAnything } from './SafeContent.tsx';
export { safeAddress } from './safeAddress.ts';
