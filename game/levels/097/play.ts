import type { Play } from '../../../player/player';
import { words } from './word-texts';
import { wayOf } from './words';

export const win: Play = async ({ press, slide, lift, wait, look, moment }) => {
  await wait(1.4);
  for (const [number, word] of words.entries()) {
    const [first, ...rest] = wayOf(word).map((cell) => look('layout').children[cell]!.worldPosition);
    await press(first!);
    for (const point of rest) await slide(point);
    if (number === 3) moment('layout');
    await lift();
    await wait(0.4);
  }
  await wait(3.4);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
