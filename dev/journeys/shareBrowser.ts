import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { findChromium } from '../browser/findChromium.ts';
import { startServer } from '../server.ts';

declare module 'vitest' {
  interface ProvidedContext {
    /** Opens the stand-in phone. */
    phoneAddress: string;
    /** Connects to the browser that all journeys share. */
    browserAddress: string;
  }
}

/** Starts one browser and one server for every file of journeys. */
export default async function shareBrowser(project: TestProject): Promise<() => Promise<unknown>> {
  const [server, browser] = await Promise.all([
    startServer(0),
    chromium.launchServer({ executablePath: findChromium() }),
  ]);
  project.provide('phoneAddress', server.address);
  project.provide('browserAddress', browser.wsEndpoint());
  return () => Promise.all([server.close(), browser.close()]);
}
