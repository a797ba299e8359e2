/** The texts that a release words in its own way, by their tables. The current one is worded in the tables themselves. */
export const wording: Readonly<Record<'common' | 'adobe', Readonly<Record<string, string>>>> = {
  common: {},
  adobe: {},
};
