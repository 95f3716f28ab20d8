import type { Node } from '../../../engine';
import type { Play } from '../../../player/player';
import { words, type Word } from './word-texts';
import { wayOf } from './words';

/** It lies beside its card: the hint shows how it is found. */
const shown = words[2]!;

export const win: Play = async ({ press, slide, lift, wait, childrenOf, pointAt }) => {
  const lettersOf = (word: Word): Node[] => wayOf(word).map((cell) => childrenOf('layout')[cell]!);
  await wait(1.4);
  for (const word of words) {
    const letters = lettersOf(word);
    if (word === shown) pointAt(letters[0]!, letters[1]!);
    await press(letters[0]!.worldPosition);
    for (const letter of letters.slice(1)) await slide(letter.worldPosition);
    await lift();
    await wait(0.4);
  }
  await wait(3.4);
};
