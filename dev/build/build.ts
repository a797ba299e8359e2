import { cp, rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { buildHostPages } from '../../host-pages/build.ts';
import { buildContainer, buildPage } from './buildMicroFrontend.ts';

const dist = resolve(import.meta.dirname, '../../dist');

/** The release lines by the folder that the phone app opens their pages from. */
const lines = { current: 'qiro-latest', earlier: 'yvre-stable' } as const;

const microFrontends = [
  { name: 'qiro-mobile-ui', container: 'mobile-ui' },
  { name: 'qiro-speedbumps-ui', container: undefined },
];

async function buildLine(line: keyof typeof lines): Promise<void> {
  const folder = join(dist, lines[line]);
  await Promise.all([
    buildHostPages(join(folder, 'host-pages')),
    ...microFrontends.map(async ({ name, container }) => {
      const output = join(folder, name);
      await buildPage(name, line, output);
      if (container) await buildContainer(name, line, output, container);
    }),
  ]);
}

await rm(dist, { recursive: true, force: true });
await Promise.all([buildLine('current'), buildLine('earlier')]);
await cp(join(dist, lines.current), join(dist, 'release-stable'), { recursive: true });
