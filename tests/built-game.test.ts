import { execSync } from 'node:child_process';
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Browser, type Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, beforeEach, expect, it } from 'vitest';
import { preview, type Plugin, type PreviewServer } from 'vite';
import packageJson from '../package.json' with { type: 'json' };
import { chromiumArgs, findChromium } from '../tools/chromium';

/** Most browsers do: an import that has failed once fails for good. */
const REMEMBERS_FAILURES = '--disable-features=ModuleMapDoNotCacheFailedFetch';
const SCRIPTS = '**/assets/*.js';

const outDir = mkdtempSync(join(tmpdir(), 'built-game-'));
/** Requests that the server leaves without an answer, once each. */
let unanswered: RegExp[] = [];
/** And those that it answers with half a file, which the browser takes for whole and keeps. */
let cutOnce: RegExp[] = [];
const faults: Plugin = {
  name: 'faults',
  configurePreviewServer: ({ middlewares }) =>
    void middlewares.use((request, answer, next) => {
      const { pathname } = new URL(request.url!, 'http://game');
      const isOther = (file: RegExp): boolean => !file.test(request.url!);
      if (!unanswered.every(isOther)) unanswered = unanswered.filter(isOther);
      else if (!cutOnce.every(isOther)) {
        cutOnce = cutOnce.filter(isOther);
        const file = readFileSync(join(outDir, pathname));
        const type = pathname.endsWith('.js') ? 'text/javascript' : 'application/octet-stream';
        answer.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' }).end(file.subarray(0, file.length / 2));
      } else next();
    }),
};

let server: PreviewServer;
let browser: Browser;
let page: Page;

beforeEach(async () => {
  // Small: drawing is slow without a graphics card.
  page = await browser.newPage({ viewport: { width: 320, height: 180 } });
});
afterEach(() => page.close());

beforeAll(async () => {
  // The production build of `npm test`. In a folder of its own it may run beside any other.
  execSync(`vite build --bypass-lock --logLevel=error --emptyOutDir --outDir="${outDir}"`, {
    env: { ...process.env, NODE_ENV: 'production' },
  });
  server = await preview({ build: { outDir }, plugins: [faults], preview: { port: 0 }, logLevel: 'error' });
  browser = await chromium.launch({ executablePath: findChromium(), args: [...chromiumArgs, REMEMBERS_FAILURES] });
});

afterAll(async () => {
  await browser?.close();
  await server?.close();
  rmSync(outDir, { recursive: true });
});

const open = async (): Promise<void> => void (await page.goto(server.resolvedUrls!.local[0]!));
const until = (isSo: string): Promise<unknown> => page.waitForFunction(isSo, null, { timeout: 120_000, polling: 20 });
const arriveHome = () => until(`window.Lite?.ui?.getUIForm('homeForm')`);

it('brings the licences of all that it is made of', () => {
  const licences = readFileSync(join(outDir, 'licences.md'), 'utf8');
  const typefaces = Object.keys(packageJson.devDependencies).filter((name) => name.startsWith('@fontsource'));
  for (const name of [...Object.keys(packageJson.dependencies), 'Fluent Emoji', ...typefaces]) expect(licences).toContain(`## ${name}`);
});

it('names only files in its page that it has', () => {
  const named = readFileSync(join(outDir, 'index.html'), 'utf8').match(/[\w./-]+\.(?:js|json|webp)\b/g)!;
  expect(named.filter((file) => !existsSync(join(outDir, file)))).toEqual([]);
});

it('comes home under the security policy that the README asks for', async () => {
  const policy = /policy needs at least `([^`]+)`/.exec(readFileSync('README.md', 'utf8'))![1]!.replace('\n', ' ');
  await page.route(server.resolvedUrls!.local[0]!, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), 'content-security-policy': policy } });
  });
  // Without `eval` the renderer needs a file of its own before anything is drawn.
  let refusals = 1;
  await page.route('**/assets/init-*.js', (route) => (refusals-- > 0 ? route.fulfill({ status: 404 }) : route.continue()));
  // Asked for once home stands. The policy forbids to look into the page.
  const gameScreen = page.waitForResponse(/gameform-.*\.js/, { timeout: 120_000 });
  await open();
  await gameScreen;
});

it('plays from the first picture to the result although every code file is lost once', async () => {
  const lost = new Set<string>();
  await page.route(SCRIPTS, (route) => {
    const file = route.request().url();
    if (lost.has(file)) return route.continue();
    lost.add(file);
    return route.abort();
  });
  await open();
  await arriveHome();
  await until('Lite.myGame.getLevelBundleLoaded(3)');
  await page.evaluate('Lite.myGame.onGameStart(3)');
  await until('Lite.myGame.currentLevelMap');
  await page.evaluate('Lite.myGame.onGameStateOver({ isWin: true })');
  await until(`Lite.ui.getUIForm('endForm')?.FormData?.isWin`);
  expect(lost.size).toBeGreaterThan(20);
});

it('starts anew from home when the server has a newer version only', async () => {
  await open();
  await arriveHome();
  await page.route(SCRIPTS, (route) => route.fulfill({ status: 404 }));
  const newPage = page.waitForEvent('load');
  await page.evaluate('Lite.myGame.getLevelBundleLoaded(3)');
  await newPage;
  await page.unroute(SCRIPTS);
  await arriveHome();
  await until('Lite.myGame.getLevelBundleLoaded(3)');
});

it('comes home although the first script and then a preloaded picture are never answered', async () => {
  unanswered = [/\/index-.*\.js/, /\/homeform\..*\.avif\.webp/];
  await open();
  await arriveHome();
  expect(unanswered).toEqual([]);
});

it('comes home although the browser keeps cut copies of the first script, a list and a picture', async () => {
  cutOnce = [/\/index-.*\.js/, /\/resources\..*\.json/, /\/homeform\..*\.webp/];
  await open();
  await arriveHome();
  expect(cutOnce).toEqual([]);
});

it('takes the usual pictures where the server keeps the smaller ones back', async () => {
  await page.route('**/*.avif.webp', (route) => route.fulfill({ status: 404 }));
  await open();
  await arriveHome();
});

it('stays as it is when a foreign script is blocked', async () => {
  await open();
  await arriveHome();
  let loads = 0;
  page.on('load', () => (loads += 1));
  await page.route('https://counter.test/**', (route) => route.abort('blockedbyclient'));
  await page.evaluate(`new Promise((failed) => {
    const script = document.createElement('script');
    document.head.append(Object.assign(script, { src: 'https://counter.test/count.js', onerror: failed }));
  }).then(() => {})`);
  await page.waitForTimeout(3000);
  expect(loads).toBe(0);
});
