import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const container = fileURLToPath(import.meta.resolve('@zek/responsive-common-ui/container'));

/** The libraries that a container shares, by the names that its modules import: members of its `taken`. */
const members = new Map([
  ['react', 'react'],
  ['@zek/responsive-common-ui', 'kit'],
]);

const PREFIX = '\0shared:';

/** Has the modules of a container import the libraries that it shares with others on the page. */
export const sharedLibraries: Plugin = {
  name: 'shared-libraries',
  enforce: 'pre',
  resolveId(source, importer) {
    if (source === `${PREFIX}taken`) return container.replace('createContainer', 'taken');
    return members.has(source) && importer !== container ? PREFIX + source : undefined;
  },
  load(id) {
    const member = id.startsWith(PREFIX) && members.get(id.slice(PREFIX.length));
    // In CommonJS, since such a module runs only when it is asked for: the container has its libraries by then.
    return member
      ? `module.exports = require(${JSON.stringify(`${PREFIX}taken`)}).taken.${member};`
      : undefined;
  },
};
