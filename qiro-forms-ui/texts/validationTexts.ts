/** What is wrong with a field, by the keys that the rules and the services name. */
export const validation = {
  'max.chars.70': '70 characters Maximum',
  'max.chars.50': '50 characters Maximum',
  /** Where the services object without saying what is wrong. */
  'validation.error': 'Validation Error',
  'validation.common.length_between_1_and_9': 'Maximum characters count for this field is 9.',
  'validation.common.length_between_1_and_30': 'Maximum characters count for this field is 30.',
  'validation.common.length_between_1_and_255': 'Maximum characters count for this field is 255.',
  'validation.common.mandatory': 'Field cannot be empty',
  'validation.common.is_mandatory': 'This field is mandatory',
  'validation.only_alpha_numeric_with_some_special':
    'The only acceptable characters in this field are: [a-z], [A-Z], [0-9], space, and these special characters @ / + - ` . ,',

  'validation.beneficiary_name.mandatory': 'Please enter your name as it appears on the account.',
  'validation.beneficiary_name.invalid':
    'The name on the account is not valid. Please check it with your bank.',
  'validation.your_name_mandatory': 'Please enter your name as it appears on the account.',
  'validation.further_credit_instruction.mandatory':
    "If this wire is being further credited to one or more financial institutions, you must supply the following information for each institution: your name, the institution's name, and your account number at that institution.",

  'validation.home_phone.invalid': 'Please enter a valid phone number.',
  'validation.home_phone.mandatory': 'Please enter a valid phone number.',
  'validation.work_phone.invalid': 'Please enter a valid phone number.',
  'validation.work_phone.mandatory': 'Please enter a valid phone number.',
  'validation.phone.invalid': 'Please enter a valid phone number.',
  'validation.phone.only_numeric': 'Only numeric characters are allowed in the Phone Number field.',
  'validation.email_or_phone.mandatory': 'A phone number or email address must be provided.',
  'validation.email.invalid': 'Please enter a valid email address.',
  'validation.email.local_part_more_than_64':
    'Local part of email address cannot be longer than 64 characters.',
  'validation.fax.invalid': 'Please enter a valid fax number.',
  'validation.fax.only_numeric': 'Only numeric characters are allowed in the Fax field.',

  'validation.bank_phone.invalid': "Please enter your bank's valid phone number.",
  'validation.bank_phone.mandatory': "Please enter your bank's valid phone number.",
  'validation.bank_name.mandatory': 'Please enter the name of your bank.',
  'validation.bank_country.mandatory': "Please enter your bank's country.",
  'validation.bank_routing_number.mandatory': 'A Bank Routing Number (9 digit ABA number) must be provided.',
  'validation.bank_routing_number.invalid':
    'The ABA number you entered is not valid, please check with your bank.',
  'validation.account_number.mandatory': 'Your Account Number must be provided.',
  'validation.account_number.please_enter': 'Please enter your account number.',
  'validation.account_number.invalid': 'IBAN number should have only: [a-z], [A-Z], [0-9].',
  'validation.account_number.only_alpha_numeric':
    'Only alpha-numeric characters are allowed in the Account Number field.',
  'validation.account_number.section3_and_4_must_be_different':
    'Please be advised your account number in Section 3 and Section 4 must be different. If this is your final destination account number, please complete Section 3 only. If you require further credit to instructions, please also complete Section 4 with your final destination account information.',
  'validation.iban.mandatory': 'Please enter your IBAN number.',
  'validation.check_number.invalid': 'Please enter a valid check number.',
  'validation.check_number.only_numeric': 'Only numeric characters are allowed in the Check Number field.',
  'validation.account_type.mandatory': 'An account type must be selected.',
  'validation.section_3.mandatory': 'Please complete Section 3.',

  'validation.country_id.mandatory': 'Please select a country to transfer money to.',
  'validation.country_name.mandatory': 'Please enter a country.',
  'validation.country_name.invalid': 'Please enter a valid country.',
  'validation.country_name_domestic.mandatory': 'Please enter a country.',
  'validation.fd_country_id.mandatory': 'Please select a country.',
  'validation.currency.mandatory': 'Please select a currency to transfer.',
  'validation.swift_code.mandatory': "Please enter your bank's SWIFT Code.",
  'validation.swift_code.invalid': 'The SWIFT Code you entered is not valid. Please check it with your bank.',
  'validation.swift_code.only_alpha_numeric': 'SWIFT Code should have only: [a-z], [A-Z], [0-9].',
  'validation.swift_code.does_not_match_country':
    'The SWIFT Code does not belong to the destination country you selected.',
  'validation.bank_code.mandatory_code_and_length':
    'Please enter a {{ length }} Digit {{ code }} in the Bank Code field.',
  'validation.bank_code.mandatory_code': 'Please enter a {{ code }} in the Bank Code field.',
  'validation.bank_code.invalid': 'The Bank Code you entered is not valid. Please check it with your bank.',
  'validation.bank_code.max_14': 'Bank Code field must be at most 14 characters',
  'validation.iban_number.length_and_first_two_characters':
    'IBAN Number for {{ countryName }} (Section 2) has to be {{ length }} characters in length and start with {{ code }}.',

  'validation.clearing_firm_name.mandatory': 'Please enter the Name of the Intermediary Clearing Firm.',
  'validation.claring_firm_financial_institution_name.mandatory':
    'Please enter the name of your Financial Institution.',
  'validation.financial_institution_name.mandatory': 'Please enter the name of your Financial Institution.',
  'validation.domestic_financial_institution_name.mandatory':
    'Please enter the name of your Financial Institution.',
  'validation.your_fin_inst_account_number.mandatory':
    'Please enter your Financial Institution Account Number as it appears on the Intermediary Clearing Firm.',
  'validation.fd_account_number.mandatory': 'Please enter your Account Number.',
  'validation.dtc_number.mandatory': 'Please enter a valid DTC Number.',
  'validation.dtc_number.invalid_numeric': 'Please enter a valid DTC Number.',
  'validation.dtc_number.invalid': 'The DTC number entered is not valid. The correct format is XXXX.',
  'validation.financial_institution_phone.mandatory':
    'Please enter the phone number of your Financial Institution.',
  'validation.financial_institution_phone.invalid':
    'Please enter a valid phone number of your Financial Institution.',
  'validation.financialInstitutionPhone.mandatory':
    'Please enter the phone number of your Financial Institution.',
  'validation.financialInstitutionPhone.invalid':
    'Please enter a valid phone number of your Financial Institution.',
  'validation.financial_advisor_name.mandatory': 'Please enter the name of your Financial Advisor.',
  'validation.financial_advisor_email.mandatory':
    'Please enter a valid email address of your Financial Advisor.',
  'validation.financial_advisor_email.invalid':
    'Please enter a valid email address of your Financial Advisor.',
  'validation.financial_advisor_phone.mandatory': 'Please enter the phone number of your Financial Advisor.',
  'validation.financial_advisor_phone.invalid':
    'Please enter a valid phone number of your Financial Advisor.',
  'validation.financial_advisor_fax.invalid': 'Please enter a valid fax number of your Financial Advisor.',
  'validation.final_destination.mandatory': 'Please select the destination of your transfer request',
  'validation.footer.checkbox.authorize': 'Please authorize the transfer of proceeds',

  'validation.permanent.address.invalid':
    'Your Permanent Residence address cannot be a Post Office Box, In Care Of address or any similar type of private mail box, mailslot etc.',
  'validation.mail.address.invalid': 'Please enter a valid mailing address.',
  'validation.domestic_address.invalid': 'Please enter a valid address in the United States.',
  'validation.international_address.invalid': 'Please enter a valid address outside of the United States.',
  'validation.checkboxAddressNotInPOBox.mandatory': 'You need to confirm your Address to continue.',
  'validation.zip.must_contain_5_or_9_chars':
    'The Zip/Postal Code field must contain five or nine numbers for USA',
  'validation.birthdate.mandatory': 'Please enter your date of birth.',
  'validation.birthdate.invalid': 'This field is not valid.',
  'validation.birthdate.invalid_max_date': 'Entered date is after maximal date.',
  'validation.ssn.invalid': 'SSN is not valid',
  'validation.itin.invalid': 'ITIN is not valid',
  'validation.tin.invalid': 'The taxpayer identification number is not valid.',
  'validation.tin_ssn.mandatory': 'Please enter your SSN or ITIN.',
  'validation.country_us.same_as_country_of_permament_residence':
    'If you are a U.S. citizen or U.S. permanent resident, please submit a Form W-9. A Form W-8 with a U.S. permanent residence address must come with a letter of explanation and proof of foreign residency. Please contact a KOL Financial Services Representative if you have any questions. KOL Financial Services Inc. does not provide tax advice.',
  'validation.country_us.same_as_country_of_citizenship':
    'A U.S. citizen may not submit a Form W-8 and must submit a Form W-9 instead. Please contact a KOL Financial Services Representative if you have any questions. KOL Financial Services Inc. does not provide tax advice.',
  'validation.taxTreatyCountry.does_not_match_user_country':
    'The treaty country does not match the country of the mailing address that your employer provided, or that of the mailing or permanent residence address on this form. To claim treaty benefits, a letter of explanation or proof of residency in the treaty country is required. Please contact a KOL Financial Services Representative.',
} as const;
