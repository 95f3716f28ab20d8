import { chromium, type Page } from 'playwright-core';
import { createServer } from 'vite';
import { chromiumArgs, findChromium } from './chromium';

export interface View {
  width: number;
  height: number;
  language: 'en' | 'ft';
}

/** The development game in a headless browser, with its player. `use` gets the page; everything closes after it. */
export async function withGame(view: View, use: (page: Page) => Promise<void>): Promise<void> {
  const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium(), args: chromiumArgs });
  try {
    const page = await browser.newPage({ viewport: { width: view.width, height: view.height }, hasTouch: true });
    page.on('console', (message) => {
      if (['error', 'warning'].includes(message.type())) console.log(`[${message.type()}] ${message.text()}`);
    });
    page.on('pageerror', (error) => console.log(`[page] ${error.stack}`));
    await page.addInitScript(`localStorage.setItem('language', '${view.language}')`);
    await page.goto(server.resolvedUrls!.local[0]!);
    await page.waitForFunction('window.playScript');
    await use(page);
  } finally {
    await browser.close();
    await server.close();
  }
}
