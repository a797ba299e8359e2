/*
 * Holds the wording for delivering proceeds: labels and help for each method, the express option,
 * the amount to move and the fees. Method keys read transaction.deliverymethod, then cash or
 * shares, then a code, then name or tooltipMsg; a second form puts sellshares or transfershares
 * before the code. That extra word matters: cash.3 is labelled 'Wire Transfer to a Bank in the
 * United States', cash.sellshares.3 'U.S. Bank Wire'. Help that several keys share sits in
 * constants, which the function given to lazyTexts reads when it builds the table. Texts with
 * %{...} need their values filled in before they are shown.
 */
import { lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Not limited to shares, whatever the name suggests: it serves shares.1 and, under sellshares.1,
 * both cash and shares. The plain cash.1 entry has a text of its own that speaks only of a
 * separate full-service retail account, so it is unaffected by an edit here. The wording has to
 * suit cash and shares at once, which is why it says 'Cash or shares' will settle first in the
 * plan account and move to a personal account on the next business day. Narrowing it to one kind
 * of proceeds would make it wrong for some of its three keys.
 */
const ACCOUNT_HELP_SHARES =
  'As the service provider for your company stock plan, KOL Financial Services Inc. has created a stock plan benefit account to accept transaction proceeds. If you already have a personal brokerage account at KOL, you may deposit proceeds there instead. Cash or shares will settle first in your stock benefit plan account before transferring the next business day to your personal brokerage account.';
/**
 * Reaches further than the check entries. Besides cash.2 and both sides of sellshares.2, it is the
 * tooltip of code 2694 and of sellshares.9, whose labels read 'Payroll', so an edit changes seven
 * entries. The plain cash.9 entry has separate help about the employer's payroll system. The
 * mailing times are fixed words, with no placeholders: 5-10 business days in the U.S. and 10-14
 * outside it, both counted from placing the trade, whereas the first sentence counts one day from
 * settlement. Keep these two starting points apart when changing the figures.
 */
const CHECK_MAILING_HELP =
  'Checks are typically mailed one day after your trade has settled. In the U.S., expect to receive a check 5-10 business days after placing your trade (you may request overnight delivery through the Service Center for an additional cost). Outside the U.S., expect to receive a check 10-14 business days after placing your trade.';
/**
 * Code 8 alone does not lead to this text, because the meaning of the code depends on the rest of
 * the key. Under cash.8 it is an ACH transfer, under shares.8 it is the Direct Registration System
 * with DRS_HELP, and under sellshares.8 it is ACH for cash and shares alike. Code 3094 is ACH on
 * both sides as well. Anyone adding an entry for code 8 must therefore look at the side and at the
 * extra word before picking a constant. The text also states limits of the method: U.S. dollars, a
 * U.S. institution, cash proceeds only, five business days.
 */
const ACH_HELP =
  'This is an Automatic Clearing House transfer of funds in U.S. dollars to a U.S. bank, credit union or other financial institution. Only cash proceeds will be delivered to your receiving bank five business days following a transaction. Note that the receiving bank may charge a fee for ACH transfers.';
/**
 * Serves shares.8 and the label key 'transaction.direct registration system', which has no code.
 * The entry shares.transfershares.8 does not use the constant: it spells out the same text with
 * backticks in place of the apostrophes, so a change of wording must be made there too. Code 3523
 * carries the same method name but shows only its label as help. The literal is in double quotes
 * because it contains apostrophes, which would end a single-quoted string unless they were
 * escaped.
 */
const DRS_HELP =
  "The Company in which you own stock has elected to use the Direct Registration System (DRS) as its means of stock ownership. DRS provides for book-entry ownership of securities, registered directly on the books of the transfer agent or issuer as opposed to paper stock certificates. The Company's transfer agent keeps a record of your shares on the Company's register of owners.";
/**
 * Help for code 2693 and sellshares.3, cash and shares alike, with the amounts written in. By
 * these bands a wire of $1000 costs $10, one of $1001 costs $25 and one of $10 has no additional
 * fee. The key transaction.details.delivery.us.two says the same with placeholders: minFee 10,
 * minFeeThreshold 11, range 1000 and maxFee 25 give these figures. Values supplied to that
 * template do not reach this constant, so changed fees must be typed here as well. The us.three
 * template uses other names, such as middleFee and maxRange, and can't take the same set of
 * values.
 */
const FLAT_WIRE_FEE_HELP =
  'A fee will be deducted from your wire. Wire fee is $10 for wires from $11 to $1000.  Wire fee is $25 for wires greater than $1000. Note: There will be no additional fee charged for wires under $11';
/**
 * Serves sellshares.4 on both sides. Its fixed figures match
 * transaction.details.delivery.nonus.two when the thresholds are 11, the ranges 1000 and the fees
 * 10 and 25. Take care with that template's sibling: in nonus.two minUsdRange ends the lower band,
 * but in nonus.three it starts the band that runs to middleUsdRange; minFxwRange shifts likewise.
 * In both, defaultFee is printed as the amount under which no additional fee applies, not as a
 * fee. The mark-up of 125 basis points, or 1.25%, is typed into all three texts, so they must
 * change together.
 */
const WIRE_FEE_STRUCTURE_HELP =
  'A fee will be deducted from your wire. Please see below for the fee structure.The US Dollar wire fee is $10 for wires from $11 to $1000.The US Dollar wire fee is $25 for wires greater than $1000.The Non-US Dollar wire fee is $10 for wires from $11 to $1000.The Non-US Dollar wire fee is $25 for wires greater than $1000.There will be no additional fee charged for wires under $11.Currency conversions for KOL FS are provided by an affiliate, KOL AG or KOL Securities LLC at competitive rates. Built into those rates is a mark-up of 125 basis points (1.25%). DODIR may derive an economic benefit which may affect the exchange rate received. The currency conversion rate appears on the account statement.';
/**
 * The order of the values matters: %{0} is the international fee and %{1} the domestic one. With
 * 30 and 15 the text reads '$30 for international deliveries or $15 for domestic deliveries';
 * swapped values would still read well but be wrong. The dollar sign is already in the text, so
 * the values must come without one. In a quoted string JavaScript leaves $%{0} untouched, so the
 * placeholders remain for a later step to fill. Both express entries under deliverysubmethod use
 * this text, and transaction.details.delivery.sendme.check repeats it with the same order and adds
 * the rule on P.O. Box addresses.
 */
const EXPRESS_DELIVERY_FEE =
  'A fee in the amount of $%{0} for international deliveries or $%{1} for domestic deliveries will be deducted from the Cash amount requested.';

/** Delivery methods by code, their fees, and the amount to move. */
export const deliveryTexts = lazyTexts(() => ({
  // Proceeds
  'transaction.cash.name': 'Cash',
  'transaction.cash.description': 'CASH Desc',
  'transaction.cash.tooltipMsg':
    "You may receive cash proceeds as a result of exercising your shares. Your cash value will equal the difference between your grant price and the stock's fair market value, multiplied by the number of shares you choose to exercise. Taxes and fees will apply.",
  'transaction.shares.name': 'Shares',
  'transaction.shares.tooltipMsg':
    "Receive shares. You may receive stock as a result of exercising your shares. The stock value will equal the difference between your grant price and the stock's fair market value, multiplied by the number of shares you choose to exercise. Taxes and fees will apply.",
  'transaction.share.name': 'Shares',

  // Delivery methods
  'transaction.deliverymethod.cash.1.name': 'Deposit to my KOL Financial Services Account',
  'transaction.deliverymethod.cash.1.tooltipMsg':
    'If you have one or more separate full-service retail account(s) with KOL Financial Services Inc., you can choose to have the cash proceeds delivered to this account.',
  'transaction.deliverymethod.shares.1.name': 'Transfer to my KOL Financial Services Account',
  'transaction.deliverymethod.shares.1.tooltipMsg': ACCOUNT_HELP_SHARES,
  'transaction.deliverymethod.cash.2.name': 'Send me a check',
  'transaction.deliverymethod.cash.2.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.shares.2.name': 'Send me a check',
  'transaction.deliverymethod.shares.2.tooltipMsg':
    'Send by Express Delivery (Additional Charges) tooltipMsg',
  'transaction.deliverymethod.cash.3.name': 'Wire Transfer to a Bank in the United States',
  'transaction.deliverymethod.cash.3.tooltipMsg':
    'A US. Wire is a Fedwire Funds transfer in US. Dollars to a specified financial institution located in the United States. There may be a fee for a US. Wire. Correct information must be provided before a wire can be sent.',
  'transaction.deliverymethod.shares.3.name': 'Wire Transfer (Dom)',
  'transaction.deliverymethod.shares.3.tooltipMsg': 'Wire Transfer (Dom) ',
  'transaction.deliverymethod.cash.4.name': 'Wire Transfer to a Bank Outside the United States',
  'transaction.deliverymethod.cash.4.tooltipMsg':
    'This is a wire transfer to a bank or other financial institution located outside the US. There may be a fee, charged in US. dollars, for non-US. wires. Currency conversions are provided by KOL AG or KOL Securities LLC; check your account statement for conversion rates.',
  'transaction.deliverymethod.shares.4.name': 'Wire Transfer (Int)',
  'transaction.deliverymethod.shares.4.tooltipMsg': 'Wire Transfer (Int) ',
  'transaction.deliverymethod.cash.6.name': 'Deposit to an outside account',
  'transaction.deliverymethod.cash.6.tooltipMsg': 'Deposit to an outside account',
  'transaction.deliverymethod.shares.6.name': 'Electronic Share Transfer to an outside account',
  'transaction.deliverymethod.shares.6.tooltipMsg':
    'Selecting this transaction will result in an electronic share transfer to a broker-dealer account that you specify on the Electronic Share Transfer Request Form (You must complete  Electronic Share Transfer form on KOL Brenvik website located on the My Profile section under "Online Forms."). It takes approximately eight business days from settlement date to process your Electronic Share Transfer.',
  'transaction.deliverymethod.cash.8.name': 'ACH Transfer to a Bank in the United States',
  'transaction.deliverymethod.cash.8.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.shares.8.name': 'Direct Registration System',
  'transaction.deliverymethod.shares.8.tooltipMsg': DRS_HELP,
  'transaction.deliverymethod.cash.9.name': 'Include in my paycheck',
  'transaction.deliverymethod.cash.9.tooltipMsg':
    "Your employer is responsible to allocate the proceeds to you via your company's payroll system upon receipt of the proceeds from KOL Financial Services Inc. Funds are transmitted to your company upon settlement of your trade.",
  'transaction.deliverymethod.cash.X.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.X.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.X.tooltipMsg':
    'Selecting an "Electronic Share Transfer to Outside Account" transaction will result in an electronic share transfer to a broker-dealer account that you specify on the Electronic Share Transfer Request Form (located on the My Profile section of KOL Brenvik under "Online Forms.")',
  'transaction.deliverymethod.cash.X_KOL.name': 'Share Transfer to Other KOL Financial Services Inc. Account',
  'transaction.deliverymethod.cash.X_KOL.tooltipMsg': 'end with (TBD)',
  'transaction.deliverymethod.shares.X_KOL.name':
    'Share Transfer to Other KOL Financial Services Inc. Account',
  'transaction.deliverymethod.shares.X_KOL.tooltipMsg':
    'This transaction type will transfer your shares to an internal account held at KOL',
  'transaction.deliverymethod.cash.2690.name': 'KOL Financial Services Account(1)',
  'transaction.deliverymethod.cash.2690.tooltipMsg': 'KOL Financial Services Account(1)',
  'transaction.deliverymethod.shares.2690.name': 'KOL Financial Services Account(1)',
  'transaction.deliverymethod.shares.2690.tooltipMsg': 'KOL Financial Services Account(1)',
  'transaction.deliverymethod.cash.2691.name': 'Check(2)',
  'transaction.deliverymethod.cash.2691.tooltipMsg': 'Check(2)',
  'transaction.deliverymethod.shares.2691.name': 'Check(2)',
  'transaction.deliverymethod.shares.2691.tooltipMsg': 'Check(2)',
  'transaction.deliverymethod.cash.2692.name': 'Non - U.S. Bank Wire(4)',
  'transaction.deliverymethod.cash.2692.tooltipMsg': 'Non - U.S. Bank Wire(4)',
  'transaction.deliverymethod.shares.2692.name': 'Non - U.S. Bank Wire(4)',
  'transaction.deliverymethod.shares.2692.tooltipMsg': 'Non - U.S. Bank Wire(4)',
  'transaction.deliverymethod.cash.2693.name': 'U.S. Bank Wire(3)',
  'transaction.deliverymethod.cash.2693.tooltipMsg': FLAT_WIRE_FEE_HELP,
  'transaction.deliverymethod.shares.2693.name': 'U.S. Bank Wire(3)',
  'transaction.deliverymethod.shares.2693.tooltipMsg': FLAT_WIRE_FEE_HELP,
  'transaction.deliverymethod.cash.2694.name': 'Payroll',
  'transaction.deliverymethod.cash.2694.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.shares.2694.name': 'Payroll',
  'transaction.deliverymethod.shares.2694.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.cash.2797.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.2797.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.2797.tooltipMsg': 'Electronic Share Transfer',
  'transaction.deliverymethod.cash.3094.name': 'ACH Transfer to a U.S Financial Institution(8)',
  'transaction.deliverymethod.cash.3094.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.shares.3094.name': 'ACH Transfer to a U.S Financial Institution(8)',
  'transaction.deliverymethod.shares.3094.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.shares.3523.name': 'Direct Registration System(8)',
  'transaction.deliverymethod.shares.3523.tooltipMsg': 'Direct Registration System(8)',
  'transaction.deliverymethod.cash.sellshares.1.name': 'KOL Financial Services Account',
  'transaction.deliverymethod.cash.sellshares.1.tooltipMsg': ACCOUNT_HELP_SHARES,
  'transaction.deliverymethod.shares.sellshares.1.name': 'KOL Financial Services Account',
  'transaction.deliverymethod.shares.sellshares.1.tooltipMsg': ACCOUNT_HELP_SHARES,
  'transaction.deliverymethod.cash.sellshares.2.name': 'Check',
  'transaction.deliverymethod.cash.sellshares.2.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.shares.sellshares.2.name': 'Check',
  'transaction.deliverymethod.shares.sellshares.2.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.cash.sellshares.3.name': 'U.S. Bank Wire',
  'transaction.deliverymethod.cash.sellshares.3.tooltipMsg': FLAT_WIRE_FEE_HELP,
  'transaction.deliverymethod.shares.sellshares.3.name': 'U.S. Bank Wire',
  'transaction.deliverymethod.shares.sellshares.3.tooltipMsg': FLAT_WIRE_FEE_HELP,
  'transaction.deliverymethod.cash.sellshares.4.name': 'Non - U.S. Bank Wire',
  'transaction.deliverymethod.cash.sellshares.4.tooltipMsg': WIRE_FEE_STRUCTURE_HELP,
  'transaction.deliverymethod.shares.sellshares.4.name': 'Non - U.S. Bank Wire',
  'transaction.deliverymethod.shares.sellshares.4.tooltipMsg': WIRE_FEE_STRUCTURE_HELP,
  'transaction.deliverymethod.cash.sellshares.8.name': 'ACH Transfer to a U.S Financial Institution',
  'transaction.deliverymethod.cash.sellshares.8.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.shares.sellshares.8.name': 'ACH Transfer to a U.S Financial Institution',
  'transaction.deliverymethod.shares.sellshares.8.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.cash.sellshares.9.name': 'Payroll',
  'transaction.deliverymethod.cash.sellshares.9.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.shares.sellshares.9.name': 'Payroll',
  'transaction.deliverymethod.shares.sellshares.9.tooltipMsg': CHECK_MAILING_HELP,
  'transaction.deliverymethod.cash.transfershares.X.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.cash.transfershares.X.tooltipMsg': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.transfershares.X.name': 'Electronic Share Transfer',
  'transaction.deliverymethod.shares.transfershares.X.tooltipMsg': 'Electronic Share Transfer',
  'transaction.deliverymethod.cash.transfershares.8.name': 'Direct Registration System',
  'transaction.deliverymethod.cash.transfershares.8.tooltipMsg': ACH_HELP,
  'transaction.deliverymethod.shares.transfershares.8.name': 'Direct Registration System',
  'transaction.deliverymethod.shares.transfershares.8.tooltipMsg':
    'The Company in which you own stock has elected to use the Direct Registration System (DRS) as its means of stock ownership. DRS provides for book-entry ownership of securities, registered directly on the books of the transfer agent or issuer as opposed to paper stock certificates. The Company`s transfer agent keeps a record of your shares on the Company`s register of owners.',
  'transaction.deliverymethod.cash.transfershares.X_KOL.name':
    'Share Transfer to Other KOL Financial Services Inc. Account',
  'transaction.deliverymethod.cash.transfershares.X_KOL.tooltipMsg':
    'Share Transfer to Other KOL Financial Services Inc. Account',
  'transaction.deliverymethod.shares.transfershares.X_KOL.name':
    'Share Transfer to Other KOL Financial Services Inc. Account',
  'transaction.deliverymethod.shares.transfershares.X_KOL.tooltipMsg':
    'Share Transfer to Other KOL Financial Services Inc. Account',

  // Delivery labels without a code
  'transaction.details.delivery.title': 'I want my proceeds delivered via the following method:',
  'transaction.deliverymethod.deposit': 'Deposit to my KOL Financial Services Account',
  'transaction.deliverymethod.transfer': 'Transfer to my KOL Financial Services Account',
  'transaction.deliverymethod.transfer_with_account':
    'Transfer to my KOL Financial Services Account (%{deliveryMethodSubOption})',
  'transaction.direct registration system.name': 'Direct Registration System',
  'transaction.deposit to an outside account.name': 'Deposit to an outside account',
  'transaction.direct registration system.tooltipMsg': DRS_HELP,

  // Express delivery sub-method
  'transaction.deliverysubmethod.cash.2.name': 'Send by Express Delivery (Additional Charges)',
  'transaction.deliverysubmethod.cash.2.tooltipMsg': EXPRESS_DELIVERY_FEE,
  'transaction.deliverysubmethod.shares.2.name': 'Send by Express Delivery (Additional Charges)',
  'transaction.deliverysubmethod.shares.2.tooltipMsg': EXPRESS_DELIVERY_FEE,

  // Amount to move
  'transaction.amountdeliverymethod.cash.amonut.to.move': 'Amount to move %{0}',
  'transaction.amountdeliverymethod.cash.available.balance': 'Available Balance %{0}',
  'transaction.amountdeliverymethod.cash.move.all.out.it': 'Move all of it',
  'transaction.amountdeliverymethod.cash.incorrect.value.error':
    'The Cash Requested amount must be a valid dollar figure that is less than or equal to the amount that is available.',
  'transaction.amountdeliverymethod.cash.amonutexceed':
    'The Cash Requested amount must be a valid dollar figure that is less than or equal to the amount in the Available Balance column. Please note that the amount requested will be adjusted based on any payment fees associated with the disbursement.',

  // Fee texts
  'transaction.details.delivery.us.two':
    'A fee will be deducted from your wire. Wire fee is $%{minFee} for wires from $%{minFeeThreshold} to $%{range}. Wire fee is $%{maxFee} for wires greater than $%{range}.\n\nNote: There will be no additional fee charged for wires under $%{minFeeThreshold}',
  'transaction.details.delivery.us.three':
    'A fee will be deducted from your wire. Wire fee is $%{middleFee} for wires from $%{minRangeThreshold} to $%{maxRange}. Wire fee is $%{maxFee} for wires greater than $%{maxRange} \n\nNote: There will be no additional fee charged for wires under $%{minRangeThreshold}. ',
  'transaction.details.delivery.nonus.two':
    'A fee will be deducted from your wire. Please see below for the fee structure.\nThe US Dollar wire fee is $%{minUsdFee} for wires from $%{minUsdFeeThreshold} to $%{minUsdRange}.\nThe US Dollar wire fee is $%{maxUsdFee} for wires greater than $%{minUsdRange}.\nThe Non-US Dollar wire fee is $%{minFxwFee} for wires from $%{minFxwFeeThreshold} to $%{minFxwRange}.\nThe Non-US Dollar wire fee is $%{maxFxwFee} for wires greater than $%{minFxwRange}.\n\nThere will be no additional fee charged for wires under $%{defaultFee}.\n\nCurrency conversions for KOL FS are provided by an affiliate, KOL AG or KOL Securities LLC at competitive rates. Built into those rates is a mark-up of 125 basis points (1.25%). DODIR may derive an economic benefit which may affect the exchange rate received. The currency conversion rate appears on the account statement.',
  'transaction.details.delivery.nonus.three':
    'A fee will be deducted from your wire. Please see below for the fee structure.\nThe US Dollar wire fee is $%{middleUsdFee} for wires from $%{minUsdRange} to $%{middleUsdRange}.\nThe US Dollar wire fee is $%{maxUsdFee} for wires greater than $%{middleUsdRange}. \nThe Non-US Dollar wire fee is $%{middleFxwFee} for wires from $%{minFxwRange} to $%{middleFxwRange}. \nThe Non-US Dollar wire fee is $%{maxFxwFee} for wires greater than $%{middleFxwRange}.\n\nThere will be no additional fee charged for wires under $%{defaultFee} \n\nCurrency conversions for KOL FS are provided by an affiliate, KOL AG or KOL Securities LLC at competitive rates.\nBuilt into those rates is a mark-up of 125 basis points (1.25%).  DODIR may derive an economic benefit which may affect the exchange rate received. The currency conversion rate appears on the account statement.',
  'transaction.details.delivery.sendme.check':
    'A fee in the amount of $%{0} for international deliveries or $%{1} for domestic deliveries will be deducted from the Cash amount requested. Express deliveries cannot be sent to P.O. Box addresses.',
  'transaction.details.delivery.nonus.ach':
    "If you choose to receive your funds via a Wire or ACH Transfer a completed form is required no later than one (1) business day after the trade. Changes can be made to the form up until one (1) business day following the trade. For more information, see the FAQ's (Frequently Asked Question) under Help > Library.",
}));
