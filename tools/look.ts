/**
 * Plays and photographs the game from the command line:
 *   npm run look -- 12                       level 12 as it begins, in shots/look.png
 *   npm run look -- 12 "await drag('comb').onto('hideItemNode/comb'); shot('placed')"
 *   npm run look -- home "await tap('btnPlayGame'); await wait(2); shot('list')"
 *   npm run look -- 12 "atPace(1000, 0.4); await follow(); console.warn(level().countdownNum)"   by a slow hand
 * The script has everything of player/player.ts in scope. Options before it: --lang=ft, --size=812x375.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import type { Language } from '../game/core/language/languages';
import { withGame } from './game-page';
import { drawLevels } from './steps';

const args = process.argv.slice(2);
const option = (name: string, fallback: string) => args.find((arg) => arg.startsWith(`--${name}=`))?.split('=')[1] ?? fallback;
const [place = 'home', script = "shot('look')"] = args.filter((arg) => !arg.startsWith('--'));
const [width, height] = option('size', '1334x750').split('x').map(Number) as [number, number];

mkdirSync('shots', { recursive: true });
await drawLevels([place]);
await withGame({ width, height, language: option('lang', 'en') as Language }, async ({ page, run }) => {
  await page.exposeFunction('savePicture', (name: string, url: string) => {
    writeFileSync(`shots/${name}.png`, Buffer.from(url.split(',')[1]!, 'base64'));
    console.log(`shots/${name}.png`);
  });
  await run(`playScript(${JSON.stringify(place)}, ${JSON.stringify(script)})`);
});
