/** Agreement and attestation in general words. Screens show those of the company. */
export const agreementTexts = {
  // Order-entry agreement
  'orderentryagreements.transtitle': 'Shares Order Entry Agreement',
  'orderentryagreements.exercisetitle': 'Options Order Entry Agreement',
  'orderentryagreements.exercise_sar_title': 'Stock Appreciation Rights Order Entry Agreement',
  'orderentryagreements.standardprint':
    'Please print this important information. A copy of this agreement is also available in the Resources of this web site.',
  'orderentryagreements.standard1':
    'This is a reminder that it is illegal and against %{0}&#39;s policies for any %{0} employee to place a trade in %{0}&#39;s stock if they are in possession of material non-public information.',
  'orderentryagreements.standard2':
    'After you have placed an order, you will receive an order reference number. If you do not receive an order reference number, your order was not correctly received by %{0} In that case you must enter your order again or speak to a %{1} representative.',
  'orderentryagreements.standard3':
    'Neither %{0} nor any of its employees gives tax advice. If you are a U.S. tax-paying participant, the American Jobs Creation Act subjects your supplemental wage payments (such as bonuses, exercises of non-qualified options and restricted stock) above $1,000,000 in a calendar year to withholding at the highest marginal tax rate, which is currently %{1}%. Please consult your tax advisor about your personal situation.',
  'orderentryagreements.ESOP1':
    'Exercising %{0} stock options has tax effects that depend on the type of option and on the exercise method. For U.S. taxpayers, taxes on non-qualified options are due at exercise, whether or not the shares are sold, and are withheld from the proceeds of a same-day sale. For non-U.S. taxpayers, the treatment varies with company requirements and local law.',
  'orderentryagreements.RSA1':
    'Sales of %{0} shares acquired as a result of the vesting of Restricted Awards/Units are subject to capital gains tax.\u00a0 {1} will not withhold taxes at the time of sale.\u00a0 A Form 1099 will be provided in January of the following year for your tax records.',
  'orderentryagreements.ESPP1':
    'Selling %{0} stock is a taxable event. Shares that you keep after a plan transaction may be taxed as capital gain, as ordinary income or as both, depending on their source and on how long you hold them. No taxes will be withheld at the time of sale. A Form 1099 will be provided in January of the following year for your tax records. For non-U.S. persons, the treatment varies with company requirements and local law.',
  'orderentryagreements.SAR1':
    'Exercising %{0} stock appreciation rights has tax effects. For U.S. taxpayers, taxes are due at exercise, whether or not the shares are sold, and are withheld from the proceeds if the shares are sold. For non-U.S. taxpayers, the treatment varies with company requirements and local law.',
  'orderentryagreements.shares.list': 'standard1,standard2,ESPP1',
  'orderentryagreements.options.list': 'standard1,standard2,standard3,ESOP1',
  'orderentryagreements.sars.list': 'standard1,standard2,standard3,SAR1',
  'orderentryagreements.UK':
    'If you exercise an option that was granted under a UK approved stock option plan within three years of its grant, the gain is subject to UK income tax and social security charges, unless an exemption applies.<BR>Your employer will notify you of any such charges within 3 days of the exercise.',
  'orderentryagreements.CUSTOM':
    'KOL AG and its affiliates do not give tax advice. Any discussion of U.S. tax matters in these materials is not intended or written to be used, and cannot be used, by any taxpayer to avoid U.S. tax penalties. Please consult your own tax advisor about your personal situation.',
  'orderentryagreements.kol.finance.service': 'KOL Financial Services Inc.',
  'orderentryagreements.kol': 'KOL',

  // Stock-swap attestation
  'attest.list': 'para1,paraISO,para2,para3,para4',
  'attest.para1':
    'I elect to pay the option price of this exercise under the Corvane Laboratories stock option plan by delivering shares of Corvane Laboratories common stock that I have previously acquired, and I accept responsibility for any tax liability that results from this exercise.',
  'attest.paraISO':
    'Note: Shares that were acquired by exercising incentive stock options should have been held for at least one year after their exercise before they are used for a swap, to avoid a disqualifying disposition. Neither KOL Financial Services Inc. nor its Financial Advisors give legal or tax advice. Please consult your legal and tax advisors.',
  'attest.para2':
    'I attest that I own at least <b> %{3}</b> shares of Corvane Laboratories common stock, that I have held these shares for at least six months, and that I have not used them in another swap within the last six months. Where these shares were restricted, I have held them for at least six months after the restriction lapsed.',
  'attest.para3':
    'I further attest that:<br>&nbsp;&nbsp;&nbsp;(i) I have held shares from incentive stock options for more than one year (six months if they are Puerto Rico qualified);<br>&nbsp;&nbsp;&nbsp;(ii) these shares are not held in a benefit or tax deferral plan;<br>&nbsp;&nbsp;&nbsp;(iii) these shares are free of liens and of restrictions on their transfer.',
  'attest.para4':
    'By exercising these options, I agree to the terms of the plan and to the rules for stock swaps, and I acknowledge that a false statement violates the Corvane Laboratories "Code of Business Conduct".',
  'attest.para5':
    'I attest that I have at least <B>%{3}</B> shares for a minimum of six months or have purchased these shares in the open market. By exercising these options, I agree to the terms of Plan and acknowledge that I can currently exercise them.',
} as const;
