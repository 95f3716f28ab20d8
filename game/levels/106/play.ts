import type { Play } from '../../../player/player';
import { simmer } from './cooking';

export const win: Play = async ({ follow, wait }) => {
  // By then everybody knows the switch.
  await follow({ rest: 0.4, shows: ({ does }) => does !== simmer });
  await wait(2.2);
};

/** The egg before the oil: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse }) => {
  await follow({ until: ({ tool }) => tool === '油瓶' });
  await misuse('滤网', '锅');
};
