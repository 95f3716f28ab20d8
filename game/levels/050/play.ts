import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, press, slide, lift, wait, look, middleOf, moment, tap, drag, childrenOf }) => {
  await follow();
  await wait(0.6);
  const { x, y } = middleOf(look('虾线'));
  await press({ x, y });
  await slide({ x, y: y - 80 });
  moment();
  await slide({ x, y: 4 });
  await lift();
  await wait(2);
  await tap('开火');
  moment();
  const pour = async (name: string): Promise<void> => {
    const bottle = middleOf(look(`调料/${name}`));
    const wok = middleOf(look('opening'));
    await press(bottle);
    await slide({ x: wok.x - 60, y: wok.y - 40 });
    await wait(0.4);
    moment();
    await lift();
    await wait(1);
  };
  const cook = async (holder: string): Promise<void> => {
    const things = childrenOf(holder).filter(({ isDraggable }) => isDraggable);
    for (const [index, thing] of things.entries()) {
      await drag(thing).onto('opening');
      if (index === things.length - 2) moment();
    }
  };
  await pour('油');
  await cook('xiaNode');
  await cook('配菜');
  for (const name of ['老抽', '料酒', '十三香', '生抽', '啤酒']) await pour(name);
  await drag('level50Map2/锅盖').onto('opening');
  await wait(0.6);
  moment();
  await tap('开火');
  // Photographs show dinner.
  await wait(3);
};

/** One tool out of its turn is forgiven. */
export const lose: Play = async ({ drag, giveUp }) => {
  for (let times = 0; times < 2; times++) await drag('刷子_2').onto('roleNode');
  await giveUp();
};
