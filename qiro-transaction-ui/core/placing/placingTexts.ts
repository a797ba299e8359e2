/*
 * Holds the wording of the dialogs that come before an order and adds it to the texts of the
 * wizard. Callers use the exported function and key type for both sets, so they need not know
 * which table a text comes from. The keys are taken from the table itself, which leaves no second
 * list to keep in step.
 */
import type { TextKey as KeyOf } from '@zek/responsive-common-ui/text';
import { type TextKey as AppText, t as appTexts } from '#core/texts/index.ts';

/**
 * Some sentences are cut into numbered pieces that are shown one after the other, so the spaces at
 * their ends matter: the three "userDataOnfile.disclam" pieces read "If you want to change your
 * instructions, you have up to 1 business day to do so." The reasons against a real order exist
 * twice, as separate "disallowed" pieces and as one popup text with line breaks; a change of
 * wording has to reach both.
 */
const tables = {
  common: {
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
    'popup.modelling.finish.title': 'Modelling Exercise',
    'popup.modelling.finish.content.eligible':
      'Do you want to finish the modelling exercise or place a real order?',
    'popup.modelling.finish.content.not.eligible':
      'You may not currently place an order on this transaction because of either of the reasons below:\n1. You are considered an insider\n2. A restriction on this type of award product is in effect. \n3. A blackout period is in effect.',
    'transaction.placeOrder.ErrorMessage.Header': 'You may not currently place an order on this transaction',
    'transaction.placeOrder.ErrorMessage.Insider': 'Insider is not allowed',
    'transaction.placeOrder.ErrorMessage.RealEnabled': 'RealEnabled is not allowed',
    'transaction.placeOrder.ErrorMessage.productDisabled': 'productdisabled is not allowed',
    'transaction.placeOrder.ErrorMessage.sellShares': 'sellShares is not allowed',
    'transaction.placeOrder.ErrorMessage.shareProductMsg': 'share Product Level Block Enabled',
    'transaction.placeOrder.ErrorMessage.coverCost': 'coverCost is not allowed',
    'transaction.placeOrder.ErrorMessage.proceedsMethod': 'proceedsMethod is not allowed',
    'transaction.placeOrder.ErrorMessage.eligibleProducts': 'eligibleProducts is not allowed',
  },
};

/**
 * A key that is removed or renamed above drops out of this type, so code that still asks for it
 * through the type no longer compiles. The texts themselves are plain strings and can be reworded
 * freely.
 */
export type TextKey = AppText | KeyOf<typeof tables>;

/** The texts of the wizard and those of the questions before an order, which load with their dialogs. */
export const t = appTexts.add(tables);
