import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { findChromium } from './tools/chromium.js';
import viteConfig from './vite.config.js';

const browserTests = '**/*.browser.test.ts';
const { publicDir, optimizeDeps } = viteConfig;

/** Without a graphics card, Chromium draws WebGL in software, which it has to be told to allow. */
const chromiumArgs = ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--ignore-gpu-blocklist', '--mute-audio'];

export default defineConfig({
  publicDir,
  optimizeDeps,
  test: {
    projects: [
      {
        extends: true,
        test: { name: 'node', setupFiles: ['tests/node-setup.ts'], include: ['**/*.test.ts'], exclude: [browserTests, '**/node_modules/**', 'dist/**'] },
      },
      {
        extends: true,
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
