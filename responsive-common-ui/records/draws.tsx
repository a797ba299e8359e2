import { RCurrency } from '../components/renderers/RCurrency.tsx';
import { RDate } from '../components/renderers/RDate.tsx';
import { RDefault } from '../components/renderers/RDefault.tsx';
import { REntries } from '../components/renderers/REntries.tsx';
import { RDATE_DEFAULTS } from '../tokens/elementConstants.ts';
import { asText, type Draw } from './field.ts';
import { OverflowingText } from './OverflowingText.tsx';

const { NOT_AVAILABLE } = RDATE_DEFAULTS;

/** A number with exactly so many decimals; a text such as "TBD" comes as it is. */
export const number =
  (decimals = 0, missing: string = NOT_AVAILABLE): Draw =>
  (value) => <RCurrency value={asText(value)} fractional={decimals} notAvailableLabel={missing} />;

export const date =
  (missing: string = NOT_AVAILABLE): Draw =>
  (value) => <RDate value={value} notAvailableLabel={missing} />;

/** A text that looks like those around it. */
const plain = (text: string) => (
  <RDefault value={text} style={{ color: 'inherit', font: 'inherit', whiteSpace: 'inherit' }} />
);

/** A text code of a service, as the text that it stands for, or "N/A" where the service names none. */
export const code: Draw = (value, { t }) => plain(t.code(asText(value)) || NOT_AVAILABLE);

/** A text on one line, with the whole of it in a tooltip where it is cut. */
export const overflowing: Draw = (value) => <OverflowingText value={asText(value)} />;

/** Quantities, each with the text of its code, one below the other. */
export const entries: Draw = (value, { t }) => (
  <REntries value={asText(value)} t={t.code} notAvailableLabel="" />
);
