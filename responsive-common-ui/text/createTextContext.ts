import { createContext, useContext } from 'react';

/**
 * The provider of an app's texts and the hook that reads them. Each app has its own pair, so that an app
 * inside another one keeps its texts.
 */
export function createTextContext<Texts>(texts: Texts) {
  const TextContext = createContext(texts);
  return { TextProvider: TextContext, useTexts: () => useContext(TextContext) };
}
