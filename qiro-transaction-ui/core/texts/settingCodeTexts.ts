/*
 * Merges the platform's setting-code texts with the wizard's own wording, under keys of the form
 * "sofcode.<code>". The platform table is keyed by bare code, so it goes through withPrefix first;
 * the entries written out here already carry the prefix and are joined after it. An entry added
 * without the prefix would sit beside the platform's text instead of under the same key. The
 * callback uses withPrefix, a const declared further down, so it must not run before this module
 * has finished loading.
 */
import { settingCodeTexts as platformTexts } from '@zek/responsive-common-ui/setting-codes';
import { joinTexts, lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Type-level twin of withPrefix: a table with key '1366' becomes one with key 'sofcode.1366' and
 * the same value type. The intersection with string is needed because template literal keys cannot
 * take symbols, and it also drops keys typed as numbers.
 */
type Named<Table> = { [Code in keyof Table & string as `sofcode.${Code}`]: Table[Code] };

/** What the wizard calls setting codes: mostly as the platform does. */
export const settingCodeTexts = lazyTexts(() =>
  joinTexts(withPrefix(platformTexts()), {
    // Contact kinds
    'sofcode.4935': 'U.S. phone number for:',

    // Cash delivery methods
    'sofcode.2689': "Funds will be sent to be paid through your company's payroll.",
    'sofcode.1366': 'KOL Financial Services Inc. Account',
    'sofcode.1369': 'U.S. Financial Institution Wire',
    'sofcode.3094': 'ACH Transfer to a U.S. Financial Institution',

    // Tax form images
    'sofcode.4153': 'W8 image in CAI for past dated form',
    'sofcode.4154': 'W9 image in CAI for past dated form',
    'sofcode.4156': 'W8 image in CAI',
    'sofcode.4157': 'W9 image in CAI',

    // Tax validation codes
    'sofcode.517': '220(SSN length if entered should be length of 11)',
    'sofcode.1452': '226(SSN in not entered for the domestic account)',
    'sofcode.538': '300(Invalid Tax Code)',
    'sofcode.3620': '704(INVALID HOME LEGAL COUNTRY CODE)',
    'sofcode.3294':
      '999(FOREIGN CLIENT AND NOT A RA AND FCI = N OR DOMESTIC ACCOUNT AND RA AND FCI = Y (NOTE: INDICATOR IN TRANSACTION FILE DOES NOT AGREE WITH INDICATOR IN DATA BASE. WARNING APPLIES TO EVENT 200,201,400))',

    // Liquidation reasons
    'sofcode.4591':
      'Legal Liq (Legal Liquidation) - A legal liquidation may occur for various reasons such as funds owed to the IRS or liens held on property.',
    'sofcode.4592':
      'Rule 144 - Sale of stock with various restrictions, please contact your Financial Advisor.',
    'sofcode.4593':
      '10B5-1 - Sale of stock with various restrictions, please contact your Financial Advisor.',
    'sofcode.4594':
      'REG T (Regulation T Liquidation) - Due to an unpaid balances, shares were sold to cover outstanding transaction costs.',
    'sofcode.4595':
      'STC Liq (Sell to Cover Liquidation) - Shares were sold to cover any remaining balance due from a previously submitted Sell to Cover (STC) transaction.',
  }),
);

/**
 * Builds a new object and leaves the platform's table as it was; an empty table gives an empty
 * object. Object.fromEntries returns a type with plain string keys, so the cast restores the exact
 * ones. The compiler does not check that cast, so the prefix here and the one in Named must change
 * together.
 */
const withPrefix = <Table extends Readonly<Record<string, string>>>(table: Table) =>
  Object.fromEntries(Object.entries(table).map(([code, text]) => [`sofcode.${code}`, text])) as Named<Table>;
