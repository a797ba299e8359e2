import { fillPlaceholders } from '@zek/responsive-common-ui/text';
import { type ComponentType, createContext, type ReactElement, useContext } from 'react';

type TextOptions = Readonly<Record<string, string | number | null | undefined>>;

/**
 * Gives the text of a key, or the key itself where it has none. `options` are put into the places that the text
 * names ("%{date}"). `smart_count`, or a number alone, chooses among plural forms.
 */
export type LibraryTexts = (key: string, options?: TextOptions | number) => string;

export interface LibraryI18nProps {
  locale: string;
  /** The phrases of each locale by their keys. */
  dictionary: Readonly<Record<string, Readonly<Record<string, string>>>>;
  children: ReactElement;
}

const TextContext = createContext<LibraryTexts>((key) => key);

/** Gives the controls below it their texts. */
export function LibraryI18n({ locale, dictionary, children }: LibraryI18nProps) {
  const phrases = new Map(Object.entries(dictionary[locale] ?? {}));

  const t: LibraryTexts = (key, options = {}) => {
    const phrase = phrases.get(key);
    if (phrase === undefined) return key;
    const values = typeof options === 'number' ? { smart_count: options } : options;
    return fillPlaceholders(choosePlural(phrase, locale, values.smart_count), withoutGaps(values), '%{name}');
  };
  return <TextContext value={t}>{children}</TextContext>;
}

export const useLibraryTexts = () => useContext(TextContext);

/** Gives a component the texts of the `LibraryI18n` above it as its property `t`. */
export const translate =
  () =>
  <Props extends { t: LibraryTexts }>(Component: ComponentType<Props>) =>
  (props: Omit<Props, 't'>) => {
    const t = useLibraryTexts();
    return <Component {...(props as Props)} t={t} />;
  };

const PLURAL_FORMS = ['zero', 'one', 'two', 'few', 'many', 'other'];
/** The counts for which phrases have plural forms. Some languages have one more form, for millions. */
const COUNTS = Array.from({ length: 200 }, (_, count) => count);

/** Of the forms "%{smart_count} award |||| %{smart_count} awards", the one that the language wants for a count. */
function choosePlural(phrase: string, locale: string, count: TextOptions[string]): string {
  const forms = phrase.split('||||');
  if (forms.length === 1 || count === undefined || count === null) return phrase;
  const rules = new Intl.PluralRules(locale);
  const used = new Set<string>(COUNTS.map((some) => rules.select(some)));
  const position = PLURAL_FORMS.filter((form) => used.has(form)).indexOf(rules.select(Number(count)));
  return (forms[position] ?? forms[0] ?? '').trim();
}

const withoutGaps = (options: TextOptions) =>
  Object.fromEntries(
    Object.entries(options).flatMap(([name, value]) =>
      value === undefined || value === null ? [] : [[name, value]],
    ),
  );
