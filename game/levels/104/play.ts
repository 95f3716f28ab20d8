import type { Play, Player } from '../../../player/player';

const drawSilk = async ({ follow, lift, look, moment, press, slide, wait }: Player): Promise<void> => {
  await follow({ rest: 0.8 });
  const { x, y } = look('莲藕杆').worldPosition;
  await press({ x, y });
  await slide({ x: x + look('莲藕杆').worldBox.width * 0.5, y });
  moment();
  await slide({ x: x + look('莲藕杆').worldBox.width, y });
  await lift();
  await wait(1.2);
};

const pound = async ({ follow, lift, look, pointAt, press, slide, touchPoint, wait }: Player): Promise<void> => {
  await follow({ rest: 0.8 });
  await wait(0.6);
  pointAt('棒子_10', 'up');
  const stone = touchPoint(look('棒子_10'))!;
  await press(stone);
  for (let stroke = 1; stroke <= 3; stroke++) {
    await slide({ x: stone.x, y: stone.y + 120 });
    await slide(stone);
    await wait(0.2);
  }
  await lift();
  await wait(0.8);
};

export const win: Play = async (player) => {
  await drawSilk(player);
  await pound(player);
  await player.follow({ rest: 0.8 });
  await player.wait(2.2);
};

/** Ginger before the oil: one such mistake is forgiven. */
export const lose: Play = async (player) => {
  const { follow, misuse, wait } = player;
  await drawSilk(player);
  await follow({ until: ({ tool }) => tool === '芝麻油_1' });
  await wait(1.6);
  await misuse('干姜_4', '锅');
};
