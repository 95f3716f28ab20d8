import type { Node } from '../../../engine';
import type { Play } from '../../../player/player';
import { SlidingDoors } from './doors';

export const win: Play = async ({ childrenOf, drag, lift, look, middleOf, moment, press, slide, tap, wait }) => {
  const places = childrenOf('hideItemNode');
  const box = look('boxNode');
  const loose = () => childrenOf('placeNode').find(({ active }) => active);
  const isOpen = (pane: Node): boolean => pane.getComponent(SlidingDoors)!.isClick;
  for (let round = 0; round < 40 && (box.active || loose()); round++) {
    if (box.active) await tap(box);
    await wait(0.6);
    const shoe = loose();
    if (!shoe) continue;
    const index = places.findIndex(({ name }) => name === shoe.name);
    if (index < 0) {
      await press(middleOf(shoe));
      const { y } = middleOf(shoe);
      await slide({ x: 150, y });
      if (shoe.name === '女鞋子31') moment('cushion', 'boxNode');
      await slide({ x: 30, y });
      await lift();
      continue;
    }
    const pane = look(`doorNode/玻璃门${Math.floor(index / 2) + 1}`);
    // An open pane may lie before it.
    if (!isOpen(pane)) {
      await press(middleOf(pane));
      await lift();
    }
    await wait(0.4);
    if (index === 0) moment();
    await drag(shoe).onto(places[index]!);
    if (index === 0) moment();
  }
  for (const pane of childrenOf('doorNode').filter(isOpen)) {
    await tap(pane);
    await wait(0.4);
  }
  moment();
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
