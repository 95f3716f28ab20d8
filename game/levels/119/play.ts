import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  // The gum below says itself what takes it off.
  await follow({ shows: ({ tool }) => tool !== '铲子_7' });
  await wait(2.2);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('刷子_2', 'ticket1');
