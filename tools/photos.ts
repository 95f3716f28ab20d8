/**
 * Plays levels to their win and makes their hint pictures and card pictures of it, in both languages:
 *   npm run photos -- 1 2 16
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Sharp } from 'sharp';
import { allLanguages } from '../game/core/language/languages';
import { levels } from '../game/sheets/levels';
import type { Photographs } from '../player/photographs';
import { openGame, type Game } from './game-page';
import { cardFile, cardOf } from './photos/card';
import { hintPages } from './photos/hint-pages';
import { drawLevels } from './steps';

const QUALITY = 80;

async function save(picture: Sharp, file: string): Promise<void> {
  mkdirSync(dirname(file), { recursive: true });
  const { size } = await picture.webp({ quality: QUALITY, smartSubsample: true }).toFile(file);
  console.log(`${file}  ${Math.round(size / 1024)} kB`);
}

async function photograph(game: Game, level: number): Promise<void> {
  const pages = levels.find(({ id }) => id === level)?.hints ?? 1;
  const folder = `game/levels/${String(level).padStart(3, '0')}/photos`;
  const { run, close, takeComplaints } = await game.newPage({ width: 1334, height: 750, language: 'en' });
  const { moments, card } = await run<Photographs>(`photograph(${level})`);
  for (const language of allLanguages) {
    for (const [index, hint] of (await hintPages(moments, language, pages)).entries()) {
      await save(hint, `${folder}/texture_${language}/bigImg/level${level}Tips${pages > 1 ? index + 1 : ''}.webp`);
    }
  }
  await save(cardOf(card), cardFile(level));
  for (const complaint of takeComplaints()) console.log(complaint);
  await close();
}

const wanted = process.argv.slice(2).map(Number);
if (!(await drawLevels(wanted.map(String)))) process.exit(1);
const game = await openGame();
for (const level of wanted) {
  await photograph(game, level).catch((error: Error) => {
    process.exitCode = 1;
    console.error(`level ${level}: ${error.stack}`);
  });
}
await game.close();
