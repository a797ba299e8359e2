import { t } from '../../texts/index.ts';

/**
 * The text for what is stored as a field's error: a key, with what its text has to fill in behind it, or a plain
 * sentence.
 */
export function translateFieldError(error: string): string {
  const [key = '', first = '', second = '', ...names] = error.split(',');
  switch (key) {
    case 'validation.bank_code.mandatory_code_and_length':
      return t(`validation:${key}`, { code: first, length: second });
    case 'validation.bank_code.mandatory_code':
      return t(`validation:${key}`, { code: first });
    case 'validation.iban_number.length_and_first_two_characters':
      return t(`validation:${key}`, { length: first, code: second, countryName: names.join(',') });
    default:
      return t.code(`validation:${error}`, error);
  }
}
