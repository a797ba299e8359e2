import { playwright } from '@vitest/browser-playwright';
import { defineConfig, mergeConfig } from 'vitest/config';
import { findChromium } from './dev/browser/findChromium.ts';
import { shared } from './vite.shared.ts';

export default mergeConfig(
  shared,
  defineConfig({
    // Found only while a test runs, a dependency would reload the page under it.
    optimizeDeps: {
      include: [
        '@internationalized/date',
        '@reduxjs/toolkit',
        '@tanstack/react-query',
        'd3-ease',
        'd3-interpolate',
        'd3-scale',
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
      projects: [
        {
          extends: true,
          test: {
            name: 'browser',
            include: ['**/*.test.{ts,tsx}'],
            // The first page of a run takes longer than a second on a busy machine.
            expect: { poll: { timeout: 5_000 } },
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              provider: playwright({ launchOptions: { executablePath: findChromium() } }),
              instances: [{ browser: 'chromium', viewport: { width: 390, height: 844 } }],
            },
          },
        },
        {
          extends: true,
          test: { name: 'journeys', include: ['**/*.journey.ts'], environment: 'node', testTimeout: 30_000 },
        },
      ],
    },
  }),
);
