import type { CashDisbursement, EsppElection, Order, TaxElection } from './activity/records.ts';
import type { DateArray } from './dates.ts';
import type { Learner } from './education/learner.ts';
import type { FormsOnFile } from './forms/formsOnFile.ts';
import type { AwardHolding, AwardProduct } from './holdings/award.ts';
import type { ShareHolding } from './holdings/shares.ts';
import type { TransactionRules } from './transaction/rules.ts';

/** What the services remember of one participant. */
export interface Participant {
  profile: {
    fullName: string;
    ticker: string;
    preferredCurrency: string;
    /** Empty while the participant is employed. */
    terminationDate: '' | DateArray;
    ajcaFedTaxRate: number;
  };
  email: string;
  companyName: string;
  /** The codes of the company's and the platform's settings that are on. */
  settings: number[];
  stockQuote: { stockPrice: number; currencyCode: string };
  /** Whether transactions may be modelled. */
  startModel: boolean;
  transactions: TransactionRules;
  awards: Record<AwardProduct, AwardHolding[]>;
  shares: ShareHolding[];
  otherHoldings: { id: string; source: string; amount: number }[];
  activityTypes: string[];
  orders: Order[];
  cashDisbursements: CashDisbursement[];
  esppElections: EsppElection[];
  taxElections: TaxElection[];
  forms: FormsOnFile;
  learner: Learner;
  /** What regulatory reporting has on file, once it was submitted. */
  catIdentifier?: { identifierType: string; identifier: string; country: string };
}
