/** What the forms for transfers of money and shares say. */
export const transferTexts = {
  'ach.header.title': 'ACH Transfer to a U.S. Financial Institution',
  'domestic.header.title': 'US financial institution wire transfer form(Fed. funds wire fee)',
  'international.header.title': 'Non US Financial Institution Wire Transfer Form',
  'electronicShare.header.title': 'Electronic Share Transfer Request Form (U.S. and Non-U.S.)',

  'userDetails.title.fullName': 'Name',
  'userDetails.title.mailingAddress': 'Mailing Address',
  'userDetails.title.employeeID': 'Employee ID',
  'userDetails.title.KOLFinancialSvcsAcct': 'KOL Financial Services Account Number',

  'section.title.1': 'Section 1',
  'section.title.2': 'Section 2',
  'section.title.3': 'Section 3',
  'section.title.4': 'Section 4',
  'section.subtitle.participantInfo': 'Participant Information',
  'section.subtitle.financialInstitutionInfo': 'Financial Institution Information',
  'section.subtitle.yourBankAccountInfo': 'Bank Account Information',
  'section.subtitle.creditInstructions': 'For Further Credit Instructions (If applicable)',
  'section.subtitle.bankAndCheckingAccountInfo': 'Bank and Checking Account Information',
  'section.subtitle.nonUsFinInstWireInstructions': 'Non U.S. Financial Institution Wire Instructions',
  'section.subtitle.finalDestinationInfo': 'Final Destination Information',

  'field.contact.homePhone': 'Home Phone',
  'field.contact.phone': 'Phone Number',
  'field.contact.email': 'Email Address',
  'field.contact.workPhone': 'Work Phone',
  'field.contact.fax': 'Fax (optional)',
  'field.bankName': 'Name of the Bank',
  'field.country': 'Country',
  'field.line1': "Bank's Address Line 1 (optional)",
  'field.line2': "Bank's Address Line 2 (optional)",
  'field.line3': "Bank's Address Line 3 (optional)",
  'field.bankRoutingNumber_ACH': 'Bank Routing Number',
  'field.bankRoutingNumber': "Bank's ABA Number(For U.S. banks only)",
  'field.bankPhone': "Bank's Phone Number",
  'field.accountNumber': 'Account Number',
  'field.beneficiaryName': 'Name as it Appears on the Account',
  'field.accountNumberibanNumber': 'Account / IBAN Number',
  'field.financialInstitutionName': 'Name of Financial Institution',
  'field.dtcNumber': 'DTC Number',
  'field.countryName': 'Country',
  'field.checkNumber': 'Check Number (optional)',
  'field.institutionName': 'Financial Institution (optional)',
  'field.accountType': 'Account Type',
  'field.accountType.checking': 'Checking',
  'field.accountType.savings': 'Saving',
  'field.name_of_fin_adv': 'Name of Financial Advisor',
  'field.financialInstitutionPhone': 'Phone Number of Financial Institution',
  'field.intermediaryClearingFirmName': 'Intermediary Clearing Firm',
  'field.clearingFirmNameForFinInst': "Financial Institution's Name",
  'field.yourFinInstitutionsAccountNumber': "Financial Institution's Account Number",
  'field.fd_name_of_fin_inst': 'Name of the Financial Institution',
  'field.fd_country': 'Select a Country',
  'field.yourName': 'Name as it appears on your Account',
  'field.fin_advisor_email': 'Email Address of your Financial Advisor',
  'field.fin_advisor_phone': 'Financial Advisor Phone Number',
  'field.fin_advisor_fax': 'Financial Advisor Fax Number (optional)',
  'field.destination_country': 'Destination Country of Receiving Bank',
  'field.currency': 'Currency',
  'field.swiftCode': "Bank's SWIFT Code",
  'field.bankCode': 'Bank Code (optional)',
  'enter.four.digits.dtc': 'Enter 4 Digit DTC Number',

  'header.note.fees': 'Please note: There may be a fee associated with your bank wire request.',
  'header.instructions.domestic':
    "Please verify your wire instructions with your bank before you submit this form. Sections 1 and 2 are required; please complete Section 3 only if it applies to you. Transfers to third parties from ZEK stock benefit plan accounts are not permitted: your name must be part of the receiving account's title. If the account is held jointly, please enter every name as it appears there.",
  'header.instructions.international':
    "Please verify your wire instructions with your bank before you submit this form. Sections 1 to 3 are required; please complete Section 4 only if it applies to you. Transfers to third parties from ZEK stock benefit plan accounts are not permitted: your name must be part of the receiving account's title. If the account is held jointly, please enter every name as it appears there.",
  'header.how.to.fill.form.ach': '<0>Click here</0> to learn how to fill the ACH form',
  'header.how.to.fill.form.domestic':
    '<0>Click here</0> to learn how to fill out the U.S. Financial Institution Wire Transfer Form.',
  'header.how.to.fill.form.international':
    '<0>Click here</0> to learn how to fill out the Non U.S. Financial Institution Wire Transfer Form.',
  'header.how.to.fill.form.electronicShare':
    '<0>Click here</0> to learn how to fill the Electronic Share Transfer Form',

  'footer.text': 'Please <0>Contact KOL Service Center</0> if you have any questions.',
  'footer.checkbox.authorize.ach': 'I hereby authorize the transfer of proceeds ACH',
  'footer.checkbox.authorize.domestic': 'I hereby authorize the transfer of proceeds by wire',
  'footer.checkbox.authorize.international': 'I hereby authorize the transfer of proceeds by wire',
  'footer.checkbox.authorize.electronicShare': 'I hereby authorize the transfer of proceeds Share Transfer',
  'footer.checkbox.saveAsStandingInstr': 'Save as Standing Instructions (optional)',

  'ach.aba.number.small.message': '9 digit ABA #',
  'ach.info.nonUsFinancialInstWireInstruction.note':
    'Enter your checking account information as shown on your check.',
  'ach.check.reference': 'Check reference',
  'ach.important.notice': 'Important Notice',
  'ach.important.notice.paragraph': 'I ACKNOWLEDGE AND AGREE THAT:',
  'ach.important.notice.0':
    'My request will be processed as soon as administratively feasible after KOL Financial Services Inc. receives this form.',
  'ach.important.notice.1':
    'I authorize KOL Financial Services Inc. to initiate credit entries to the checking or savings account named on this form, and to correct any entry that was made in error.',
  'ach.important.notice.2':
    'KOL Financial Services Inc. may transfer funds between my account and an outside account that I have authorized, or an internal account that I have designated. When the funds become available depends on the processing times of the institutions involved.',
  'ach.important.notice.3':
    'This service is available only with banks that are members of the Automated Clearing House (ACH) network.',
  'ach.important.notice.4':
    'It is my responsibility to provide an accurate name, routing number and account number. The receiving institution is not required to verify them, and I hold KOL Financial Services Inc. harmless for any loss that results from inaccurate information.',
  'ach.important.notice.5':
    'This authorization remains in effect until I terminate it in writing. KOL Financial Services Inc. may end these services at any time without notice.',
  'ach.important.notice.6':
    'These acknowledgements supplement, and do not replace, my other agreements with KOL Financial Services Inc.',

  'domestic.info.note':
    'Note: KOL Financial Services Inc. will maintain this wire instruction for use when request future wires.',
  'domestic.info.creditInformation':
    'If your wire instructions contain Further Credit Information, please type over the Name as it Appears on the Account in section 2 with the name of the final destination Financial Institution.',
  'domestic.info.detailsFinancialInstitution':
    'Please fill in the details corresponding to your Financial Institution, to proceed forward',

  'intl.info.note':
    'Note: KOL Financial Services Inc. will maintain these wire instructions for use when you request future wires.',
  'intl.info.nonUsFinancialInstWireInstruction.note':
    'Note: Currency conversions are foreign-exchange spot transactions and include a sales charge. They are provided by a KOL affiliate under an agreement from which KOL Financial Services Inc. benefits. The exchange rate will appear on your account statement.',

  'electronic.radio.finalDestination':
    'Is the final destination of this transfer request outside of the U.S.A?',
  'electronic.info.request.domestic':
    'It takes approximately eight business days from trade date to process your Electronic Transfer Request.',
  'electronic.info.request.international':
    'It takes approximately fifteen business days from trade date to process your Electronic Transfer Request.',
  'electronic.info.infoIntermediaryClearingFirm': 'As it appears at Intermediary Clearing Firm',
  'electronic.info.applicableNotice': '(Only applicable when transfer is outside of the U.S.)',
  'electronic.info.international.intermediaryClearingFirm': '(Intermediary Clearing Firm)',
  'electronic.info.thirdPartyTransfer':
    "KOL Financial Services Inc. may not process transfers to third parties for limited-purpose accounts. Please enter another account holder's name here only if the receiving account is held jointly with you. The name on your KOL account will be sent along with the name you enter.",
} as const;
