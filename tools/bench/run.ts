import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { cutChineseLetters } from '../chinese-letters';
import { chromiumArgs, findChromium } from '../chromium';

/** Measures what players would feel, in a browser that draws in software: good for comparing, not for judging a phone. */
// Without the project's own settings, which put the running game into every page.
const server = await createServer({
  configFile: false,
  plugins: [cutChineseLetters()],
  appType: 'mpa',
  publicDir: '.assets',
  logLevel: 'error',
  server: { port: 0, hmr: false, watch: null },
});
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium(), args: chromiumArgs });
const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
page.on('pageerror', (error) => console.error(error));
await page.goto(`${server.resolvedUrls!.local[0]}tools/bench/index.html`);
await page.waitForFunction(() => 'measureAll' in window);
const results = await page.evaluate(() => window.measureAll());
console.table(
  Object.fromEntries(results.map(({ what, script, total }) => [what, { 'script ms': round(script), 'total ms': round(total) }])),
);
if (process.argv[2]) await page.screenshot({ path: process.argv[2] });
await browser.close();
await server.close();

function round(milliseconds?: number): number | string {
  return milliseconds === undefined ? '' : Math.round(milliseconds * 10) / 10;
}
