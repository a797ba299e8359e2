import { line } from '../line.ts';

/** The documents that may confirm an identity, in the order in which they are offered. */
export const IDENTIFIER_TYPES = [
  'FOREIGN_TAX',
  'PASSPORT',
  'PERMANENT_RESIDENT',
  'DRIVER_LICENSE',
  'OTHER_GOVERNMENT_ISSUED',
] as const;

export type CatIdentifierType = (typeof IDENTIFIER_TYPES)[number];

const IDENTIFIER_MAX_LENGTH = {
  FOREIGN_TAX: 20,
  PASSPORT: 15,
  PERMANENT_RESIDENT: 20,
  DRIVER_LICENSE: 20,
  OTHER_GOVERNMENT_ISSUED: 20,
} satisfies Record<CatIdentifierType, number>;

/** Every ASCII punctuation mark but the hyphen and the full stop. */
const INVALID_IDENTIFIER_CHARACTERS = /[!"#$%&'()*+,/:;<=>?@[\\\]^_`{|}~]/;

/** What the participant has entered so far. */
export interface CatEntry {
  identifierType?: CatIdentifierType;
  identifier: string;
  country?: { value: string; label: string };
}

export interface CatIdentifierRequest {
  /** The country's name, not its id. */
  country: string;
  identifier: string;
  identifierType: CatIdentifierType;
}

export function withIdentifierType(entry: CatEntry, identifierType: CatIdentifierType): CatEntry {
  return { ...entry, identifierType, identifier: line.hasFieldPerType ? '' : entry.identifier };
}

/** The entry with a new identifier, or as it was where the text holds a character that no identifier has. */
export function withIdentifier(entry: CatEntry, identifier: string): CatEntry {
  return INVALID_IDENTIFIER_CHARACTERS.test(identifier) ? entry : { ...entry, identifier };
}

export function identifierMaxLength(identifierType: CatIdentifierType): number {
  return line.hasFieldPerType ? IDENTIFIER_MAX_LENGTH[identifierType] : 100;
}

/** What is submitted for an entry, or nothing while a part of it is missing. Blanks alone identify nobody. */
export function toIdentifierRequest({
  identifierType,
  identifier,
  country,
}: CatEntry): CatIdentifierRequest | undefined {
  return identifierType && identifier.trim() && country
    ? { country: country.label, identifier, identifierType }
    : undefined;
}
