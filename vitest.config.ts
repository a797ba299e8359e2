import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { testBrowser } from './dev/browser/testBrowser.ts';
import { shared } from './vite.shared.ts';

/** Milliseconds until a test is given up. Nothing waits for them: they let a machine be busy with other work. */
const PATIENCE = 120_000;

/**
 * The days of tests begin earlier than those of UTC, so that a date that is read in the wrong zone is another day.
 * The browser and the workers inherit the zone, so that "today" is the same day in all of them.
 */
process.env.TZ = 'Europe/Berlin';

export default mergeConfig(
  shared,
  defineConfig({
    // Found only while a test runs, a dependency would reload the page under it.
    optimizeDeps: {
      include: [
        '@internationalized/date',
        '@reduxjs/toolkit',
        '@tanstack/react-query',
        'd3-shape',
        'date-fns',
        'dompurify',
        'react',
        'react-aria-components',
        'react-dom',
        'react-dom/client',
        'react-redux',
        'react-router',
        'react/jsx-dev-runtime',
        'reselect',
        'vitest-browser-react',
      ],
    },
    test: {
      silent: 'passed-only',
      maxWorkers: '50%',
      projects: [
        {
          extends: true,
          test: {
            name: 'browser',
            include: ['**/*.test.{ts,tsx}'],
            setupFiles: ['./dev/testing/setup.ts'],
            testTimeout: PATIENCE,
            expect: { poll: { timeout: PATIENCE / 4 } },
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions: testBrowser }),
              instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
            },
          },
        },
        {
          extends: true,
          test: {
            name: 'journeys',
            include: ['**/*.journey.ts'],
            environment: 'node',
            globalSetup: './dev/journeys/shareBrowser.ts',
            testTimeout: PATIENCE,
            hookTimeout: PATIENCE,
            expect: { poll: { timeout: PATIENCE / 4 } },
          },
        },
      ],
    },
  }),
);
