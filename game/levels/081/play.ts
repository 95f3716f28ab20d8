import type { Play } from '../../../player/player';
import type { levelMap81 } from './map';
import { LetterTile } from './tile';

export const win: Play = async ({ tap, wait, waitUntil, level, childrenOf, look, pointAt }) => {
  const map = level() as levelMap81;
  await wait(1.3);
  await tap('power');
  let count = 0;
  while (!look('gameEndLayer').active) {
    await waitUntil('a letter is due', () => map.due !== undefined || look('gameEndLayer').active);
    if (map.due === undefined) break;
    await wait(0.45);
    const tile = childrenOf('tiles').find((node) => node.active && node.getComponent(LetterTile)!.letter === map.due)!;
    if (++count === 4) pointAt(tile);
    await tap(tile);
  }
  await wait(1.2);
  await tap('btnOk');
  await wait(2.5);
};
