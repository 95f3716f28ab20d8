import type { Play } from '../../../player/player';

export const win: Play = async ({ follow }) => {
  await follow({ rest: 0.5 });
};

/** One wrong tool is forgiven. */
export const lose: Play = ({ misuse }) => misuse('showItemNode/纱布', 'ticket5');
