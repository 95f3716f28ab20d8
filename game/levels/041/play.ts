import type { Play, Player } from '../../../player/player';

/** Until the cat has come. */
const ARRIVES = 2.4;
const FILLS = 7;

async function squeeze({ press, slide, lift, look, middleOf, moment, wait }: Player, bottle: string): Promise<void> {
  await press(middleOf(look(bottle)));
  const { x, y } = middleOf(look('ticket1'));
  await slide({ x, y: y + 190 });
  moment();
  await lift();
  await wait(1);
}

export const win: Play = async (player) => {
  const { follow, lift, look, middleOf, moment, pointAt, press, slide, tap, wait } = player;
  await wait(ARRIVES);
  pointAt('水龙头');
  await tap('水龙头');
  await wait(FILLS);
  const { x, y } = middleOf(look('水动画'));
  await press(middleOf(look('鸭子_1')));
  await slide({ x: x + 150, y });
  moment();
  await lift();
  await wait(0.5);
  await squeeze(player, '泡沫液_3');
  await follow({ rest: 0.6, until: ({ tool }) => tool === '护毛素_4' });
  await squeeze(player, '护毛素_4');
  // It is brushed and showered as before, and dries in any case.
  await follow({ rest: 0.8, shows: ({ tool }) => !['刷子_2', '花洒_5', '吹风机_7'].includes(tool!) });
  // It has shaken itself.
  await wait(1.5);
};

/** One wrong tool is forgiven. */
export const lose: Play = async ({ misuse, wait }) => {
  await wait(ARRIVES);
  await misuse('毛巾_6', 'ticket1');
};
