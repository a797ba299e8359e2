/*
 * Runs real container builds into temporary folders and compares the text of what they write. Each
 * build yields a map from file name to content, so that whole outputs can be checked for equality,
 * for a token and for characters beyond ASCII. The builds run at once in this process and share
 * its environment.
 */
import { mkdtemp, readdir, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { buildContainer } from './buildMicroFrontend.ts';

/** The files of a container by their names. */
async function build(name: string): Promise<Map<string, string>> {
  const folder = await mkdtemp(join(tmpdir(), 'container-'));
  // Registered before the build, so that the folder goes even when the build fails.
  onTestFinished(() => rm(folder, { recursive: true }));
  await buildContainer(name, 'current', folder);
  const files = await readdir(folder, { recursive: true, withFileTypes: true });
  return new Map(
    await Promise.all(
      files
        .filter((file) => file.isFile())
        .map(async ({ name, parentPath }) => [name, await readFile(join(parentPath, name), 'utf8')] as const),
    ),
  );
}

test('builds at the same time write the same files, in ASCII, and only the wizard gets its token', async () => {
  // Must come before the builds start, since they run in this process and see its environment.
  vi.stubEnv('DEFAULT_TOKEN', 'token-of-the-wizard');
  onTestFinished(() => void vi.unstubAllEnvs());
  const [wizard, again, mobileApp] = await Promise.all(
    ['qiro-transaction-ui', 'qiro-transaction-ui', 'qiro-mobile-ui'].map(build),
  );
  expect(again).toEqual(wizard);
  const hasToken = (files?: Map<string, string>) =>
    [...(files?.values() ?? [])].some((text) => text.includes('token-of-the-wizard'));
  expect([wizard, mobileApp].map(hasToken)).toEqual([true, false]);

  // A page that is not in UTF-8 reads the styles of a container as it is written itself.
  const notAscii = [...(wizard ?? []), ...(mobileApp ?? [])].filter(([, text]) =>
    /[\u0080-\uffff]/.test(text),
  );
  // Comparing names instead of a count makes a failure tell which files are at fault.
  expect(notAscii.map(([name]) => name)).toEqual([]);
});
