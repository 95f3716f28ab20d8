import type { Play } from '../../../player/player';
import { win as makeUp } from '../076/play';

export { lose } from '../076/play';

export const win: Play = async (player) => {
  await makeUp(player);
  // Until he is there.
  await player.wait(1);
};
