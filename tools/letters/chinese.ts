import { existsSync, readdirSync, readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { hash, writeWhole } from '../pictures/files.js';
import { joinFonts, type Part } from './join.js';

/** It comes in slices, each with the letters that are used about equally often. */
const TYPEFACE = 'node_modules/@fontsource-variable/chiron-goround-tc';
const WEIGHT = 700;
/** In the font's table of names: whose it is, and its licence. */
const CREDITS = [0, 13, 14];
const AS_IT_IS = { preserveNameIds: CREDITS, keepFeatures: [], noHinting: true };
/** Fonts are cut anew when the way it is done changes. */
const recipe = ['chinese', 'join'].map((file) => readFileSync(`tools/letters/${file}.ts`, 'utf8')).join('');

/** What home says at first sight. */
const FIRST = ['game/resources/loading/index.ts', 'game/homeform/home/texts.ts'];
const TRANSLATIONS = 'game/resources/config/language.json';
/** Texts in traditional Chinese: one, or a list. */
const IN_CODE = /\bft: *(?:(['"`]).*?\1|\[[^\]]*\])/gs;
/** Around a count, in every language: see the windows that offer videos. */
const AROUND_COUNTS = ['（', '）'];
export const CHINESE = /[\u2e80-\uffef]/g;

/** The files that say something to players. */
export function filesWithTexts(): string[] {
  const code = readdirSync('game', { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.ts$/.test(file));
  return [...code.map((file) => `game/${file.replaceAll('\\', '/')}`), TRANSLATIONS];
}

/** Every Chinese letter and sign that the game writes: the few that are seen first, and all others. */
export function chineseLetters(): { first: string[]; others: string[] } {
  const first = new Set(FIRST.flatMap(lettersIn));
  const all = new Set([...AROUND_COUNTS, ...filesWithTexts().flatMap(lettersIn)]);
  return { first: [...first].sort(), others: [...all].filter((letter) => !first.has(letter)).sort() };
}

function lettersIn(file: string): string[] {
  const content = readFileSync(file, 'utf8');
  const texts =
    file === TRANSLATIONS
      ? Object.values(JSON.parse(content) as Record<string, { ft: string }>).map(({ ft }) => ft)
      : (content.match(IN_CODE) ?? []);
  return texts.join('').match(CHINESE) ?? [];
}

/** Writes a font with only these letters, unless it is there already. Returns its file. */
export async function cutChinese(name: string, letters: readonly string[]): Promise<string> {
  const [font, key] = [`.cache/letters/${name}.woff2`, `.cache/letters/${name}.key`];
  const wanted = hash(recipe + letters.join(''));
  if (existsSync(key) && readFileSync(key, 'utf8') === wanted) return font;
  const joined = joinFonts(await partsWith(letters));
  writeWhole(font, await subsetFont(joined, letters.join(''), { ...AS_IT_IS, targetFormat: 'woff2' }));
  writeWhole(key, wanted);
  return font;
}

async function partsWith(letters: readonly string[]): Promise<Part[]> {
  const slices = JSON.parse(readFileSync(`${TYPEFACE}/unicode.json`, 'utf8')) as Record<string, string>;
  const missing = new Set(letters);
  const parts = Object.entries(slices).map(async ([slice, ranges]) => {
    const here = [...missing].filter((letter) => isIn(ranges, letter.codePointAt(0)!));
    for (const letter of here) missing.delete(letter);
    if (here.length === 0) return [];
    const file = readFileSync(`${TYPEFACE}/files/chiron-goround-tc-${slice.replace(/[[\]]/g, '')}-wght-normal.woff2`);
    const font = await subsetFont(file, here.join(''), { ...AS_IT_IS, targetFormat: 'truetype', variationAxes: { wght: WEIGHT } });
    return [{ font, letters: here }];
  });
  if (missing.size > 0) console.warn(`Players will see these letters in another typeface: ${[...missing].join('')}`);
  return (await Promise.all(parts)).flat();
}

/** Ranges as style sheets have them: "U+4e00,U+4e8c-4e94". */
function isIn(ranges: string, code: number): boolean {
  return ranges.split(',').some((range) => {
    const [from, to = from] = range
      .slice(2)
      .split('-')
      .map((end) => parseInt(end, 16)) as [number, number?];
    return from <= code && code <= to;
  });
}
