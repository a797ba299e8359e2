import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { federation } from '@module-federation/vite';
import { kit130, kit240 } from '@zek/responsive-common-ui/line';
import { build, defaultClientConditions, type InlineConfig, mergeConfig } from 'vite';
import { shared } from '../../vite.shared.ts';
import { asciiScripts } from './asciiScripts.ts';
import { firstScripts } from './firstScripts.ts';
import type { Line } from './lineFolders.ts';

const repository = resolve(import.meta.dirname, '../..');

function settingsOf(name: string, line: Line, output: string): InlineConfig {
  return mergeConfig(shared, {
    configFile: false,
    root: resolve(repository, name, 'entry'),
    base: './',
    logLevel: 'warn',
    plugins: [asciiScripts],
    resolve: {
      conditions: [...(line === 'earlier' ? ['earlier-line'] : []), ...defaultClientConditions],
    },
    build: { outDir: output, emptyOutDir: false, target: 'es2022' },
  } satisfies InlineConfig);
}

/** Builds the page that the phone app opens. */
export async function buildPage(name: string, line: Line, output: string): Promise<void> {
  await build(mergeConfig(settingsOf(name, line, output), { plugins: [firstScripts()] }));
}

/** Builds, beside the page, the same app as a module that another page can load. */
export async function buildContainer(
  name: string,
  line: Line,
  output: string,
  container: string,
): Promise<void> {
  const exactly = (version: string) => ({ version, requiredVersion: version });
  const kit = line === 'earlier' ? kit130 : kit240;
  await build(
    mergeConfig(settingsOf(name, line, output), {
      plugins: [
        federation({
          name: container,
          filename: 'remoteEntry.js',
          exposes: { './spa': './spa.ts' },
          dts: false,
          shared: {
            // Taken from the page where it has the same versions: the container's react-dom accepts no other React.
            react: exactly(versionOf('react')),
            '@zek/responsive-common-ui': exactly(kit.release),
          },
        }),
      ],
      build: { rolldownOptions: { input: './spa.ts' } },
    }),
  );
}

function versionOf(dependency: string): string {
  const { version } = JSON.parse(
    readFileSync(resolve(repository, 'node_modules', dependency, 'package.json'), 'utf8'),
  );
  return version;
}
