import type { Play } from '../../../player/player';
import type { levelMap92 } from './map';

const SCOOPS = 1.1;
const POURS = 0.6;
/** The hint shows the first customer: the order, a full ladle, and the plate. */
const WHOLE = ['plate', 'order', 'trays/drumstick'] as const;

export const win: Play = async (player) => {
  const { childrenOf, level, look, moment, tap, wait, waitUntil } = player;
  const map = level() as levelMap92;
  const dishes = { meat: ['drumstick', 'pork', 'shrimp'], greens: ['broccoli', 'carrots', 'bokChoy'] };
  for (let helping = 0; !map.isSettled; helping++) {
    await waitUntil('somebody who is hungry', () => map.isServing || map.isSettled);
    if (map.isSettled) break;
    await wait(helping === 0 ? 0.5 : 0);
    if (helping === 0) moment(...WHOLE);
    if (!map.loaded) {
      await tap(look(`trays/${dishes[map.isMeat ? 'meat' : 'greens'][helping % 3]}`));
      await wait(SCOOPS);
    }
    if (helping === 0) moment(...WHOLE);
    const free = childrenOf('plate').find(({ children }) => children.length === 0);
    if (free) await tap(free);
    await wait(POURS);
    if (helping === 3) moment(...WHOLE);
  }
  // Photographs show the cat with its fish.
  await wait(4.5);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
