import type { Play } from '../../../player/player';
import type { levelMap92 } from './map';

const SCOOPS = 1.1;
const POURS = 0.6;

export const win: Play = async (player) => {
  const { card, childrenOf, level, look, moment, pointAt, tap, wait, waitUntil } = player;
  const map = level() as levelMap92;
  const dishes = { meat: ['drumstick', 'pork', 'shrimp'], greens: ['broccoli', 'carrots', 'bokChoy'] };
  for (let helping = 0; !map.isSettled; helping++) {
    await waitUntil('somebody who is hungry', () => map.isServing || map.isSettled);
    if (map.isSettled) break;
    await wait(helping === 0 ? 0.5 : 0);
    if (!map.loaded) {
      const tray = look(`trays/${dishes[map.isMeat ? 'meat' : 'greens'][helping % 3]}`);
      if (helping === 0) pointAt(tray, null, 'order');
      await tap(tray);
      await wait(SCOOPS);
    }
    const free = childrenOf('plate').find(({ children }) => children.length === 0);
    if (helping === 0 && free) pointAt(free, null, 'ladle');
    if (free) await tap(free);
    await wait(POURS);
    if (helping === 2) card('plate', 'customers/worker/hairFront');
    if (helping === 3) moment('plate');
  }
  // Photographs show the cat with its fish.
  await wait(4.5);
};

/** Nobody wants four helpings of meat: one too many takes the place of what is missing. */
export const lose: Play = async ({ childrenOf, level, tap, wait, waitUntil }) => {
  const map = level() as levelMap92;
  for (const place of childrenOf('plate').slice(0, 4)) {
    await waitUntil('somebody who is hungry', () => map.isServing);
    await tap('trays/pork');
    await wait(SCOOPS);
    await tap(place);
    await wait(POURS);
  }
};
