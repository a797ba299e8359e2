import { version as reactVersion } from 'react/package.json';
import { kitLine } from '../line.ts';
import { taken } from './taken.ts';

/** The versions of a library that somebody offers to all others on the page. */
type Offers<Library> = Record<string, { from?: string; get: () => Give<Library> | Promise<Give<Library>> }>;
type Give<Library> = () => Library;

/** What is on offer in a page. Some offer React itself, some a module with it. */
interface ShareScope {
  [library: string]: Offers<unknown> | undefined;
  react?: Offers<object>;
}

const KIT = '@zek/responsive-common-ui';

type Modules = Readonly<Record<string, () => Promise<unknown>>>;

/**
 * Offers modules to the pages that load this container. Containers with the same React and the same kit share one copy
 * of both. They take the page's React where it has just this version, and offer the page none, which it might take for
 * its own. Pages find the kit under its name and release.
 */
export function createContainer(name: string, modules: Modules) {
  let scope: ShareScope = {};

  /** Loads the kit, with the page's React or, where that has another version, one of its own. */
  const loadLibraries = once(async () => {
    taken.react = (await reactOf(scope)) ?? (await import('react')).default;
    taken.kit = await import('#kit');
    return taken;
  });

  /** Takes the copy of the first container that offered one, which may be this one. */
  const takeLibraries = once(async () => {
    // Both together: the kit only works with the React that it was loaded with.
    const libraries = `${KIT} with react ${reactVersion}`;
    const own = { from: name, get: async () => loadLibraries().then((loaded) => () => loaded) };
    const offers = { [kitLine.release]: own, ...scope[libraries] };
    scope[libraries] = offers;
    const give = await (offers[kitLine.release] ?? own).get();
    Object.assign(taken, give());
  });

  /** The kit for everybody else. Without a name, it gives way to one that another container brings. */
  const openOffer = { from: '', get: async () => takeLibraries().then(() => () => taken.kit) };

  return {
    init(pageScope: ShareScope): void {
      scope = pageScope;
      scope[KIT] = { [kitLine.release]: openOffer, ...scope[KIT] };
    },
    /** Gives a function that returns the module. */
    async get(path: string): Promise<() => unknown> {
      const load = modules[path];
      if (!load) throw new Error(`"${name}" has no module "${path}"`);
      await takeLibraries();
      const loaded = await load();
      return () => loaded;
    },
  };
}

async function reactOf({ react }: ShareScope): Promise<unknown> {
  const give = await react?.[reactVersion]?.get();
  const library = give?.();
  return library && 'default' in library ? library.default : library;
}

/** Does something once, unless it fails, such as by a lost connection: then the next call tries again. */
function once<Value>(load: () => Promise<Value>): () => Promise<Value> {
  let loading: Promise<Value> | undefined;
  return () => {
    loading ??= load().catch((error) => {
      loading = undefined;
      throw error;
    });
    return loading;
  };
}
