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
export const lose: Play = async ({ misuse, wait }) => {
  await wait(INTRO);
  await misuse('绑带_7', '绑带');
};
