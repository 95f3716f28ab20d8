import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // Who has got so far knows where earrings go.
  await follow({ shows: (_, done) => done < 9 });
  // The garden, the petals and the clapperboard.
  await wait(3);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('口红', '口红ticket');
