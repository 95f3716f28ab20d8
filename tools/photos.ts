/**
 * Plays levels to their win and makes their hint pictures and card pictures of it, in both languages:
 *   npm run photos -- 1 2 16
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import sharp, { type Sharp } from 'sharp';
import { levels } from '../game/sheets/levels';
import type { Photographs } from '../player/photographs';
import { withGame } from './game-page';
import { bytes, hintPages } from './photos/hint-pages';

/** As large as a sharp phone's level list shows it. */
const CARD = { width: 528, height: 362 };
const QUALITY = 80;

async function save(picture: Sharp, file: string): Promise<void> {
  mkdirSync(dirname(file), { recursive: true });
  const { size } = await picture.webp({ quality: QUALITY, smartSubsample: true }).toFile(file);
  console.log(`${file}  ${Math.round(size / 1024)} kB`);
}

for (const level of process.argv.slice(2).map(Number)) {
  const pages = levels.find(({ id }) => id === level)?.hints ?? 1;
  const folder = `game/levels/${String(level).padStart(3, '0')}/photos`;
  await withGame({ width: 1334, height: 750, language: 'en' }, async ({ run }) => {
    const { moments, solved } = await run<Photographs>(`photograph(${level})`);
    for (const language of ['en', 'ft'] as const) {
      for (const [index, hint] of (await hintPages(moments, language, pages)).entries()) {
        await save(hint, `${folder}/texture_${language}/bigImg/level${level}Tips${pages > 1 ? index + 1 : ''}.webp`);
      }
    }
    await save(sharp(bytes(solved)).resize({ ...CARD, fit: 'cover' }), `game/homeform/photos/texture/levelSelect/imgIcon${level}.webp`);
  });
}
