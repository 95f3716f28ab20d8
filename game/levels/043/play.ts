import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, lift, look, middleOf, moment, press, slide, tap, wait }) => {
  const places = childrenOf('hideItemNode');
  while (look('boxNode').active) {
    await tap('boxNode');
    await wait(0.6);
    const shoe = childrenOf('placeNode').find(({ active }) => active);
    if (!shoe) continue;
    const index = places.findIndex(({ name }) => name === shoe.name);
    if (index < 0) {
      await press(middleOf(shoe));
      await slide({ x: 30, y: middleOf(shoe).y });
      if (shoe.name === '女鞋子31') moment();
      await lift();
      continue;
    }
    const pane = `doorNode/玻璃门${Math.floor(index / 2) + 1}`;
    await tap(pane);
    await wait(0.4);
    if (index === 0) moment();
    await drag(shoe).onto(places[index]!);
    if (index === 0) moment();
    await tap(pane);
    await wait(0.4);
  }
  moment();
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
