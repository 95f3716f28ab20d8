import type { Play } from '../../../player/player';

/** Until the cow has complained and holds out her hoof. */
const INTRO = 2.4;

export const win: Play = async ({ follow, wait }) => {
  await wait(INTRO);
  await follow({ until: ({ tool }) => tool === '绑带_7' });
  // The foam soaks in.
  await wait(1.2);
  await follow();
  // The cat has been licked.
  await wait(2);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  await wait(INTRO);
  for (let times = 0; times < 2; times++) await drag('绑带_7').onto('绑带');
  await giveUp();
};
