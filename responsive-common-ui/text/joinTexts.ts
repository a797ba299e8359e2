import type { TextTable } from './textTypes.ts';

type Joined<Tables> = Tables extends readonly [infer First, ...infer Rest] ? First & Joined<Rest> : unknown;

/** One table with the texts of several. Browsers take a hundred times as long to spread a thousand keys. */
export const joinTexts = <const Tables extends readonly TextTable[]>(...tables: Tables): Joined<Tables> =>
  Object.assign({}, ...tables);
