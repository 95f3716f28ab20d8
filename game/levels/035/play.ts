import type { Play } from '../../../player/player';

const PASSES = 3;
const PUMPS = 2.8;

export const win: Play = async ({ childrenOf, follow, hold, lift, look, middleOf, moment, pointAt, press, slide, wait, workOn }) => {
  const bin = look('垃圾桶_1');
  for (const [index, piece] of childrenOf('dropItemNode').entries()) {
    await press(middleOf(piece));
    workOn(bin);
    await slide(middleOf(bin));
    if (index === 2) moment();
    await lift();
  }
  await wait(0.6);
  // The later passes are done in the same way.
  for (let pass = 0; pass < PASSES; pass++) {
    await follow({ shows: (_step, done) => done < 4 || done === 7 });
    await wait(PUMPS);
  }
  await wait(0.8);
  pointAt('消防栓_9');
  await hold('消防栓_9', 1.5);
  // Photographs show who has waited for it.
  await wait(8.4);
};
