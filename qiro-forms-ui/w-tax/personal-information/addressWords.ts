import type { Address } from '../answers/wTaxAnswers.ts';

/**
 * Words by which an address line is told to be a P.O. box or the like. The services can send other lists, each as
 * JSON text under "config." and its name here.
 */
const BUILT_IN = {
  list_of_street_names:
    'Cir, Tpke, Turnpike, Fwy, Fld, Field, Expy, Tr, Ln, Hwy, Sq, Plz, Pkwy, Pk, Jct, Junction, Sta, ' +
    'Station, Rd, Ter, Dr, CT, Blvd, Pl, row, st, ave, Highway, Freeway, Motorway, Pike, Avenue, ' +
    'Boulevard, Road, Street, Alley, Bay, Bend, Drive, Gardens, Grove, Heights, Highlands, Knoll, Lane, ' +
    'Manor, Mews, Pathway, Terrace, Trail, View, Walk, Way, Court, Place, Cove, Circle, Quadrant, Square, ' +
    'Loop, Hill, Grade, Causeway, Canyon, Ridge, Parkway, Parade, Park, Plaza, Promenade, Bypass',
  list_of_po_boxes:
    'pobox, pbox, postofficebox, postoffice, boxnumber, boxnbr, podrawer, dropbox, mailbox, mailslot, ' +
    'pmb, post office',
  list_of_care_of_names: 'careof, c/o, incareof',
};

type ListName = keyof typeof BUILT_IN;

export interface AddressWords {
  /** In an address that has one, no line counts as a P.O. box. */
  street: readonly string[];
  forbidden: readonly string[];
}

/** The word lists that the services' configuration holds, and the built-in ones where it holds none. */
export function readAddressWords(configuration: Readonly<Record<string, unknown>>): AddressWords {
  const list = (name: ListName) =>
    (parseList(configuration[`config.${name}`]) ?? BUILT_IN[name].split(', ')).map((word) =>
      word.toLowerCase(),
    );
  return {
    street: list('list_of_street_names'),
    forbidden: [...list('list_of_po_boxes'), ...list('list_of_care_of_names')],
  };
}

function parseList(text: unknown): string[] | undefined {
  try {
    const list: unknown = JSON.parse(String(text));
    return Array.isArray(list) ? list.map(String) : undefined;
  } catch {
    return undefined;
  }
}

/** Whether `line` of an address looks like a P.O. box or an in-care-of address. Words may stand inside others. */
export function isPoBox(line: string, { line1, line2, line3 }: Address, words: AddressWords): boolean {
  const letters = line.replace(/[^a-z&.\-/]/gi, '').toLowerCase();
  const address = [line1, line2, line3].map((text) => text.toLowerCase());
  return (
    words.forbidden.some((word) => letters.includes(word)) &&
    !words.street.some((word) => address.some((text) => text.includes(word)))
  );
}
