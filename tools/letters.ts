/**
 * Cuts the letters of the game's English out of their typeface: `npm run letters`. The Chinese ones follow the game's texts and
 * are cut by themselves: see letters/chinese.ts.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const TYPEFACE = '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2';
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const SIGNS = ` .,:;!?'"’“”…–-+×/%&()#=`;
/** The renderer measures with them how high a line is. */
const MEASURED = '|ÉqÅM';
/** In the font's table of names: whose it is, and its licence. */
const CREDITS = [0, 13, 14];
const file = 'game/resources/letters.woff2';

const whole = readFileSync(createRequire(import.meta.url).resolve(TYPEFACE));
const letters = await subsetFont(whole, LETTERS + SIGNS + MEASURED, {
  targetFormat: 'woff2',
  preserveNameIds: CREDITS,
  keepFeatures: ['kern'],
  noHinting: true,
});
writeFileSync(file, letters);
console.log(`${file}  ${(letters.length / 1024).toFixed(1)} kB`);
