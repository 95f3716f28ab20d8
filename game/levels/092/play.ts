import type { Play } from '../../../player/player';
import type { levelMap92 } from './map';

const SCOOPS = 1.1;
const POURS = 0.6;

/** The hint shows the first customer: the order, a full ladle, and the plate. */
const WHOLE = ['plate', 'order', 'trays/drumstick'] as const;

export const win: Play = async (player) => {
  const { level, look, moment, tap, wait, waitUntil } = player;
  const map = level() as levelMap92;
  const meat = ['drumstick', 'pork', 'shrimp'];
  const greens = ['broccoli', 'carrots', 'bokChoy'];
  for (let customer = 0; customer < 3; customer++) {
    const shows = customer === 0 ? () => moment(...WHOLE) : () => {};
    await waitUntil('somebody who is hungry', () => map.isServing);
    await wait(0.5);
    shows();
    for (let place = 1; place <= 4; place++) {
      await tap(look(`trays/${map.isMeat ? meat[place - 1] : greens[place - 2]}`));
      await wait(SCOOPS);
      if (place === 1) shows();
      await tap(look(`plate/${place}`));
      await wait(POURS);
    }
    await wait(0.3);
    shows();
  }
  // Photographs show the cat with its fish.
  await wait(4.5);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
