import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { chromiumArgs, findChromium } from './tools/chromium.js';

const browserTests = '**/*.browser.test.ts';

export default defineConfig({
  test: {
    // What the game writes into its log only matters where something went wrong.
    silent: 'passed-only',
    projects: [
      {
        test: {
          name: 'node',
          setupFiles: ['tests/node-setup.ts'],
          include: ['**/*.test.ts'],
          exclude: [browserTests, '**/node_modules/**'],
        },
      },
      {
        extends: './vite.config.ts',
        test: {
          name: 'browser',
          include: [browserTests],
          testTimeout: 30_000,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 1334, height: 750 },
            instances: [{ browser: 'chromium' }],
            provider: playwright({ launchOptions: { executablePath: findChromium(), args: chromiumArgs } }),
          },
        },
      },
    ],
  },
});
