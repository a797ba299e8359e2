import { lazyTexts } from '@zek/responsive-common-ui/text';

const AFTER_EXECUTION =
  'Following execution of your order, KOL Financial Services Inc. will settle this transaction. Following settlement, proceeds of the order will be distributed pursuant to your instructions. your recipt of these proceeds is dependent on the method chosen.';

/** Texts of the review and finish steps. */
export const reviewTexts = lazyTexts(() => ({
  // Stock swap
  'transaction.covercost.swap.popup':
    'If I exercise my options by means of a stock swap, I understand that payment to cover any resulting liability is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received within the prescribed time, shares may be liquidated to cover the debit, in accordance with the applicable rules and regulations. A Late Payment Interest (LPI) charge may result due to any delay of payment.',
  'transaction.covercost.swapshare.agreement.title': 'Agreement to Cover Costs by Swapping Shares',
  'transaction.covercost.swapshare.agreement.content':
    'You indicated you wish to cover the cost of your transaction by swapping shares. this requires that you complete the form below.',
  'transaction.covercost.swapshare.agreement.requiretext': 'All fields are required unless marked *Optional*',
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
  'review.PlaceOrder.title': 'Delivery instructions on file',
  'review.PlaceOrder.title1': 'Delivery instructions not on file',
  'review.PlaceOrder.userDataOnfile.content':
    'We will deliver the proceeds of your transaction using instructions you have on file for selected delivery method.',
  'review.PlaceOrder.notUserDataOnfile.content':
    'The delivery method you choose for receiving proceeds requires your instructions. You do not have instruction on the file.',
  // Only the earlier release asks once more.
  'review.PlaceOrder.notUserDataOnfile.content1': '',
  'review.PlaceOrder.userDataOnfile.disclam1': 'If you want to change your instructions, you have up to ',
  'review.PlaceOrder.userDataOnfile.disclam2': '1 business day ',
  'review.PlaceOrder.userDataOnfile.disclam3': 'to do so.',
  'review.PlaceOrder.notUserDataOnfile.disclam1':
    'Your proceeds will be deposited to your KOL Financial Services Inc. Account unless you complete the instructions within ',
  'review.PlaceOrder.notUserDataOnfile.disclam2': '1 business day ',
  'review.PlaceOrder.notUserDataOnfile.disclam3': 'of your trade.',
  'review.PlaceOrder.model.placeOrder': 'Modeling Exercise',
  'review.PlaceOrder.model.disclam': 'Do you want to finish the modeling exercise or place a real order?',
  'review.PlaceOrder.model.disclam.place.order.disallowed1':
    'You may not currently place an order on this transaction because of either of the reasons below:',
  'review.PlaceOrder.model.disclam.place.order.disallowed2': '1. You are considered an insider.',
  'review.PlaceOrder.model.disclam.place.order.disallowed3':
    '2. A restriction on this type of award product is in effect.',
  'review.PlaceOrder.model.disclam.place.order.disallowed4': '3. A blackout period is in effect.',
  'review.PlaceOrder.note1': 'Note: ',
  'review.PlaceOrder.note2':
    'Changes and updates must be made on the KOL Brenvik website, not on the mobile app.',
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
