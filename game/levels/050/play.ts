import type { Play } from '../../../player/player';

export const win: Play = async ({ follow, press, slide, lift, wait, look, middleOf, pointAt, drag, childrenOf }) => {
  await follow();
  await wait(0.6);
  const { x, y } = middleOf(look('虾线'));
  pointAt('虾线', 'down');
  await press({ x, y });
  await slide({ x, y: 4 });
  await lift();
  await wait(2);
  await follow({ rest: 0.5 });
  const cook = async (holder: string): Promise<void> => {
    const things = childrenOf(holder).filter(({ isDraggable }) => isDraggable);
    for (const [index, thing] of things.entries()) {
      if (index === 0) pointAt(thing, 'opening');
      await drag(thing).onto('opening');
    }
  };
  await cook('xiaNode');
  await cook('配菜');
  await follow({ rest: 0.5 });
  pointAt('level50Map2/锅盖', 'opening');
  await drag('level50Map2/锅盖').onto('opening');
  await wait(0.6);
  // Photographs show dinner.
  await follow({ rest: 2.4 });
};

/** One tool out of its turn is forgiven. */
export const lose: Play = ({ misuse }) => misuse('刷子_2', 'roleNode');
