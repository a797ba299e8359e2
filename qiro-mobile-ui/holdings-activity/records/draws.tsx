import { RDate, RDefault, REntries } from '@zek/responsive-common-ui';
import { maskEncrypted } from '../../core/data/dataUtils.ts';
import { asText, type Draw } from './field.ts';
import { OverflowingText } from './OverflowingText.tsx';

export const date =
  (missing = 'N/A'): Draw =>
  (value) => <RDate value={Array.isArray(value) ? value : []} notAvailableLabel={missing} />;

/** An identifier, which is hidden where it is encrypted. */
export const identifier: Draw = (value) => maskEncrypted(asText(value));

/** A text that looks like those around it. */
const plain = (text: string) => (
  <RDefault value={text} style={{ color: 'inherit', font: 'inherit', whiteSpace: 'inherit' }} />
);

/** A text code of a service, as the text that it stands for. */
export const code: Draw = (value, { t }) => plain(t.code(asText(value)));

/** The same, or "N/A" where the service names none. */
export const codeOrNone: Draw = (value, { t }) =>
  plain(t.code(asText(value)) || t('common.not.available.short'));

/** A text on one line, with the whole of it in a tooltip where it is cut. */
export const overflowing: Draw = (value) => <OverflowingText value={asText(value)} />;

/** Quantities, each with the text of its code, one below the other. */
export const entries: Draw = (value, { t }) => (
  <REntries value={asText(value)} t={t.code} notAvailableLabel="" />
);
