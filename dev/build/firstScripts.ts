import type { Plugin, Rolldown } from 'vite';

/** Browsers that know it compile every function of such a script beside the page's thread, before it is called. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/**
 * Gets a page's first screen ready early. Its entry sends the first requests off and imports the app itself on
 * demand, so that the replies come meanwhile: the page names the app's files from the start.
 */
export function firstScripts(): Plugin {
  let app: readonly string[] = [];

  /** The scripts of the entry and of the app that it imports on demand. */
  const scriptsIn = (bundle: Rolldown.OutputBundle) => {
    const scripts = new Set<Rolldown.OutputChunk>();
    const add = (file: Rolldown.OutputBundle[string] | undefined) => {
      if (file?.type !== 'chunk' || scripts.has(file)) return;
      scripts.add(file);
      for (const name of file.imports) add(bundle[name]);
    };
    for (const file of Object.values(bundle))
      if (file.type === 'chunk' && (file.isEntry || app.includes(file.facadeModuleId ?? ''))) add(file);
    return [...scripts];
  };

  return {
    name: 'first-scripts',
    enforce: 'post',
    buildEnd() {
      const modules = [...this.getModuleIds()].map((id) => this.getModuleInfo(id));
      const entries = modules.filter((module) => module?.isEntry).flatMap((page) => page?.importedIds ?? []);
      app = entries.flatMap((id) => this.getModuleInfo(id)?.dynamicallyImportedIds ?? []);
    },
    transformIndexHtml: {
      order: 'post',
      handler: (html, { bundle = {} }) =>
        scriptsIn(bundle)
          .flatMap(({ fileName, viteMetadata }) => [
            { rel: 'modulepreload', href: `./${fileName}` },
            ...[...(viteMetadata?.importedCss ?? [])].map((name) => ({
              rel: 'stylesheet',
              href: `./${name}`,
            })),
          ])
          .filter(({ href }) => !html.includes(href))
          .map((link) => ({ tag: 'link', attrs: { crossorigin: true, ...link }, injectTo: 'head' })),
    },
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const script of scriptsIn(bundle)) script.code = COMPILE_AHEAD + script.code;
      },
    },
  };
}
