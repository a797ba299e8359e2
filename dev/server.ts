import { fileURLToPath } from 'node:url';
import { createServer, mergeConfig, type Plugin, type UserConfig } from 'vite';
import { shared } from '../vite.shared.ts';
import { partnerHostPages } from './partner/partnerHostPages.ts';
import { earlierPages } from './server/earlierPages.ts';
import { sendBuiltFile } from './server/sendBuiltFile.ts';
import { sendCompanyLogo } from './server/sendCompanyLogo.ts';
import { sendEducationFile } from './server/sendEducationFile.ts';
import { sendServiceReply } from './server/sendServiceReply.ts';
import { webViewHandler } from './server/webViewHandler.ts';

export interface RunningServer {
  /** Opens the stand-in phone. */
  address: string;
  close: () => Promise<void>;
}

/** What stands in for the phone app's surroundings, before Vite sees a request. */
const standIns: Plugin = {
  name: 'stand-ins',
  configureServer({ middlewares }) {
    middlewares.use(sendServiceReply);
    middlewares.use(sendEducationFile);
    middlewares.use('/DRAVWebApp/userActivityTracker.do', (_request, response) => {
      response.writeHead(204).end();
    });
    middlewares.use('/DRAVWebApp', sendCompanyLogo);
    middlewares.use('/dist', sendBuiltFile);
    middlewares.use((request, _response, next) => {
      request.url = request.url
        ?.replace(/^\/(?=$|[?#])/, '/dev/host/index.html')
        // Each account of the hosted video player has a script of its own.
        .replace(/^\/video-player\/\w+\/default_default\/index\.min\.js/, '/dev/player/player.ts');
      next();
    });
  },
};

export const config: UserConfig = mergeConfig(shared, {
  plugins: [webViewHandler],
  root: fileURLToPath(new URL('..', import.meta.url)),
  appType: 'mpa',
  logLevel: 'warn',
  // A page that is opened by itself then asks this server.
  define: {
    __BUILD_SETTINGS__: JSON.stringify({
      VIDEO_PLAYER_URI: '/video-player',
      MOCK_MODE: 'true',
      FORMS_MOCK_MODE: 'true',
      CONTENT_SERVICE_URI: '/education-content/sample',
    }),
  },
  optimizeDeps: { entries: ['dev/host/index.html', 'dev/desktop/index.html', '*/entry/index.html'] },
});

/** Serves the stand-in phone, every page live from its sources, built pages, and the services. */
export async function startServer(port?: number, ...plugins: Plugin[]): Promise<RunningServer> {
  const earlier = earlierPages(config);
  const server = await createServer(
    mergeConfig(config, {
      configFile: false,
      plugins: [...plugins, standIns, earlier.plugin, partnerHostPages()],
      server: {
        port: port ?? 5173,
        strictPort: port !== undefined,
        watch: { ignored: ['**/dist/**', '**/.cache/**'] },
      },
    }),
  );
  await server.listen();
  return {
    address: server.resolvedUrls?.local[0] ?? '',
    close: () => Promise.all([server.close(), earlier.close()]).then(() => {}),
  };
}

if (import.meta.main) {
  const { address } = await startServer(process.env.PORT ? Number(process.env.PORT) : undefined);
  console.log(`The phone is at ${address}`);
}
