import { fillPlaceholders, type PlaceholderValues } from './fillPlaceholders.ts';

/** What a service words itself, by key. */
export type ServerTexts = Readonly<Record<string, unknown>>;

interface AppTexts {
  code(value: string | number | null | undefined, fallback?: string, values?: PlaceholderValues): string;
}

/**
 * The texts of an app where a service may have its own wording: that comes first, and the app's text stands in for
 * one that is absent or empty. Places in a service's text are marked like "{0}".
 */
export const withServerTexts = (t: AppTexts, serverTexts: ServerTexts): AppTexts => ({
  code(value, fallback, values = {}) {
    const key = String(value ?? '');
    const text = Object.hasOwn(serverTexts, key) ? serverTexts[key] : undefined;
    return typeof text === 'string' && text !== ''
      ? fillPlaceholders(text, values)
      : t.code(value, fallback, values);
  },
});
