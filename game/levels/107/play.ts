import type { Play } from '../../../player/player';
import { recipes } from './recipes';

/** The hint shows how the second seal is made: it is painted as well. */
const first = recipes[0]!.melts.length + 3;
const second = first + recipes[1]!.melts.length + 4;

export const win: Play = async ({ follow, wait }) => {
  await follow({ shows: (_, done) => done >= first && done < second });
  await wait(4.4);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
