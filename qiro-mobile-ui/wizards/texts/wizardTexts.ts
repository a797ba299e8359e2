/** The grant agreement wizard, and the sections that the election wizards share. */
export const wizardTexts = {
  'wizard.status.sending': 'Your request is being sent',

  'wizard.ogc.header.title.grant.communications': 'Grant Communications',
  'wizard.ogc.agreement.title.sign.and.accept': 'Sign & Accept',
  'wizard.ogc.label.button.confirm': 'Yes, confirm',
  'wizard.ogc.label.button.back.to.agreement': 'No, back to agreement',
  'wizard.ogc.label.button.done': 'Done',
  /** For plans that word no question of their own. */
  'newogc.acceptconfirmverbiage': 'Do you want to accept this grant?',
  'newogc.declineconfirmverbiage': 'Do you want to decline this grant?',
  'wizard.ogc.success.form.title.grant.communication.accepted': 'Grant Communication accepted',
  'wizard.ogc.success.form.title.grant.communication.declined': 'Grant Communication declined',
  'wizard.ogc.details.field.award.unit.number': 'Award/Unit Number',
  'wizard.ogc.details.field.award.unit.date': 'Award/Unit Date',

  'wizard.section.carry.forward.checkbox.label': 'Carry Forward',
  'wizard.section.carry.forward.summary.label': 'Carry Forward your Election',
  'wizard.section.carry.forward.description':
    'Check this box to maintain your contribution election for all future offering periods. You may change it in any open period in the Alerts and Elections section of the website.',
  'wizard.section.model.title': 'Model',
  'wizard.section.model.description':
    'Model will show maximum shares purchasable, and the fair market value your company used to determine your allowable contribution amounts.',
  'wizard.section.model.button.view.mode.label': 'View Model',
  'wizard.section.contact.info.paragraph1':
    'If you have any other question or comments, you may contact us at <1>{{phoneUS}}</1> or, if outside the U.S. at <1>{{phoneOutsideUS}}</1>.',
  'wizard.section.contact.info.paragraph2': 'You may also e-mail us at <1>{{emailAddress}}</1>',

  'wizard.section.landing.description.part1': 'There are ',
  'wizard.section.landing.description.part2': ' steps to this process that are described below:',
  'wizard.section.landing.step.part1': 'Step ',
  'wizard.section.landing.step.part2': ': ',
  'wizard.section.landing.distribution.title': 'Distribution Election',
  'wizard.section.landing.distribution.description':
    'Choose to either retain shares or sell them. Depending on your selection, you may be required to fill out additional forms.',
  'wizard.section.landing.distribution.confirmation.description':
    'Review all of the elections and forms, as applicable, that you have completed. Also confirm that the information is accurate and complete.',

  'wizard.section.landing.contribution.title': 'Contribution Election',
  'wizard.section.landing.contribution.description':
    'Here, you will make the appropriate choice of contribution for you.',
  'wizard.section.landing.contribution.confirmation.title': 'Confirmation',
  'wizard.section.landing.contribution.confirmation.description':
    'Review all of the elections and forms and confirm that the information is accurate and complete.',

  'wizard.section.landing.tax.step1.title': 'Tax Payment Method',
  'wizard.section.landing.tax.step1.desc':
    'Select the appropriate Settlement Payment method to apply to the grant(s).',
  'wizard.section.landing.tax.step3.title': 'Verification',
  'wizard.section.landing.tax.step3.desc':
    'Review your Tax Elections and forms, as applicable, that you have completed. Also confirm that the information is accurate and complete.',
  'wizard.section.landing.tax.details.title': 'Grant Details',

  'wizard.section.landing.tax.step2.rsa.title': 'Proceeds Method',
  'wizard.section.landing.tax.step2.rsa.desc':
    'Select the appropriate Proceeds Method to apply to the grant(s). Depending on your selection, you may be required to fill out additional forms on the website.',
  'wizard.section.landing.tax.step2.psa.title': 'Proceeds Method',
  'wizard.section.landing.tax.step2.psa.desc':
    'Select the appropriate Proceeds Method to apply to the grant(s). Depending on your selection, you may be required to fill out additional forms on the website.',

  'wizard.section.contribution.selection.info':
    'Select the appropriate choice of contribution and amount suitable for you.',
  'wizard.section.contribution.selection.enrol.at.max.input.label': 'Enrol at max',
  'wizard.section.contribution.selection.amount.per.paycheck.input.label': 'Enter amount per paycheck (USD)',
  'wizard.section.contribution.selection.amount.per.paycheck.min.max':
    'Min {{minAmountPerPayCheck}} USD - Max {{maxAmountPerPayCheck}} USD',

  'wizard.section.contribution.selection.percentage.per.paycheck.input.label':
    'Enter percentage per paycheck',
  'wizard.section.contribution.selection.percentage.per.paycheck.input.description':
    'The election you enter will establish the amount you want to contribute towards the purchase of shares for this offering period. Your company determines what is considered eligible compensation to which your contribution election will be applied.',
  'wizard.section.contribution.selection.percentage.per.paycheck.min.max': 'Min {{ min }}% - Max {{ max }}%',
  'wizard.section.contribution.selection.percentage.of.base.pay.input.label': 'Percentage of base pay',
  'wizard.section.contribution.selection.percentage.of.base.pay.input.description':
    'Enter the percentage to establish the amount you want to contribute towards the purchase of shares for this offering period.',

  'wizard.section.contribution.selection.discontinue.contribution.radio.label.stop.and.hold': 'Stop and Hold',
  'wizard.section.contribution.selection.discontinue.contribution.radio.label.stop.and.refund':
    'Stop and Refund',
  'wizard.section.contribution.selection.discontinue.contribution.radio.label.withdraw.and.refund':
    'Withdraw and Refund',
  'wizard.section.contribution.selection.discontinue.contribution.radio.description.stop.and.hold':
    'Stop Contributing and hold my accumulated contributions to purchase shares.',
  'wizard.section.contribution.selection.discontinue.contribution.radio.description.stop.and.refund':
    'Stop Contributing and refund my accumulated contributions to me. Do not purchase shares.',
  'wizard.section.contribution.selection.discontinue.contribution.radio.description.withdraw.and.refund':
    'Withdraw me from the plan and refund my accumulated contributions to me. Do not purchase shares.',

  'wizard.section.send.confirmation.toggle.label.send.confirmation': 'Send a Confirmation',
  'wizard.section.send.confirmation.input.placeholder.email.address': 'Email Address',
  'wizard.section.send.confirmation.input.error.message.invalid.email.address': 'Invalid email address',
  'wizard.section.send.confirmation.checkbox.label.send.html': 'Send as HTML text',
  'wizard.section.send.confirmation.checkbox.description.confirmation':
    'By default, the confirmation will be sent as plain text',

  'wizard.section.additional.tax.withhold.title': 'Additional Tax Withholding (Optional)',
  'wizard.section.additional.tax.withhold.desc':
    "If you'd like to increase your federal and / or state withholding rates, please enter in the desired amount based on the minimum and maximum rates shown.",
  'wizard.section.additional.tax.withhold.label.percent.min.max': 'Min {{minValue}}% - Max {{maxValue}}%',

  'wizard.section.additional.tax.withhold.field.label.federal': 'Federal',
  'wizard.section.additional.tax.withhold.field.label.state': 'State',
  'wizard.section.additional.tax.withhold.field.error.federal':
    'The rate you have entered for increased withholding is not within allowable range. Verify the minimum/maximum allowed by your company and enter the increased rate again.',
  'wizard.section.additional.tax.withhold.field.error.state':
    'The rate you have entered for increased withholding is not within allowable range. Verify the minimum/maximum allowed by your company and enter the increased rate again.',
} as const;
