import type { Play } from '../../../player/player';
import { kinds } from './fruits';

/** The large ones first; the last orange comes last. */
export const win: Play = async ({ moment, pointAt, tap, wait }) => {
  await wait(1.5);
  const [berries, kiwis, mangosteens, oranges] = kinds;
  const drop = async (kind: typeof berries, count: number): Promise<void> => {
    for (let index = 0; index < count; index++) {
      await tap(kind!.button);
      await wait(kind === oranges ? 2.6 : 0.8);
    }
  };
  pointAt(mangosteens!.button, null, 'jarFront');
  await drop(oranges, 1);
  await drop(mangosteens, 3);
  await drop(kiwis, 3);
  await drop(berries, 7);
  pointAt('jarFront');
  await tap('jarFront');
  await wait(2.4);
  await drop(berries, 7);
  await tap('jarFront');
  await wait(2.5);
  await tap(oranges!.button);
  await wait(1.1);
  moment('jarFront', 'cat');
  await wait(6.4);
};
