import { thisYear } from '../dates.ts';
import { firstVisit } from '../education/learner.ts';
import { noForms } from '../forms/formsOnFile.ts';
import { STOCK_PRICE } from '../holdings/amounts.ts';
import { restricted } from '../holdings/stockAwards.ts';
import type { Participant } from '../participant.ts';
import { unrestricted } from '../transaction/rules.ts';

/** Somebody new to the company: one grant, no activity, another currency. */
export const almostNothing = (): Participant => ({
  profile: {
    fullName: 'Tom Okafor',
    ticker: 'ALDM',
    preferredCurrency: 'CAD',
    terminationDate: '',
    ajcaFedTaxRate: 37,
  },
  email: 'tom.okafor@aldermoor.example',
  companyName: 'Aldermoor Group',
  settings: [4895, 4896],
  forms: {
    ...noForms(),
    address: {
      line1: '40 Maple Avenue',
      line2: '',
      line3: '',
      city: 'Toronto',
      state: 'ON',
      zip: 'M5V 2T6',
      country: 'CANADA',
    },
  },
  learner: firstVisit({ awards: ['RSA'] }),
  stockQuote: { stockPrice: STOCK_PRICE, currencyCode: 'USD' },
  startModel: false,
  transactions: { ...unrestricted, needsTaxForm: true, availableCash: 0 },
  awards: {
    restricted: [
      restricted({
        id: 'RA-21990',
        grantDate: [thisYear - 1, 10, 1],
        granted: 60,
        status: 'ACTION_REQUESTED',
      }),
    ],
    options: [],
    SAR: [],
    'restricted-cash': [],
    performance: [],
    'performance-cash': [],
  },
  shares: [],
  otherHoldings: [],
  activityTypes: ['ORDERS'],
  orders: [],
  cashDisbursements: [],
  esppElections: [],
  taxElections: [],
});
