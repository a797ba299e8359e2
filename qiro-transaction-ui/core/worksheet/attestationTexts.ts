/*
 * Adds the wording of a stock swap to the texts of the application, and the keys of that wording
 * to the type of its keys. A function such as `purchaseDateFault` returns a key and not a
 * sentence; the `t` exported here is the one extended with the table that holds it.
 * `attestation.ts` imports the type alone, which is erased, so working out shares and dates does
 * not load this table.
 */
import type { TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { type TextKey as AppText, t as appTexts } from '#core/texts/index.ts';

/**
 * Other modules write these keys out as literals, so a key is renamed here and there together:
 * `purchaseDateFault` returns 'swap.purchasedate.too.old', for instance.
 */
const tables = {
  common: {
    'transaction.covercost.swapshare.agreement.title': 'Agreement to Cover Costs by Swapping Shares',
    'transaction.covercost.swapshare.agreement.content':
      'You indicated you wish to cover the cost of your transaction by swapping shares. this requires that you complete the form below.',
    'transaction.covercost.swapshare.agreement.requiretext':
      'All fields are required unless marked *Optional*',
    'transaction.covercost.swapshare.agreement.option.name': 'Optionee Name:',
    'transaction.covercost.swapshare.agreement.account.number': 'Account Number:',
    'transaction.covercost.swapshare.agreement.shares.maintain': 'Shares maintained at:',
    'transaction.covercost.swapshare.agreement.body.msg': 'Lorem Ipsum Text',
    'transaction.covercost.swapshare.agreement.signature': 'Signature',
    'transaction.covercost.swapshare.agreement.warning.msg': 'Please provide all required fields',
    'transaction.swap.agreement.popup.kolFinancialService': 'KOL Financial Services Account',
    'transaction.swap.agreement.popup.formPurchaseDate': 'Certificate Form Purchased On',
    'transaction.swap.agreement.popup.otherAccount': 'Other Account',
    'transaction.swap.agreement.popup.otherAccount.inputPlaceholder': 'Enter institution name e.g ABC Bank',
    'transaction.swap.agreement.popup.signature.inputPlaceholder': 'Type your name',
    'transaction.swap.agreement.popup.purchasedDate': 'Purchased Date',
    'swap.purchasedate.deselect':
      'In order to enter text in this field, you must first select the corresponding radio button.',
    'swap.purchasedate.future': 'If the purchase date entered by user is in the future of exercise date',
    'swap.purchasedate.month.differnce': 'The shares should have been held at least six months.',
    'swap.purchasedate.too.old':
      'Current system validates if date is less than currenlty the system is validating if the date is less than 01/01/1900',
    'swap.signature.empty':
      'Your signature was not entered into the "Signature" field. Please go back and enter your name in this field.',
  },
};

/**
 * Derived from the table, so a text added above needs no second entry here. The imported types are
 * renamed because this module exports a `TextKey` of its own.
 */
export type TextKey = AppText | KeyOf<typeof tables>;

/** The texts of the wizard and those of a stock swap, which load where one is reviewed. */
export const t = appTexts.add(tables);
