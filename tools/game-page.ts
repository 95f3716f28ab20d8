import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import type { Language } from '../game/core/language/languages';
import { chromiumArgs, findChromium } from './chromium';
import { isExpected } from './expected-complaints';
import { inSources } from './source-places';

export interface View {
  width: number;
  height: number;
  language: Language;
}

/** The game in headless browser pages, with its player. */
export interface Game {
  newPage(view: View): Promise<GamePage>;
  close(): Promise<void>;
}

export interface GamePage {
  page: Page;
  /** Runs a line with all that player/console.ts offers; an error names the lines of the sources. */
  run<Result>(script: string): Promise<Result>;
  /** What the game has complained about since it was last asked. */
  takeComplaints(): string[];
  close(): Promise<void>;
}

/** Milliseconds. Only what hangs should run into it, not what a busy machine does slowly. */
const PATIENCE = 300_000;

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.webp': 'image/webp',
  '.json': 'application/json',
};

export async function openGame(): Promise<Game> {
  const files = await buildToPlay();
  const mapOf = (file: string) => files.get(`${file}.map`)?.toString();
  const server = createServer(({ url }, response) => {
    const file = new URL(url!, 'http://game').pathname.slice(1) || 'index.html';
    try {
      const content = files.get(file) ?? readFileSync(join('.assets', file));
      // The game fetches its code before it imports it.
      response.writeHead(200, { 'Content-Type': TYPES[extname(file)] ?? '', 'Cache-Control': 'max-age=3600' }).end(content);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  const browser = await chromium.launch({ executablePath: findChromium(), args: chromiumArgs, timeout: PATIENCE });

  return {
    async newPage({ width, height, language }) {
      const page = await browser.newPage({ viewport: { width, height }, hasTouch: true });
      page.setDefaultTimeout(PATIENCE);
      const complaints = new Set<string>();
      page.on('console', (message) => {
        const text = message.text();
        if (['error', 'warning'].includes(message.type()) && !isExpected(text)) complaints.add(inSources(text, mapOf));
      });
      page.on('pageerror', (error) => complaints.add(inSources(error.stack ?? String(error), mapOf)));
      await page.addInitScript(`localStorage.setItem('language', '${language}')`);
      await page.goto(address);
      await page.waitForFunction('window.playScript');
      return {
        page,
        run: <Result>(script: string) =>
          page.evaluate<Result>(script).catch((error: Error) => {
            const [message, ...stack] = inSources(error.message.replace('page.evaluate: ', ''), mapOf).split('\n');
            throw Object.assign(new Error(message), { stack: [message, ...stack].join('\n') });
          }),
        takeComplaints() {
          const heard = [...complaints];
          complaints.clear();
          return heard;
        },
        close: () => page.close(),
      };
    },
    async close() {
      await browser.close();
      server.close();
    },
  };
}

/** Built in memory: for a whole page that takes a fraction of what a development server needs, which hands over file by file. */
async function buildToPlay(): Promise<ReadonlyMap<string, string | Uint8Array>> {
  const settings = { write: false, minify: false, sourcemap: 'hidden', reportCompressedSize: false } as const;
  const { output } = (await build({ mode: 'play', logLevel: 'error', build: settings })) as Rolldown.RolldownOutput;
  return new Map(output.map((file) => [file.fileName, file.type === 'chunk' ? file.code : file.source]));
}

/** One page, for a tool: prints what the game complains about, and closes everything after `use`. */
export async function withGame(view: View, use: (page: GamePage) => Promise<void>): Promise<void> {
  const game = await openGame();
  try {
    const page = await game.newPage(view);
    await use(page).finally(() => page.takeComplaints().forEach((complaint) => console.log(complaint)));
  } finally {
    await game.close();
  }
}
