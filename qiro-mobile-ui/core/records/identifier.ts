import { asText, type Draw } from '@zek/responsive-common-ui/records';
import { maskEncrypted } from './maskEncrypted.ts';

/** An identifier, which is hidden where it is encrypted. */
export const identifier: Draw = (value) => maskEncrypted(asText(value));
