import type { Play } from '../../../player/player';

const OVER_THE_EDGE = { x: 540, y: 740 };

export const win: Play = async ({ follow, lift, look, middleOf, moment, press, slide, wait }) => {
  await follow({ shows: (_step, done) => done < 6 });
  await press(middleOf(look('地毯')));
  await slide({ x: OVER_THE_EDGE.x, y: OVER_THE_EDGE.y - 140 });
  moment();
  await slide(OVER_THE_EDGE);
  await lift();
  await wait(2.6);
  await follow({ shows: (_step, done) => done === 14 });
  // The cat is hugged.
  await wait(2.3);
};
