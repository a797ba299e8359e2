/*
 * Renders a small label below `LibraryI18n` and compares its whole text, so that the path through
 * context and `translate` is tested along with the phrases.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { LibraryI18n, type LibraryTexts, translate } from './LibraryI18n.tsx';

const dictionary = {
  en: {
    event: 'An event of %{name} on %{date}',
    awards: '%{smart_count} award |||| %{smart_count} awards',
  },
  ru: { awards: '%{smart_count} награда |||| %{smart_count} награды |||| %{smart_count} наград' },
};

const Label = translate()(({ t, text }: { t: LibraryTexts; text: (t: LibraryTexts) => string }) => (
  <p>{text(t)}</p>
));

// "$&" must survive, though `String.replace` gives it a meaning, and a null leaves its placeholder
// standing. Russian takes its second form for 22 but its third for 11. "constructor" is inherited
// by plain objects, yet is no phrase.
test.each<[string, (t: LibraryTexts) => string, string]>([
  ['en', (t) => t('event', { name: '$&', date: null }), 'An event of $& on %{date}'],
  ['en', (t) => t('awards', 1), '1 award'],
  ['en', (t) => t('awards', { smart_count: 0 }), '0 awards'],
  ['ru', (t) => t('awards', 22), '22 награды'],
  ['ru', (t) => t('awards', 11), '11 наград'],
  ['en', (t) => t('constructor'), 'constructor'],
])('in %s, %s gives its text', async (locale, text, expected) => {
  const screen = await render(
    <LibraryI18n locale={locale} dictionary={dictionary}>
      <Label text={text} />
    </LibraryI18n>,
  );
  expect(screen.container.textContent).toBe(expected);
});
