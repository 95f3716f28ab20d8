import { words, type Word } from './word-texts';

/** Some things are heard when they are found. */
export const heard: readonly string[] = ['小提琴', '貓頭鷹', '腳踏車', '機器人', '聖誕樹'];

/** Which letter of which word lies where. */
const plan = `
   1a  1b  2b  2a 25b 25a 24b 24c 23a
   3a  1c  2c 18c 19b 20c 24a 23c 23b
   3b  3c 17b 18b 19a 20b 20a 21c 22b
   4b  4a 17a 18a 16a 26a 21a 21b 22a
   4c  5c  5b 16c 16b 26b 15a 14b 14a
   6b  6a  5a  9c 10c 26c 15b 14c 13c
   7b  7c  9a  9b 10b 11b 11c 12c 13b
   7a  8c  8b  8a 10a 11a 12a 12b 13a`;

interface Cell {
  word: Word;
  letter: string;
}

/** Row by row. */
export const cells: readonly Cell[] = plan
  .trim()
  .split(/\s+/)
  .map((code) => {
    const word = words[parseInt(code) - 1]!;
    return { word, letter: word.ft['abc'.indexOf(code.slice(-1))]! };
  });

/** Its cells, in the order in which it is read. */
export const wayOf = (word: Word): number[] => [...word.ft].map((letter) => cells.findIndex((cell) => cell.letter === letter));
