import type { Play } from '../../../player/player';

export const win: Play = async ({ card, follow, lift, look, middleOf, moment, press, slide, wait }) => {
  await press(middleOf(look('钱')));
  await slide(middleOf(look('inRed/钱')));
  moment();
  card('red');
  await lift();
  await wait(0.3);
  await follow({ shows: ({ tool }, done) => done > 0 && tool !== '铅笔' });
  await wait(3);
};
