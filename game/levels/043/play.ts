import type { Node } from '../../../engine';
import type { Play } from '../../../player/player';
import { SlidingDoors } from './doors';

export const win: Play = async ({ childrenOf, drag, look, middleOf, pointAt, tap, wait }) => {
  const places = childrenOf('hideItemNode');
  const panes = childrenOf('doorNode');
  const box = look('boxNode');
  const loose = () => childrenOf('placeNode').filter(({ active }) => active);
  let shown = 0;
  const isOpen = (pane: Node): boolean => pane.getComponent(SlidingDoors)!.isClick;
  for (let round = 0; round < 40 && (box.active || loose().length > 0); round++) {
    if (round === 0) pointAt(box);
    if (box.active) await tap(box);
    await wait(0.6);
    // One may lean on the pane that another one needs.
    const shoes = loose();
    const shoe = shoes[round % shoes.length];
    if (!shoe) continue;
    const index = places.findIndex(({ name }) => name === shoe.name);
    if (index < 0) {
      if (shoe.name === '女鞋子31') pointAt(shoe, 'left');
      await drag(shoe).to({ x: 30, y: middleOf(shoe).y });
      continue;
    }
    const pane = panes[Math.floor(index / 2)]!;
    // One that is open may stand before it.
    for (const other of panes.filter((one) => one !== pane && isOpen(one))) {
      await tap(other);
      await wait(0.4);
    }
    if (!isOpen(pane)) {
      if (shown++ === 0) pointAt(pane, null, shoe);
      await tap(pane);
    }
    await wait(0.4);
    if (shown++ === 1) pointAt(shoe, places[index]!);
    await drag(shoe).onto(places[index]!);
  }
  const open = panes.filter(isOpen);
  pointAt(open[0]!, null, ...open);
  for (const pane of open) {
    await tap(pane);
    await wait(0.4);
  }
};
