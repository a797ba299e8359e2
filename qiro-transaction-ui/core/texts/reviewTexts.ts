/*
 * Supplies the wording shown when an order is checked and after it is placed, as one table from
 * text key to English string. The table is built inside the callback given to lazyTexts, and the
 * index lists it among the later tables, from which the TextKey type takes its keys. A renamed key
 * therefore breaks typed callers at compile time, while keys put together at run time get no such
 * check. The masking entries are flags stored as strings, so a reader must compare them with
 * 'true': the string 'false' is itself truthy. In 'BIB.message.product', an argument of "Sell" for
 * %{0} gives "Sell order placed successfully".
 */
import { lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Shared by 'whatNext.body' and 'transaction.whatNext.Description', so both keys show the same
 * paragraph and one edit changes both. 'survey.body' holds its own literal with just the first two
 * sentences, so a change to the settlement wording here does not reach it. The text has no
 * placeholder and needs no arguments.
 */
const AFTER_EXECUTION =
  'Following execution of your order, KOL Financial Services Inc. will settle this transaction. Following settlement, proceeds of the order will be distributed pursuant to your instructions. your recipt of these proceeds is dependent on the method chosen.';

/** Texts of the review and finish steps. */
export const reviewTexts = lazyTexts(() => ({
  // Cover costs
  'transaction.covercost.swap.popup':
    'If I exercise my options by means of a stock swap, I understand that payment to cover any resulting liability is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received within the prescribed time, shares may be liquidated to cover the debit, in accordance with the applicable rules and regulations. A Late Payment Interest (LPI) charge may result due to any delay of payment.',

  // Input masking flags
  'masking.InputText.amountToMove': 'true',
  'masking.InputText.reviewOrderDetails': 'false',
  'masking.InputText.sellamount': 'true',
  'masking.InputText.wireFormAccount': 'true',

  // Review step
  'review.orderdertails.title': 'Please review before placing\u00a0your\u00a0order',
  'review.orderdertails.seegrantdetails.title': 'Transaction Worsheet',
  'review.orderdertails.contactph': 'Contact Phone Number',
  'review.orderdertails.deliverymethod': 'Delivery Method',
  'review.orderdertails.orddetail': 'Order Details',
  'review.orderdertails.invalidPhone': 'Invalid PhoneNumber',
  'review.deliveryOptions.title': 'Reminder Delivery Instructions',
  'review.flow.getCash.amount': 'Amount (USD)',

  // Finish step
  'FinishPage.valueType.NumberOfShares': 'Number of Shares:',
  'FinishPage.valueType.Amount': 'Amount:',
  'FinishPage.valueType.NumberOfSARs': 'Number of SARs:',
  'FinishPage.valueType.NumberOfOptions': 'Number of Options:',
  'FinishPage.valueType.Other': 'Number of Options/SARs:',
  'FinishPage.TransactionType': 'Transaction Type:',
  'FinishPage.OrderNumber': 'Order Number:',
  'FinishPage.DeliveryMethod': 'Delivery Method:',
  'FinishPage.orderType': 'Order Type:',
  'FinishPage.proceeds': 'Proceeds:',
  'FinishPage.whenToSell': 'When to Sell:',
  'FinishPage.transfer.notification':
    'To fill the proceeds transfer form please visit the KOL Brenvik website on your desktop.',
  'BIB.message': "You're done! The order is being processed.",
  'BIB.message.product': '%{0} order placed successfully',
  'BIB.modelfinish.message': 'Your modeling exercise is complete',
  'whatNext.title': 'What Next...',
  'whatNext.body': AFTER_EXECUTION,
  'transaction.whatNext': 'What Next...',
  'transaction.whatNext.Description': AFTER_EXECUTION,
  'survey.title': 'Take Our Online Satisfaction Survey',
  'survey.body':
    'Following execution of your order, KOL Financial Services Inc. will settle this transaction. Following settlement, proceeds of the order will be distributed pursuant to your instructions.',
}));
