import type { Plugin } from 'vite';

/**
 * Writes scripts in ASCII. A single curly quote would make browsers keep the whole file in twice the memory, and
 * read it for longer at each start.
 */
export const asciiScripts: Plugin = {
  name: 'ascii-scripts',
  generateBundle(_, bundle) {
    for (const file of Object.values(bundle)) if (file.type === 'chunk') file.code = toAscii(file.code);
  },
};

/** A backslash goes with the character after it: left before "\u2019", it would make plain letters of that. */
const toAscii = (code: string) =>
  code.replace(/\\.|[\u0080-\uffff]/gs, (found) => {
    const letter = found.charCodeAt(found.length - 1);
    return letter < 0x80 ? found : `\\u${letter.toString(16).padStart(4, '0')}`;
  });
