import {
  createServer,
  defaultClientConditions,
  mergeConfig,
  type Plugin,
  type UserConfig,
  type ViteDevServer,
} from 'vite';

/** Under this path a page is served as its earlier release. */
const BASE = '/earlier/';

/** Serves the same sources once more, under the build condition of the earlier release, when first asked for. */
export function earlierPages(config: UserConfig): { plugin: Plugin; close: () => Promise<void> } {
  const start = (httpServer: ViteDevServer['httpServer']) =>
    createServer(
      mergeConfig(config, {
        configFile: false,
        base: BASE,
        cacheDir: 'node_modules/.vite-earlier',
        resolve: { conditions: ['earlier-line', ...defaultClientConditions] },
        server: { middlewareMode: true, hmr: { server: httpServer ?? undefined } },
      }),
    );
  let server: ReturnType<typeof start> | undefined;

  return {
    plugin: {
      name: 'earlier-pages',
      configureServer({ middlewares, httpServer }) {
        middlewares.use(async (request, response, next) => {
          if (!request.url?.startsWith(BASE)) return next();
          server ??= start(httpServer);
          (await server).middlewares(request, response, next);
        });
      },
    },
    close: async () => (await server)?.close(),
  };
}
