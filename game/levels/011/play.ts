import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, drag, wait, moment }) => {
  await follow({ shows: (_step, done) => done < 6 });
  moment();
  await drag('地毯').to({ x: 540, y: 740 });
  await wait(2);
  await follow({ shows: (_step, done) => done === 14 });
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
