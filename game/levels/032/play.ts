import type { Play, Player } from '../../../player/player';
import { goodsRecipe } from './recipe';

async function pour({ take, lift, wait, moment }: Player, name: string, isShown = false): Promise<void> {
  const moveTip = await take(name);
  await moveTip('托盘');
  await wait(0.4);
  // So much of it as the list says.
  if (isShown) moment('托盘', 'labNum', `row-${name}`);
  await lift();
  await wait(0.8);
}

export const win: Play = async (player) => {
  const { follow, take, lift, wait, moment } = player;
  for (const [name, { totalNum, singleNum }] of Object.entries(goodsRecipe)) {
    const times = Math.ceil(totalNum / singleNum - 1e-9);
    for (let time = 1; time <= times; time++) await pour(player, name, name === '纯牛奶' && time === times);
  }
  const stir = await take('搅拌棍');
  await stir('托盘');
  await wait(0.3);
  moment();
  await lift();
  await wait(3);
  await follow();
  // Until the cat has it.
  await wait(3);
};

/** One pour too early is forgiven. */
export const lose: Play = async (player) => {
  for (const name of ['纯牛奶', '炼乳', '炼乳']) await pour(player, name);
  await player.giveUp();
};
