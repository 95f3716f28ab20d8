import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // Who has got so far knows where earrings go.
  await follow({ shows: (_, done) => done < 9 });
  // The garden, the petals and the clapperboard.
  await wait(3);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('口红').onto('口红ticket');
  await giveUp();
};
