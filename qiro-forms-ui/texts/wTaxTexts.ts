/**
 * What the wizard for the tax forms W-8BEN and W-9 says, in the order in which a participant reads it. In marked
 * stretches ("<0>…</0>") the screens set a link or emphasis.
 */
export const wTaxTexts = {
  // The steps and their buttons.
  'w.tax.common.step.name.1': 'Permanent & mailing address',
  'w.tax.common.step.name.2': 'Substitute Form',
  'w.tax.common.step.name.3': 'Verify Information',
  'w.tax.common.step.name.4': 'Tax Certification',
  'w.tax.common.step.name.5': 'Agreements and Disclosures',
  'w.tax.common.step.name.6': 'Statement of Unchanged',
  'w.tax.button.continue': 'Continue',
  'w.tax.button.verify_and_continue': 'Verify and Continue',
  'w.tax.button.submit': 'Submit',
  'w.tax.common.step.heading.personal_information': 'Personal information',
  'w.tax.common.step.heading.tax_form_selection': 'Substitute Form',
  'w.tax.common.step.heading.w9': 'Verify Information',
  'w.tax.common.step.heading.legal_information': 'Legal Information',
  'w.tax.common.step.heading.w8.claim_tax_treaty': 'Claim of Tax Treaty Benefits',
  'w.tax.common.step.heading.W9_TAX_CERTIFICATION_INSTRUCTIONS': 'Certification instructions',
  'w.tax.common.step.heading.W8_STATEMENT_OF_UNCHANGED': 'W-8BEN Statement of Unchanged Status (Optional)',
  'w.tax.common.modal.title.confirmation': 'Confirmation',
  'w.tax.common.modal.title.information': 'Information',

  // The participant and both addresses.
  'w9.step.personal_information.description':
    'The information below is needed for your online tax document and is used only there. To change the mailing address that KOL Financial Services Inc. has on file, please contact your employer. Your permanent residence address is your address in the country of which you claim to be a resident for income tax purposes.',
  'w.tax.common.fullName': 'Full Name',
  'w.tax.common.dob.label': 'Date of birth',
  'w9.section.subtitle.address': 'Permanent resident address',
  'w9.section.subtitle.mailingAddress': 'Mailing address',
  'w.tax.common.address.checkbox.same_as_resident_address.label': 'Same as permanent resident address',
  'common.info.required_field': '* Required information',
  'w9.field.line1': 'Address Line 1',
  'w9.field.line2': 'Address Line 2',
  'w9.field.line3': 'Address Line 3',
  'field.city': 'City',
  'field.state': 'State/Province',
  'field.zip': 'Zip/Postal Code',
  'w.tax.common.address.checkbox.confirm.label':
    'Please confirm your Address is not a P.O.Box or in-care-of address',
  'w.tax.modal.puerto_rico_not_country.title': 'Information',
  'w.tax.modal.puerto_rico_not_country.body':
    'If you are a US Tax payer the country should be United States with Puerto Rico as State.\n\nFields have been updated.',

  // The tax status, which decides on the form.
  'w.tax.form.tax_form_selection.description':
    'Please select your status below to determine the appropriate tax form. If none of the below selections apply to you, please contact your tax advisor for guidance.',
  'w.tax.common.step.heading.participant_information': 'Participant information',
  'w.tax.form.selection.US': 'I am a U.S. Citizen',
  'w.tax.form.selection.USALIEN': 'I am a U.S. Resident Alien',
  'w.tax.form.us_resident_alien.description':
    'If you work or live in the U.S. for a certain period of time and are not a U. S. Citizen, you may select U.S. Resident Alien.',
  'w.tax.form.selection.NONALIEN': 'I am a Non-Resident Alien',
  'w.tax.form.nonalien.question.1': 'Were you born in U.S.?',
  'w.tax.form.nonalien.question.2': 'Have you renounced your U.S. Citizenship?',
  'w.tax.form.nonalien.question.3': 'Are you subject to U.S. Personal Income Tax?',
  'w.tax.form.country_of_citizenship.description':
    'If you are a dual citizen of the United States and a foreign country, please select the United States as your country of citizenship.',
  'w9.field.countryOfCitizenship': 'Country of citizenship',
  'w.tax.form.confirm_country_usa': 'Please confirm your country of citizenship is USA.',
  'w.tax.form.presence_of_country_us_in_the_past':
    'Because the United States is, or was, the country of your mailing or permanent residence address, you may not complete a substitute Form W-8BEN online. A valid tax form is required to log into KOL Brenvik. After consulting your tax advisor, please print, complete and mail the two forms to the address at the bottom of the form.',
  'w.tax.form.title.beneficialOwnerType': 'Type of beneficial owner',
  'w.tax.beneficial_owner.type.individual': 'Individual',
  'w.tax.form.text.beneficialOwnerType':
    'Entity accounts are not permitted for stock benefit plans, please contact your KOL Financial Advisor if you are interested in establishing a full service entity account.',

  // What each status means.
  'w.tax.form.taxable_status.title.us_citizen': 'U.S Citizen',
  'w.tax.form.us_resident.text.1': 'Generally, a U.S. citizen includes',
  'w.tax.form.us_resident.list.1': 'a person born in the United States',
  'w.tax.form.us_resident.list.2': 'a person born abroad to at least one parent who is a U.S. citizen',
  'w.tax.form.us_resident.list.3': 'a person who was naturalized as a U.S. citizen',
  'w.tax.form.us_resident.list.4': 'a person born in a U.S. possession',
  'w.tax.form.us_resident.text.2':
    'A U.S. citizen remains one until he or she formally renounces U.S. citizenship. A person who renounced it before June 17, 2008 may be subject to U.S. tax for ten years after doing so.',
  'w.tax.form.us_resident.text.3':
    'Please be advised KOL Financial Services Inc. does not provide tax advice.',
  'w.tax.form.taxable_status.title.us_resident_alien': 'U.S Resident Alien',
  'w.tax.form.us_resident_alien.text.1':
    'You are a U.S. resident alien if you are not a U.S. citizen and meet either the green card test or the substantial presence test for the calendar year.',
  'w.tax.form.us_resident_alien.text.2':
    '<0>Green card test:</0> You are a lawful permanent resident of the United States at any time during the calendar year.',
  'w.tax.form.us_resident_alien.text.3':
    '<0>Substantial presence test:</0> You are physically present in the United States on at least:\n• 31 days during the current year, and\n• 183 days during the three years that end with the current one, counting all the days of the current year, one third of the days of the first year before it, and one sixth of the days of the second year before it.',
  'w.tax.form.us_resident_alien.text.4':
    'Some days of presence do not count for the substantial presence test. They are the following.',
  'w.tax.form.us_resident_alien.text.5':
    'Days on which you are in the United States temporarily as a student, teacher or trainee and comply with the requirements of your visa.',
  'w.tax.form.us_resident_alien.text.6':
    'Days on which you are unable to leave the United States because of a medical condition that arose while you were there.',
  'w.tax.form.us_resident_alien.text.7':
    'Days on which you are in the United States as a diplomat or an employee of a foreign government or an international organization.',
  'w.tax.form.us_resident_alien.text.8':
    'Days on which you commute to work in the United States from a residence in Canada or Mexico, if you do so regularly.',
  'w.tax.form.us_resident_alien.text.9':
    'Days on which you are in the United States as a crew member of a foreign vessel.',
  'w.tax.form.us_resident_alien.text.10':
    '<0>Closer connection:</0> Even if you meet the substantial presence test, you can be treated as a non-resident alien if you are present in the United States for fewer than 183 days during the year, keep your tax home in a foreign country during the year, and have a closer connection to that country than to the United States.',
  'w.tax.form.us_resident_alien.text.11':
    'You cannot claim a closer connection to a foreign country if you have applied, or taken other steps, to become a lawful permanent resident of the United States.',
  'w.tax.form.us_resident_alien.text.12':
    'A non-resident alien who is married to a U.S. citizen or resident alien may elect to be treated as a resident alien and file a joint income tax return.',
  'w.tax.form.us_resident_alien.text.13':
    'If you are a resident of both the United States and another country under the tax laws of each, an income tax treaty between them may decide where you are treated as a resident.',
  'w.tax.form.us_resident_alien.text.14':
    'Please be advised KOL Financial Services Inc. does not provide tax advice.',
  'w.tax.form.taxable_status.title.nonalien': 'Non-Resident Alien',
  'w.tax.form.nonalien.text.1':
    'A non-resident alien is a person who is neither a U.S. citizen nor a U.S. resident alien.',
  'w.tax.form.nonalien.text.2': 'U.S. trusts and U.S. estates are not non-resident aliens.',
  'w.tax.form.nonalien.text.3': 'Please be advised KOL Financial Services Inc. does not provide tax advice.',

  // Tax ids.
  'w.tax.form.taxpayer.radio.title.1': 'Do you have a U.S. Taxpayer ID?',
  'w.tax.form.taxpayer.radio.title.2':
    'Please provide your U.S. Social Security or Tax Payer Identification Number:',
  'w.field.socialSecurityNumber': 'Type here',
  'w.field.taxPayerNumber': 'Tax Payer Identification Number',
  'w8.field.taxpayerIdType.SSN': 'SSN',
  'w8.field.taxpayerIdType.ITIN': 'ITIN',
  'w.tax.form.foreign_taxpayer.radio.title.1': 'Do you have a Foreign Taxpayer ID?',
  'w8.field.w8ForeignCountry': 'Country of Issuance',
  'w8.field.w8ForeignTaxId': 'Foreign Tax ID',
  'w8.button.add_country': 'Add a country',
  'w8.foreign_taxpayer.info':
    'If you do not have a foreign tax identification number and the attestation below does not apply to you, please complete a paper Form W-8BEN, give your explanation in box 6, and mail the form to KOL Financial Services Inc. at its service address.',
  'w9.field.w8NotLegallyRequiredTaxpayerId':
    'By checking this button I attest that I am not legally required to obtain a taxpayer identification number (TIN) in my jurisdiction of tax.',

  // The answers once more, before they are signed and in a submitted form.
  'preview.account_type': 'Account type',
  'preview.brokerage': 'Brokerage (Stock Benefit Plan)',
  'w.tax.common.step.label.taxable_status': 'Tax status',
  'header.account_type.brokerage': 'Account type: Brokerage (Stock Benefit Plan)',
  'header.how.to.fill.form.W9': '<0>W-9 Instructions</0>',
  'header.how.to.fill.form.W8': '<0>W-8BEN Instructions</0>',
  'w9.field.participantName': 'Participant name',
  'w9.field.beneficialOwnerType': 'Beneficial owner type',
  'w9.field.birthDate': 'Date of birth',
  'w.tax.common.step.heading.address': 'Address',
  'w.tax.common.step.permament_address': 'Permanent Residence Address',
  'w.tax.common.step.mailing_address': 'Mailing address',
  'w.tax.common.step.heading.employment': 'Employment',
  'w9.field.accountNumber': 'Account number',
  'w9.field.participantId': 'Employee ID',
  'w8.field.taxpayerIdType': 'Taxpayer type',
  'w9.field.taxpayerId': 'Taxpayer ID',
  'w.tax.common.step.heading.foreign_rows': 'Foreign Taxpayer Information',
  'w.tax.common.step.foreign.country': 'Country of issuance',
  'w.tax.common.step.foreign.taxpayer_id': 'Foreign Tax ID',

  // What is signed on a W-9.
  'w9.title.substitute.w9.request': 'Substitute W-9 REQUEST FOR TAXPAYER IDENTIFICATION NUMBER',
  'w9.text.ssn.tin': 'U.S. Social Security Number / Taxpayer Indetification Number:',
  'w.field.header.tax_certification': 'Tax Certification',
  'w9.field.description.penalties_of_perjury_certify': 'Under penalties of perjury, I certify that:',
  'w9.field.taxpayerNumberCorrect':
    'The number shown on this form is my correct taxpayer identification number (or I am waiting for a number to be issued to me); and',
  'w9.field.exemptFromBackupWithholding':
    'I am not subject to backup withholding because: (a) I am exempt from backup withholding, or (b) I have not been notified by the Internal Revenue Service (IRS) that I am subject to backup withholding as a result of a failure to report all interest or dividends, or (c) the IRS has notified me that I am no longer subject to backup withholding; and',
  'w9.field.usTaxPayer':
    'I am a U.S. citizen or other U.S. person. For federal tax purposes, you are considered a U.S. person if you are an individual who is a U.S. citizen or a U.S. resident alien; and',
  'w9.field.exemptFromFatca':
    'The FATCA code(s) entered on this form (if any) indicating that I am exempt from FATCA reporting is correct.',
  'w9.field.allPerjuryCheckboxesInOne':
    'By checking this box, I, {{fullName}}, am signing electronically and making the declaration contained in this tax certification on {{date}}.',
  'w9.field.description.certification_instructions':
    'Do not agree to the second certification if you have been notified by the IRS that you are currently subject to backup withholding because you have failed to report all interest and dividends on your tax return. FATCA codes do not apply to an account that you hold with KOL Financial Services Inc. in the United States.',
  'w9.field.description.declaration_perjury':
    'You must make the declaration contained in the above penalty of perjury statement. The Declaration is made by signing Part III of this form.',
  'w9.field.description.internal_revenue_service':
    'The Internal Revenue Service dees not require your consent to any provision of this document other than the certification required to avoid backup withholding.',
  'w9.field.checkboxAgreeRequestTaxpayerId':
    'I have read and agree to this Request for Taxpayer Identification.',
  'w.tax.modal.fdic_not_enrolled.title': 'Deposit Sweep Election for Stock Benefit Plan Accounts',
  'w.tax.modal.fdic_not_enrolled.body':
    'By submitting this form you elect to have the available cash balances of your plan account swept into deposit accounts at KOL Bank USA and other participating banks through the KOL Bank Sweep Programs. The available sweep options may change. To opt out, please contact the KOL Service Center. Enrollment takes up to 2 business days after a Form W-9 is completed.',
  'w9.pdf.download.fdic_disclosure_statement': 'Download Disclosure Statement',

  // What is signed on a W-8BEN.
  'w8.field.text.review_documents':
    'Please review the following documents carefully before opening your account and save copies for future reference.',
  'w8.field.taxTreatyClaimed': 'Would you like to claim a tax treaty?',
  'w8.field.residentOfTaxTreatyCountry':
    'Are you resident in a country that has a tax treaty with the United States?',
  'w8.field.description.certification.description':
    'I certify that the beneficial owner is a resident of country selected in box below, within the meaning of the income tax treaty between the United States and that country.',
  'w8.field.residentIncomeTaxTreaty': 'Are you taxed as a resident of the selected treaty country?',
  'w8.field.description.taxed_resident':
    'Only countries that have an income tax treaty with the United States are listed. Please answer all three questions to determine whether you are eligible for treaty benefits.',
  'w8.field.description.penalties_of_perjury':
    'Under penalties of perjury, I declare that I have examined the information on this form and to the best of my knowledge and belief it is true, correct, and complete. I further certify under penalties of perjury that:',
  'w8.field.beneficialOwner':
    'I am the individual that is the beneficial owner (or am authorized to sign for the individual that is the beneficial owner) of all the income to which this form relates or am using this form to document myself for chapter 4 purposes;',
  'w8.field.notUsTaxpayer': 'The person named on this form is not a U.S. person;',
  'w8.field.formRelatedIncomeRestrictions':
    'The income to which this form relates is not effectively connected with the conduct of a trade or business in the United States, is effectively connected but is not subject to tax under an applicable income tax treaty, or is the partner’s share of a partnership’s effectively connected income;',
  'w8.field.treatyTaxedResident':
    'The person named on this form is a resident of the treaty country named on this form (if any) within the meaning of the income tax treaty between the United States and that country; and',
  'w8.field.brokerTransaction':
    'For broker transactions or barter exchanges, the beneficial owner is an exempt foreign person as defined in the instructions.',
  'w8.field.description.authorize_provide_agent':
    'Furthermore, I authorize this form to be provided to any withholding agent that has control, receipt, or custody of the income of which I am the beneficial owner or any withholding agent that can disburse or make payments of the income of which I am the beneficial owner. I agree that I will submit a new form within 30 days if any certification made on this form becomes incorrect.',
  'w8.field.description.certification_declaration':
    'You must make the declaration contained in the above penalty of perjury statement. The declaration is made by signing this form.',
  'w8.field.description.revenue_service':
    'The Internal Revenue Service does not require your consent to any provisions of this document other than the certifications required to establish your status as a non-U.S. individual and, if applicable, obtain a reduced rate of withholding.',
  'w8.field.authorizedForeignStatusCertificate':
    'By checking this box, I, {{fullName}}, am signing electronically and making the declaration contained in this tax certification on {{date}}.',
  'section.subtitle.w8_statement_of_unchanged_status': 'W-8BEN Statement of Unchanged Status (Optional)',
  'w8.field.description.irs_backup_withholding.1':
    'This section is not mandatory. Without this affidavit, however, IRS backup withholding or non-resident alien tax that was withheld cannot be refunded.',
  'w8.field.description.irs_backup_withholding.2':
    'The affidavit must be submitted within the same calendar year in which the tax was withheld, and only if your circumstances have not changed.',
  'w8.field.description.irs_backup_withholding.3':
    'Your previous online Form W-8BEN is not available as a PDF. You find it among your earlier enrollments in online forms.',
  'w8.field.beneficialOwnerName': 'Beneficial Owner Name',
  'w8.field.w8StatementOfUnchangedAgreementCheckbox':
    'By checking this box, I, <0>{{fullName}}</0>, am signing electronically and making the declaration contained in this statement on <0>{{date}}</0>. I confirm that the information on this form was accurate from the beginning of this year through the current date, and that it will be used to determine U.S. withholding for that period.',
} as const;
