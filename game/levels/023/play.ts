import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, wait }) => {
  await follow({ rest: 0.6, shows: ({ tool }) => tool !== '毛巾_8' });
  // He has opened his eyes.
  await wait(1.6);
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('毛巾_8', 'ticket7');
