import { bodyMember } from '../endpoint.ts';

interface FieldError {
  fieldName: string;
  message: string;
  attributes?: { labelParameter1: string | number; labelParameter2: string | number };
}

/** What the services check again, by the field's place in the form. */
const MANDATORY: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  'ach-transfer': {
    'checkInformation.bankRoutingNumber': 'validation.bank_routing_number.mandatory',
    'checkInformation.accountNumber': 'validation.account_number.mandatory',
    'checkInformation.accountType': 'validation.account_type.mandatory',
  },
  'wire-domestic': {
    'bankAccount.bankName': 'validation.bank_name.mandatory',
    'bankAccount.abaNumber': 'validation.bank_routing_number.mandatory',
    'bankAccount.accountNumber': 'validation.account_number.please_enter',
  },
  'wire-international': {
    'wireInstruction.countryId': 'validation.country_id.mandatory',
    'wireInstruction.swiftCode': 'validation.swift_code.mandatory',
    'bankAccount.accountNumber': 'validation.iban.mandatory',
  },
  'shares-domestic': { 'destination.dtcNumber': 'validation.dtc_number.mandatory' },
  'shares-international': {
    'clearingFirm.dtcNumber': 'validation.dtc_number.mandatory',
    'destination.countryId': 'validation.fd_country_id.mandatory',
  },
};

/** Length and first characters of the account numbers of some countries, by country id. */
const IBAN: Readonly<Record<string, [length: number, start: string]>> = { 75: [27, 'FR'], 82: [22, 'DE'] };

/** The objections of the services to a form; none where it can be saved. */
export function checkForm(name: string, form: unknown): FieldError[] {
  const errors: FieldError[] = Object.entries(MANDATORY[name] ?? {})
    .filter(([path]) => !valueAt(form, path))
    .map(([fieldName, message]) => ({ fieldName, message }));

  const routing = ['checkInformation.bankRoutingNumber', 'bankAccount.abaNumber'].find((path) =>
    valueAt(form, path),
  );
  if (routing && !hasCheckDigit(String(valueAt(form, routing)))) {
    errors.push({ fieldName: routing, message: 'validation.bank_routing_number.invalid' });
  }

  const [length, start] = IBAN[String(valueAt(form, 'wireInstruction.countryId'))] ?? [];
  const account = String(valueAt(form, 'bankAccount.accountNumber') ?? '');
  if (length && start && account && !(account.length === length && account.startsWith(start))) {
    errors.push({
      fieldName: 'bankAccount.accountNumber',
      message: 'validation.iban_number.length_and_first_two_characters',
      attributes: { labelParameter1: length, labelParameter2: start },
    });
  }
  return errors;
}

/** The digits of a bank routing number, weighted 3, 7 and 1 in turn, add up to a multiple of 10. */
function hasCheckDigit(number: string): boolean {
  const sum = [...number].reduce(
    (total, digit, index) => total + Number(digit) * ([3, 7, 1][index % 3] ?? 0),
    0,
  );
  return sum % 10 === 0;
}

const valueAt = (form: unknown, path: string) => path.split('.').reduce<unknown>(bodyMember, form);
