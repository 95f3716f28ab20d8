import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { chineseLetters, cutChinese, filesWithTexts } from './letters/chinese.js';

const NAME = 'chinese-letters';

/** Lets the game import "chinese-letters": the letters of all its Chinese texts, cut out of their typeface whenever texts change. */
export function cutChineseLetters(): Plugin {
  return {
    name: NAME,
    resolveId: (id) => (id === NAME ? `\0${NAME}` : null),
    async load(id) {
      if (id !== `\0${NAME}`) return null;
      for (const file of filesWithTexts()) this.addWatchFile(resolve(file));
      const { first, others } = chineseLetters();
      const files = { first: await cutChinese('first', first), others: await cutChinese('others', others) };
      const line = ([name, file]: string[]) => `export { default as ${name} } from ${JSON.stringify(`${resolve(file!)}?url`)};`;
      return Object.entries(files).map(line).join('\n');
    },
  };
}
