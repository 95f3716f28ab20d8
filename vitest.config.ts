import { playwright } from '@vitest/browser-playwright';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { cutChineseLetters } from './tools/chinese-letters.js';
import { chromiumArgs, findChromium } from './tools/chromium.js';

const browserTests = '**/*.browser.test.ts';
/** They play the built game, in pages that they open themselves. */
const gameTests = ['tests/levels.test.ts', 'tests/built-game.test.ts'];

/** After the others, and a few at a time: pages that wait for a processor give up on their way in. */
const inBrowser = { sequence: { groupOrder: 1 }, maxWorkers: 3 };

/** Only what hangs should run into these, not what a busy machine does slowly. */
const patience = { testTimeout: 60_000, hookTimeout: 120_000 };

/** A list of files is read anew each time: a new level changes it, and not the file in which it stands. */
const freshLists: Plugin = {
  name: 'fresh-lists',
  configureVitest({ experimental_defineCacheKeyGenerator: keyIs }) {
    keyIs(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : null));
  },
};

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
        plugins: [cutChineseLetters(), freshLists],
        // The renderer in one file: each test file would read its five hundred anew.
        resolve: { alias: [{ find: /^pixi\.js(\/.*)?$/, replacement: resolve('node_modules/pixi.js/dist/pixi.mjs') }] },
        test: {
          name: 'node',
          isolate: false,
          ...patience,
          setupFiles: ['tests/node-setup.ts'],
          include: ['**/*.test.ts'],
          exclude: [browserTests, ...gameTests, '**/node_modules/**'],
        },
      },
      {
        test: {
          name: 'game',
          ...patience,
          ...inBrowser,
          include: gameTests,
          // Each in a page of its own. A play that finds no end is stopped by the game's time, however slow the machine is.
          maxConcurrency: Math.ceil(availableParallelism() / 2),
          testTimeout: 600_000,
        },
      },
      {
        extends: './vite.config.ts',
        test: {
          name: 'browser',
          ...inBrowser,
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
