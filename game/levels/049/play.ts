import type { Play } from '../../../player/player';
import { BIN } from './bin';
import type { levelMap49 } from './map';

/** The others are washed in the same way. */
const shown = ['冰箱_1', '隔板_3', 'wallNode'];

export const win: Play = async ({ childrenOf, drag, follow, level, pointAt, wait }) => {
  const shows = () => shown.includes((level() as levelMap49).roleNode.name);
  pointAt('门2');
  await follow({ shows: () => false });
  await wait(0.6);
  pointAt(BIN, 'binPlace');
  await drag(BIN).onto('binPlace');
  await follow({ shows, until: ({ things }) => things === 'cleanParts' });
  await wait(1.5);
  pointAt(childrenOf('cleanParts')[0]!, childrenOf('placesNode')[0]!);
  await follow({ shows: () => false });
};

/** One tool out of its turn is forgiven. */
export const lose: Play = ({ misuse }) => misuse('海绵擦_4', '冰箱_1');
