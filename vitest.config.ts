import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { cutChineseLetters } from './tools/chinese-letters.js';
import { chromiumArgs, findChromium } from './tools/chromium.js';

const browserTests = '**/*.browser.test.ts';

/** Only what hangs should run into these, not what a busy machine does slowly. */
const patience = { testTimeout: 60_000, hookTimeout: 120_000 };

export default defineConfig({
  test: {
    // Workers share what they have read: without it each one reads the whole game anew.
    experimental: { fsModuleCache: true },
    // What the game writes into its log only matters where something went wrong.
    silent: 'passed-only',
    // Read from here only, not from the project below.
    browser: { connectTimeout: patience.hookTimeout },
    projects: [
      {
        plugins: [cutChineseLetters()],
        test: {
          name: 'node',
          ...patience,
          setupFiles: ['tests/node-setup.ts'],
          include: ['**/*.test.ts'],
          exclude: [browserTests, '**/node_modules/**'],
        },
      },
      {
        extends: './vite.config.ts',
        test: {
          name: 'browser',
          // After the others, and a few at a time: pages that wait for a processor give up on their way in.
          sequence: { groupOrder: 1 },
          maxWorkers: 3,
          setupFiles: ['tests/browser-setup.ts'],
          include: [browserTests],
          ...patience,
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
