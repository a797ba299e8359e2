/*
 * Supplies the labels and help for the ways to pay for an exercise. Coded keys read
 * transaction.covercost, then cash or shares, then a code, then name or tooltipMsg, so
 * transaction.covercost.cash.3461.name gives 'Selling Shares to Cover'. A second group at the end
 * of the table drops the code and uses the method in words, spaces included. Wording that several
 * keys share sits in the constants, which the function given to lazyTexts reads when it builds the
 * table. A code need not have both parts or both sides: 840 has only a cash name.
 */
import { lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Shared by the cash tooltips of codes 2, 5, 6, 7 and 27 and by the method word sellshares, so one
 * edit changes six entries. The shares side of those codes shows just 'Sell Shares'. Code 56 keeps
 * texts of its own because they leave out the option cost and promise delivery of the remaining
 * shares.
 */
const SELL_TO_COVER_HELP =
  'You will acquire a certain number of shares as a result of exercising your options, and immediately sell enough of them to cover the option cost, taxes, commissions and fees.';
/**
 * Serves code 3274 for cash and shares alike. The eight business days are plain text, and the
 * tooltip of transaction.deliverymethod.shares.6 in deliveryTexts.ts states the same period in
 * other words, so a new period has to be entered in both places. The closing space is part of the
 * value.
 */
const SHARE_TRANSFER_TIMING_HELP =
  'It takes approximately eight business days from settlement date to process your Electronic Share Transfer. (You must complete the Electronic Share Transfer form for this request to be processed. You can access this form on the Order Confirmation page or in My Profile Forms Section.) ';
/**
 * Used by code 3463 on both sides but by code 3459 only for shares; the cash tooltip of 3459
 * repeats its label instead. An edit here therefore leaves
 * transaction.covercost.cash.3459.tooltipMsg as it is.
 */
const GROSS_PROCEEDS_HELP =
  'Your shares to be delivered will be calculated after withholding the appropriate taxes and applicable fees from the Gross Proceeds.';
/**
 * Speaks of SARs, and serves shares.3460 and the method word 'paying cash'. The tooltips of
 * cash.3460 and shares.0 speak of options and are written out in the table, without the last
 * sentence about delivery after the taxes are paid. The payment term of one business day thus
 * stands in three texts, which must change together to stay consistent.
 */
const SAR_CASH_PAYMENT_HELP =
  'You may pay cash from your own reserves to cover the cost of your SARs, plus applicable commissions, fees and taxes. Payment is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received in time, KOL may liquidate shares to cover the SARs cost or assess a Late Payment Interest charge. Shares will be delivered, net of commissions and fees, once you have paid the taxes due on exercise.';
/**
 * Gives both sides of code 3461 the same help. It differs from SELL_TO_COVER_HELP in substance:
 * the sale follows the setting of the Fair Market Value, allows for market fluctuations and is not
 * said to cover the option cost, so the two can't stand in for each other.
 */
const MARKET_SALE_HELP =
  'After the Fair Market Value has been determined, enough shares will be sold to cover your tax liability, fees and commissions, as well as market fluctuations.';
/**
 * The same help has a different code on each side: 4084 for shares, 4086 for cash. The cash entry
 * of 4084 has a name but no tooltip. The method word 'withholding for option cost' repeats the
 * wording in the table without the leading space, so a change of terms has to be made there too.
 */
const OPTION_COST_WITHHOLDING_HELP =
  ' Withhold shares for option cost. KOL will withhold a portion of your shares to cover the cost of your options, including commissions. You may submit a cash payment to your company to cover the taxes due.';
/**
 * Mirrors OPTION_COST_WITHHOLDING_HELP with the roles swapped: shares pay the taxes, and the
 * option cost may be paid in cash. The codes split in the same way, 4085 for shares and 4087 for
 * cash. The method word 'withholding for taxes' carries its own copy of this text.
 */
const TAX_WITHHOLDING_HELP =
  'Withhold shares for taxes. KOL will withhold a portion of your shares to cover the taxes and commissions due on your exercise. You may submit a cash payment to your company to cover the option cost.';
/**
 * Covers option cost and taxes together, so unlike the two texts above it offers no cash payment
 * for a remaining part. It serves shares.4088 and both sides of 4089, while cash.4088 has only a
 * name. The method word 'withhold for option cost and taxes' again holds a separate copy.
 */
const ALL_COSTS_WITHHOLDING_HELP =
  'Withhold shares to cover all costs. KOL will withhold a portion of your shares to cover the cost of your options, plus taxes and commissions due on exercise.';
/**
 * Property names are case-sensitive, so NSEC and nsec are separate entries and can differ:
 * shares.NSEC shows this help, whereas shares.nsec shows 'Net settled exercise'. The other users
 * are shares.NSES, cash.nsec and shares.nses. The key without a side,
 * transaction.covercost.nsec.tooltipMsg, has slightly different wording of its own. Folding the
 * case of a code before a lookup would therefore change which text is found.
 */
const NET_SETTLEMENT_HELP =
  'With this method, KOL will withhold shares you acquire as a result of the exercise to cover your option cost, your taxes or both.';
/**
 * Used by the method words swap and 'swap shares', whose keys differ only by the space and the
 * second word. The coded entry shares.1 has the same wording written out without the final period,
 * so it does not follow an edit made here.
 */
const STOCK_SWAP_HELP =
  'You may currently own shares of your company stock from a prior purchase or the vesting of an equity award. You may use a portion of those shares, instead of cash, to buy new shares at the option exercise price.';

/** Ways to cover the costs of an exercise, by code. */
export const coverCostTexts = lazyTexts(() => ({
  // Cover costs
  'transaction.covercost.cash.0.name': 'Cash',
  'transaction.covercost.shares.0.name': 'Cash',
  'transaction.covercost.shares.0.tooltipMsg':
    'You may pay cash from your own reserves to cover the cost of your options, plus applicable commissions, fees and taxes. Payment is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received in time, KOL may liquidate shares to cover the exercise cost or assess a Late Payment Interest charge',
  'transaction.covercost.cash.1.name': 'Swap',
  'transaction.covercost.shares.1.name': 'Swap',
  'transaction.covercost.shares.1.tooltipMsg':
    'You may currently own shares of your company stock from a prior purchase or the vesting of an equity award. You may use a portion of those shares, instead of cash, to buy new shares at the option exercise price',
  'transaction.covercost.cash.2.name': 'Sell Shares',
  'transaction.covercost.cash.2.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.covercost.shares.2.name': 'Sell Shares',
  'transaction.covercost.shares.2.tooltipMsg': 'Sell Shares',
  'transaction.covercost.cash.5.name': 'Sell Shares',
  'transaction.covercost.cash.5.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.covercost.shares.5.name': 'Sell Shares',
  'transaction.covercost.shares.5.tooltipMsg': 'Sell Shares',
  'transaction.covercost.cash.6.name': 'Sell Shares',
  'transaction.covercost.cash.6.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.covercost.shares.6.name': 'Sell Shares',
  'transaction.covercost.shares.6.tooltipMsg': 'Sell Shares',
  'transaction.covercost.cash.7.name': 'Sell Shares',
  'transaction.covercost.cash.7.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.covercost.shares.7.name': 'Sell Shares',
  'transaction.covercost.shares.7.tooltipMsg': 'Sell Shares',
  'transaction.covercost.cash.27.name': 'Sell Shares',
  'transaction.covercost.cash.27.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.covercost.shares.27.name': 'Sell Shares',
  'transaction.covercost.shares.27.tooltipMsg': 'Sell Shares',
  'transaction.covercost.cash.56.name': 'Sell Shares',
  'transaction.covercost.cash.56.tooltipMsg':
    'You will acquire a certain number of shares as a result of exercising your SARs. KOL will sell enough of them to cover your taxes, commissions and fees, and deliver the remaining shares to you.',
  'transaction.covercost.shares.56.name': 'Sell Shares',
  'transaction.covercost.shares.56.tooltipMsg':
    'You will acquire a certain number of shares as a result of exercising your options. KOL will sell enough of them to cover your taxes, commissions and fees, and deliver the remaining shares to you.',
  'transaction.covercost.cash.840.name': 'Cash',
  'transaction.covercost.cash.841.name': 'Sellshares',
  'transaction.covercost.cash.842.name': 'Sellshares',
  'transaction.covercost.shares.842.name': 'Sellshares',
  'transaction.covercost.cash.843.name': 'Sellshares',
  'transaction.covercost.shares.843.name': 'Sellshares',
  'transaction.covercost.cash.844.name': 'Sellshares',
  'transaction.covercost.cash.845.name': 'Stock Swap',
  'transaction.covercost.cash.2795.name': 'Sell Shares',
  'transaction.covercost.cash.2795.tooltipMsg': 'Sell Shares ',
  'transaction.covercost.shares.2795.name': 'Sell Shares',
  'transaction.covercost.shares.2795.tooltipMsg': 'Sell Shares ',
  'transaction.covercost.cash.3274.tooltipMsg': SHARE_TRANSFER_TIMING_HELP,
  'transaction.covercost.shares.3274.tooltipMsg': SHARE_TRANSFER_TIMING_HELP,
  'transaction.covercost.cash.3459.name': 'Withhold from Total Gain',
  'transaction.covercost.cash.3459.tooltipMsg': 'Withhold from Total Gain',
  'transaction.covercost.shares.3459.name': 'Withhold from Total Gain',
  'transaction.covercost.shares.3459.tooltipMsg': GROSS_PROCEEDS_HELP,
  'transaction.covercost.cash.3460.name': 'Paying Cash',
  'transaction.covercost.cash.3460.tooltipMsg':
    'You may pay cash from your own reserves to cover the cost of your options, plus applicable commissions, fees and taxes. Payment is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received in time, KOL may liquidate shares to cover the exercise cost or assess a Late Payment Interest charge.',
  'transaction.covercost.shares.3460.name': 'Paying Cash',
  'transaction.covercost.shares.3460.tooltipMsg': SAR_CASH_PAYMENT_HELP,
  'transaction.covercost.cash.3461.name': 'Selling Shares to Cover',
  'transaction.covercost.cash.3461.tooltipMsg': MARKET_SALE_HELP,
  'transaction.covercost.shares.3461.name': 'Selling Shares to Cover',
  'transaction.covercost.shares.3461.tooltipMsg': MARKET_SALE_HELP,
  'transaction.covercost.cash.3462.name': 'Withhold from Proceeds',
  'transaction.covercost.cash.3462.tooltipMsg':
    'The net proceeds delivered will be calculated after satisfying any taxes, fees and commissions.',
  'transaction.covercost.shares.3462.name': 'Withhold from Proceeds',
  'transaction.covercost.cash.3463.name': 'Withhold from Total Gain',
  'transaction.covercost.cash.3463.tooltipMsg': GROSS_PROCEEDS_HELP,
  'transaction.covercost.shares.3463.name': 'Withhold from Total Gain',
  'transaction.covercost.shares.3463.tooltipMsg': GROSS_PROCEEDS_HELP,
  'transaction.covercost.cash.4084.name': 'Withhold for option cost',
  'transaction.covercost.shares.4084.name': 'Withhold for option cost',
  'transaction.covercost.shares.4084.tooltipMsg': OPTION_COST_WITHHOLDING_HELP,
  'transaction.covercost.cash.4085.name': 'Withhold for taxes',
  'transaction.covercost.shares.4085.name': 'Withhold for taxes',
  'transaction.covercost.shares.4085.tooltipMsg': TAX_WITHHOLDING_HELP,
  'transaction.covercost.cash.4086.name': 'Withhold for option cost',
  'transaction.covercost.cash.4086.tooltipMsg': OPTION_COST_WITHHOLDING_HELP,
  'transaction.covercost.cash.4087.name': 'Withhold for taxes',
  'transaction.covercost.cash.4087.tooltipMsg': TAX_WITHHOLDING_HELP,
  'transaction.covercost.cash.4088.name': 'Withhold for option cost and taxes',
  'transaction.covercost.shares.4088.name': 'Withhold for option cost and taxes',
  'transaction.covercost.shares.4088.tooltipMsg': ALL_COSTS_WITHHOLDING_HELP,
  'transaction.covercost.cash.4089.name': 'Withhold for option cost and taxes',
  'transaction.covercost.cash.4089.tooltipMsg': ALL_COSTS_WITHHOLDING_HELP,
  'transaction.covercost.shares.4089.tooltipMsg': ALL_COSTS_WITHHOLDING_HELP,
  'transaction.covercost.cash.NSEC.name': 'Net settled exercise',
  'transaction.covercost.shares.NSEC.name': 'Net settled exercise',
  'transaction.covercost.shares.NSEC.tooltipMsg': NET_SETTLEMENT_HELP,
  'transaction.covercost.shares.NSES.name': 'Net settled exercise',
  'transaction.covercost.shares.NSES.tooltipMsg': NET_SETTLEMENT_HELP,
  'transaction.covercost.cash.nsec.name': 'Net settled exercise',
  'transaction.covercost.cash.nsec.tooltipMsg': NET_SETTLEMENT_HELP,
  'transaction.covercost.shares.nsec.name': 'Net settled exercise',
  'transaction.covercost.shares.nsec.tooltipMsg': 'Net settled exercise',
  'transaction.covercost.cash.nses.name': 'Net settled exercise',
  'transaction.covercost.shares.nses.name': 'Net settled exercise',
  'transaction.covercost.shares.nses.tooltipMsg': NET_SETTLEMENT_HELP,

  // Method words
  'transaction.covercost.nsec.name': 'Net settled exercise',
  'transaction.covercost.nsec.tooltipMsg':
    'With this method, KOL will withhold shares you acquire as a result of the exercise to cover your option cost, or your taxes, or both',
  'transaction.sellshares.name': 'Sellshares',
  'transaction.sellshares.tooltipMsg': SELL_TO_COVER_HELP,
  'transaction.swap.name': 'Swap',
  'transaction.swap.tooltipMsg': STOCK_SWAP_HELP,
  'transaction.swap shares.name': 'Swap shares',
  'transaction.swap shares.tooltipMsg': STOCK_SWAP_HELP,
  'transaction.paying cash.name': 'Pay cash',
  'transaction.paying cash.tooltipMsg': SAR_CASH_PAYMENT_HELP,
  'transaction.withholding for option cost.name': 'Withholding for option cost',
  'transaction.withholding for option cost.tooltipMsg':
    'Withhold shares for option cost. KOL will withhold a portion of your shares to cover the cost of your options, including commissions. You may submit a cash payment to your company to cover the taxes due.',
  'transaction.withholding for taxes.name': 'Withholding for taxes',
  'transaction.withholding for taxes.tooltipMsg':
    ' Withhold shares for taxes. KOL will withhold a portion of your shares to cover the taxes and commissions due on your exercise. You may submit a cash payment to your company to cover the option cost.',
  'transaction.withhold for option cost and taxes.name': 'Withhold for option cost and taxes',
  'transaction.withhold for option cost and taxes.tooltipMsg':
    ' Withhold shares to cover all costs. KOL will withhold a portion of your shares to cover the cost of your options, plus taxes and commissions due on exercise.',
  'transaction.withholding from option cost.name': 'Withholding from option cost',
  'transaction.withholding from option cost.tooltipMsg': 'Withholding from option cost',
  'transaction.withholding from option cost and taxes.name': 'Withholding from option cost and taxes',
  'transaction.withholding from option cost and taxes.tooltipMsg': 'Withholding from option cost and taxes',
  'transaction.net settled shares withhold taxes.name': 'Net settled shares withhold taxes',
  'transaction.net settled shares withhold taxes.tooltipMsg': 'Net settled shares withhold taxes',
}));
