import type { Play } from '../../../player/player';
import { simmer } from './cooking';

export const win: Play = async ({ follow, wait }) => {
  // By then everybody knows the switch.
  await follow({ rest: 0.4, shows: ({ does }) => does !== simmer });
  await wait(2.2);
};

/** The egg before the oil: one such mistake is forgiven. */
export const lose: Play = async ({ drag, follow, giveUp, wait }) => {
  await follow({ until: ({ tool }) => tool === '油瓶' });
  for (let times = 0; times < 2; times++) {
    await drag('滤网').onto('锅');
    await wait(0.3);
  }
  await giveUp();
};
