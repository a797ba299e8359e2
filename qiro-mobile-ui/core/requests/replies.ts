import { utils } from '@zek/responsive-common-ui';
import type { ClientRequest } from '@zek/responsive-common-ui/host';
import { type Row, readListIfAny } from '@zek/responsive-common-ui/resources';

/** Pieces from which the rows of the resource tables are put together. */

export const get = (url: string): ClientRequest => ({ url });
export const post = (url: string, data?: unknown): ClientRequest => ({ method: 'POST', url, data });
export const put = (url: string, data?: unknown): ClientRequest => ({ method: 'PUT', url, data });

/**
 * Identifiers go back to the services as they were sent, and with them the product of an award and how a disbursement
 * is paid. All other texts lose the blanks with which these pad them.
 */
const goesBack = (member: string) =>
  /(?:^id|I[dD]|Number|Encrypted|^product|^paymentMethodCode)$/.test(member);

const readMember = (value: unknown, member: string) =>
  typeof value === 'string' && !goesBack(member) ? value.trim() : value;

export const withoutPadding = (row: Row): Row => mapMembers(row, readMember);

/** The records of a reply. There may be none, as for whoever holds nothing. */
export const readRecords = (reply: unknown): Row[] => readListIfAny(reply).map(withoutPadding);

/** A resource whose reply is a list, which is empty until it has come. */
export const listOf = <Query extends readonly unknown[], Item = Row>(
  request: (...query: Query) => ClientRequest,
  read: (reply: unknown) => Item[] = readRecords as (reply: unknown) => Item[],
) => ({ request, read, initial: [] as Item[] });

/** A record of which some members were checked. The others stay as they came, for tables of fields to show. */
export const withMembers = <Members extends object>(row: Row, members: Members): Row & Members => ({
  ...row,
  ...members,
});

/** Shown in place of an amount that is not known yet. */
const TBD = 'TBD';

/** A list of records in which the services write a negative number for an amount that is not known yet. */
export const readAmounts = (reply: unknown): Row[] =>
  readListIfAny(reply).map((row) =>
    mapMembers(row, (value, member) =>
      typeof value === 'number' && value < 0 ? TBD : readMember(value, member),
    ),
  );

/** The rows by the calendar day in one of their members, the latest first; rows of one day keep their order. */
export const newestFirst = (rows: readonly Row[], member: string): Row[] =>
  rows
    .map((row) => ({ row, time: utils.getUTCDate(row[member]) || 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ row }) => row);

/** Turns the dates that a service sends as text into the form of all others. An absent date stays absent. */
export const datesFromText = (rows: readonly Row[], pattern: string, ...members: string[]): Row[] =>
  rows.map((row) =>
    mapMembers(row, (value, member) =>
      members.includes(member) && typeof value === 'string' && value !== ''
        ? utils.stringDateToArray(value, pattern)
        : value,
    ),
  );

function mapMembers(row: Row, change: (value: unknown, member: string) => unknown): Row {
  return Object.fromEntries(Object.entries(row).map(([member, value]) => [member, change(value, member)]));
}
