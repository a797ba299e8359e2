import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { readRecord, readText } from '@zek/responsive-common-ui/resources';
import type { TextKey } from './textKey.ts';

export type Texts = Readonly<Partial<Record<string, string>>>;

/** The one text that has to be there when nothing else came. */
const builtIn: Texts = {
  'error.default': 'Sorry, we are currently unable to display the requested page. Please try again later.',
};

export function readTexts(reply: unknown): Texts {
  const { keyValues } = readRecord(reply);
  return Object.fromEntries(
    Object.entries(readRecord(keyValues)).map(([key, text]) => [key, readText(text)]),
  );
}

export const fetchKvSuccess = createAction<Texts>('FETCH_KV_SUCCESS');

export function texts(state: Texts = builtIn, action: UnknownAction): Texts {
  return fetchKvSuccess.match(action) ? { ...state, ...action.payload } : state;
}

/**
 * Looks a text up, and puts each value in the first place that is marked with its number: "{0} of {1}". A text that may
 * repeat a value is looked up without, and gets it by `fillPlaceholders`.
 */
export type GetText = (key: TextKey, ...values: (string | number)[]) => string;

/** A text that the content service does not have is empty. */
export const textsFrom =
  (state: Texts): GetText =>
  (key, ...values) =>
    values.reduce<string>(
      (text, value, index) => text.replace(`{${index}}`, () => String(value)),
      state[key] ?? '',
    );
