import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look }) => {
  for (const thing of childrenOf('showItemNode')) await drag(thing).onto(look(`hideItemNode/${thing.name}`));
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
