import type { Play, Player } from '../../../player/player';
import type { levelMap49 } from './map';

/** The others are washed in the same way. */
const shown = ['冰箱_1', '隔板_3', 'wallNode'];

async function openDoors({ tap, wait }: Player): Promise<void> {
  for (const door of ['门1关', '门2关', '门3关', '门4关']) await tap(door);
  await wait(1.2);
}

export const win: Play = async (player) => {
  const { tap, drag, follow, wait, childrenOf, moment, level } = player;
  const shows = () => shown.includes((level() as levelMap49).washItem.name);
  await openDoors(player);
  await drag('垃圾桶_1').onto('propItemNode');
  const rubbish = childrenOf('rubbishNode');
  for (const piece of rubbish) {
    await drag(piece).onto('垃圾桶_1');
    if (piece === rubbish[1]) moment();
  }
  await follow({ shows });
  const places = childrenOf('disassembleNode');
  for (const part of places) await tap(part);
  await wait(1);
  await follow({ shows });
  await wait(1.6);
  const clean = childrenOf('showPartNode');
  for (const part of clean) {
    if (part === clean[3]) moment();
    await drag(part).onto(places.find(({ name, active }) => name === part.name && !active)!);
  }
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async (player) => {
  const { drag, giveUp } = player;
  await openDoors(player);
  for (let times = 0; times < 2; times++) await drag('海绵擦_4').onto('冰箱_1');
  await giveUp();
};
