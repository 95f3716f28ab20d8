import type { Play } from '../../../player/player';
import { recipes } from './recipes';

/** The hint shows how the second seal is made: it is painted as well. */
const [firstCube] = recipes[1]!.melts;
const second = recipes[0]!.melts.length + 3 + recipes[1]!.melts.length + 4;

export const win: Play = async ({ follow, pointAt, wait }) => {
  await follow({ until: ({ tool }) => tool === `方块${firstCube}`, shows: () => false });
  await wait(0.8);
  pointAt(`方块${firstCube}`, '勺位');
  await follow({ shows: ({ at }, done) => at !== '勺位' && done < second });
  await wait(4.4);
};

/** Silver on the seal that wants gold: one such mistake is forgiven. */
export const lose: Play = async ({ follow, misuse, wait }) => {
  await follow({ until: ({ tool }) => tool === '笔1' });
  await wait(0.6);
  await misuse('笔2', '笔1ticket');
};
