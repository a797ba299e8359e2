import { fork } from 'node:child_process';
import { once } from 'node:events';
import { cp, rm } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { buildHostPages } from '../../host-pages/build.ts';
import { buildContainer, buildPage } from './buildMicroFrontend.ts';
import { type Line, lineFolders } from './lineFolders.ts';

const dist = resolve(import.meta.dirname, '../../dist');

const microFrontends: { name: string; container?: string; isOnlyCurrent?: boolean }[] = [
  { name: 'qiro-mobile-ui', container: 'mobile-ui' },
  { name: 'qiro-speedbumps-ui' },
  { name: 'qiro-forms-ui', isOnlyCurrent: true },
];

async function buildLine(line: Line): Promise<void> {
  const folder = join(dist, lineFolders[line]);
  await Promise.all([
    buildHostPages(join(folder, 'host-pages')),
    ...microFrontends.map(async ({ name, container, isOnlyCurrent }) => {
      if (isOnlyCurrent && line !== 'current') return;
      const output = join(folder, name);
      await buildPage(name, line, output);
      if (container) await buildContainer(name, line, output, container);
    }),
  ]);
}

/** In a process of its own: the plugin for containers would take files of one line into the other. */
async function buildLineApart(line: Line): Promise<void> {
  const [code] = await once(fork(import.meta.filename, [line]), 'exit');
  if (code !== 0) throw new Error(`The ${line} line could not be built`);
}

const line = process.argv[2];
if (line === 'current' || line === 'earlier') {
  await buildLine(line);
} else {
  await rm(dist, { recursive: true, force: true });
  await Promise.all([buildLineApart('current'), buildLineApart('earlier')]);
  await cp(join(dist, lineFolders.current), join(dist, 'release-stable'), { recursive: true });
}
