import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { build, defaultClientConditions, type InlineConfig, mergeConfig } from 'vite';
import { defineSettings, shared } from '../../vite.shared.ts';
import { asciiScripts } from './asciiScripts.ts';
import { firstScripts } from './firstScripts.ts';
import type { Line } from './lineFolders.ts';
import { sharedLibraries } from './sharedLibraries.ts';

const repository = resolve(import.meta.dirname, '../..');

function settingsOf(name: string, line: Line, output: string): InlineConfig {
  return mergeConfig(shared, {
    configFile: false,
    root: resolve(repository, name, 'entry'),
    base: './',
    logLevel: 'warn',
    plugins: [asciiScripts],
    define: defineSettings(packagesOf(name)),
    resolve: {
      conditions: [...(line === 'earlier' ? ['earlier-line'] : []), ...defaultClientConditions],
    },
    build: { outDir: output, emptyOutDir: false, target: 'es2022' },
  } satisfies InlineConfig);
}

/** A micro-frontend and all that it may import. */
function packagesOf(folder: string): string[] {
  const { name, dependencies } = JSON.parse(
    readFileSync(resolve(repository, folder, 'package.json'), 'utf8'),
  );
  return [name, ...Object.keys(dependencies)];
}

/** Builds the page that the phone app opens, and lists the licences of what others have written of it. */
export async function buildPage(name: string, line: Line, output: string): Promise<void> {
  await build(
    mergeConfig(settingsOf(name, line, output), {
      plugins: [firstScripts()],
      build: {
        license: { fileName: 'licenses.md' },
        // The entry itself asks at once for all that the page names: older browsers need no script that does.
        modulePreload: { polyfill: false },
      },
    }),
  );
}

/** Builds, beside the page, the same app as a container of modules that another page can load. */
export async function buildContainer(name: string, line: Line, output: string): Promise<void> {
  await build(
    mergeConfig(settingsOf(name, line, output), {
      plugins: [sharedLibraries],
      css: {
        modules: {
          // Each app brings a copy of the kit's styles: one that comes later must not undo what another app changes of them.
          generateScopedName: (className, _, css) =>
            `_${className}_${createHash('sha256').update(`${name} ${line} ${css}`).digest('base64url').slice(0, 5)}`,
        },
      },
      build: {
        rolldownOptions: {
          input: './remoteEntry.ts',
          preserveEntrySignatures: 'strict',
          output: { entryFileNames: '[name].js' },
        },
      },
    } satisfies InlineConfig),
  );
}
