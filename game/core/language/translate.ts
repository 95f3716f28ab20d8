/** The texts of one entry by language; its key is the Chinese source text, with "xx" where that holds a number. */
export type Translations = Record<string, Partial<Record<string, string>>>;

const CHINESE = /[\u4e00-\u9fff]/;
const NUMBERS = /\d+/g;
const NUMBER_PLACE = 'xx';

/** Null when the table knows nothing of the text. */
export function translate(text: string, table: Translations, language: string): string | null {
  if (!CHINESE.test(text)) return null;
  const numbers = text.match(NUMBERS) ?? [];
  const template = text.replace(NUMBERS, NUMBER_PLACE);
  const translated = table[template]?.[language] ?? replaceParts(template, table, language);
  return translated === template ? null : withNumbers(translated, numbers);
}

/** For texts that the game puts together, such as a tool's name before its time. Keys are tried in the table's order. */
function replaceParts(template: string, table: Translations, language: string): string {
  const keys = Object.keys(table).filter((key) => template.includes(key));
  if (keys.length === 0) console.log('不存在翻译', template);
  return keys.reduce((text, key) => text.replace(key, () => table[key]![language] ?? key), template);
}

/** A translation may name its numbers, {0} being the first, where it changes their order. */
function withNumbers(text: string, numbers: readonly string[]): string {
  return numbers.reduce((filled, number, i) => {
    const named = `{${i}}`;
    return filled.replace(filled.includes(named) ? named : NUMBER_PLACE, number);
  }, text);
}
