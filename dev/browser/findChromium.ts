/*
 * Looks for a Chromium-based browser in three places, each tried only when the one before yields
 * nothing: the environment, the folders of the PATH, and an installation that ends in a second
 * search of them.
 */
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge'];

/** The browser that tests and benchmarks drive: the one in CHROMIUM_PATH, else the first on the PATH. */
export function findChromium(): string {
  // An empty CHROMIUM_PATH counts as unset. One that is set is returned as it stands, without a
  // look at the disk.
  const found = process.env.CHROMIUM_PATH || findOnPath() || installFromDebian();
  if (!found) {
    throw new Error(
      'The tests need a Chromium-based browser: install one, or put its path into CHROMIUM_PATH.',
    );
  }
  return found;
}

function findOnPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  // The order of names outranks that of folders: with a PATH of /a:/b, /b/chromium is found before
  // /a/google-chrome.
  return NAMES.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) =>
    existsSync(path),
  );
}

function installFromDebian(): string | undefined {
  // Where the platform has no getuid, the call gives undefined, which also ends the attempt here.
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return undefined;
  try {
    console.log('No Chromium found: installing the package "chromium".');
    for (const command of [
      ['update', '-qq'],
      ['install', '-y', '-qq', 'chromium'],
    ]) {
      execFileSync('apt-get', command, { stdio: ['ignore', 'ignore', 'inherit'] });
    }
  } catch {
    return undefined;
  }
  return findOnPath();
}
