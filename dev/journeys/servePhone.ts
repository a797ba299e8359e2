import { build, mergeConfig, type Plugin, type Rolldown } from 'vite';
import { sendFile } from '../server/sendFile.ts';
import { config, startServer } from '../server.ts';

/** The stand-in phone in a few files: each journey opens it anew, and its sources are many. */
async function builtPhone(): Promise<Plugin> {
  const { output } = (await build(
    mergeConfig(config, {
      configFile: false,
      build: { write: false, rolldownOptions: { input: ['dev/host/index.html', 'dev/desktop/index.html'] } },
    }),
  )) as Rolldown.RolldownOutput;
  const files = new Map(
    output.map((file) => [`/${file.fileName}`, file.type === 'chunk' ? file.code : file.source]),
  );
  files.set('/', files.get('/dev/host/index.html') ?? '');

  return {
    name: 'built-phone',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const { pathname } = new URL(request.url ?? '', 'http://phone');
        const content = files.get(pathname);
        if (content === undefined) next();
        else sendFile(response, pathname === '/' ? 'index.html' : pathname, content);
      });
    },
  };
}

const { address } = await startServer(0, await builtPhone());
process.send?.(address);
// A test run that was broken off takes its server along.
process.on('disconnect', () => process.exit());
