import type { Play } from '../../../player/player';

export const win: Play = async ({ follow }) => {
  await follow({ rest: 0.5 });
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  for (let times = 0; times < 2; times++) {
    await drag('showItemNode/纱布').onto('ticket5');
    await wait(0.5);
  }
  await giveUp();
};
