import type { Play } from '../../../player/player';
import type { levelMap59 } from './map';

/** The others are cleaned in the same way. */
const shown = ['电风扇_1', '风扇外壳_2', '风扇叶_3'];

export const win: Play = async ({ drag, follow, level, moment, tap, wait }) => {
  await follow({ shows: ({ tool }) => shown.slice(tool ? 1 : 0).includes((level() as levelMap59).roleNode.name) });
  await drag('插头').onto('插头2');
  moment();
  await tap('按钮_2');
  // Photographs show who sings into the wind.
  await wait(2.6);
};

/** The plug goes in last: the first mistake is forgiven. */
export const lose: Play = ({ misuse }) => misuse('插头', '插头2');
