import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { testBrowser } from '../browser/testBrowser.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Opens the stand-in phone. */
    phoneAddress: string;
    /** Connects to the browser that all journeys share. */
    browserAddress: string;
  }
}

/**
 * Starts one browser and one server for every file of journeys. The server has a process of its own: this one is
 * busy with the tests.
 */
export default async function shareBrowser(project: TestProject): Promise<() => Promise<unknown>> {
  const server = fork(join(import.meta.dirname, 'servePhone.ts'));
  const [[address], browser] = await Promise.all([
    once(server, 'message'),
    chromium.launchServer(testBrowser),
  ]);
  project.provide('phoneAddress', address);
  project.provide('browserAddress', browser.wsEndpoint());
  return () => {
    server.kill();
    return browser.close();
  };
}
