import type { Play } from '../../../player/player';
import type { levelMap59 } from './map';

/** The others are cleaned in the same way. */
const shown = ['风扇外壳_2', '风扇叶_3'];

export const win: Play = async (player) => {
  const { tap, drag, follow, wait, childrenOf, moment, middleOf, press, slide, lift, level } = player;
  for (const screw of childrenOf('screwNode')) await tap(screw);
  await wait(1.2);
  const parts = childrenOf('fanPartNode').reverse();
  for (const part of parts) {
    const { x, y } = middleOf(part);
    await press({ x: x + 60, y });
    await slide({ x: x + 260, y });
    if (part === parts[0]) moment();
    await lift();
    await wait(0.7);
  }
  await follow({ shows: () => shown.includes((level() as levelMap59).washItem.name) });
  await wait(1.6);
  const places = [...childrenOf('fanPartNode'), ...childrenOf('screwNode')];
  for (const part of childrenOf('itemPartNode')) {
    const place = middleOf(places.find(({ name, active }) => name === part.name && !active)!);
    await press(middleOf(part));
    await slide({ x: place.x - 130, y: place.y });
    if (part.name === '扇叶') moment();
    await slide(place);
    await lift();
  }
  await wait(1);
  await drag('插头').onto('插头2');
  moment();
  await tap('按钮_2');
  // Photographs show who sings into the wind.
  await wait(2.2);
};

/** The plug goes in last: the first mistake is forgiven. */
export const lose: Play = async ({ drag, giveUp, wait }) => {
  for (let times = 0; times < 2; times++) {
    await drag('插头').onto('插头2');
    await wait(0.5);
  }
  await giveUp();
};
