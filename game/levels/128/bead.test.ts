import { expect, it } from 'vitest';
import { node, part } from '../../../engine';
import { box, drag, openLevel, pass } from '../../gameform/storage/little-level';
import { Bead } from './bead';

const bead = (name: string, x: number) => node(name, { at: [x, -200], size: [60, 60], with: [part(Bead, { needle: '#needle' })] });

it('takes large and small beads only in their order, and those of one size in any', () => {
  const map = openLevel({
    things: [bead('small', -300), bead('small', -100), bead('large', 100)],
    places: [box('small', [0, 100]), box('large', [100, 100]), box('small', [200, 100], [node('needle', { id: 'needle' })])],
  });
  const { hideItemNode: cord, showItemNode, view } = map;
  const [first, second, large] = showItemNode.children.filter((thing) => thing.getComponent(Bead));
  cord.setSize(600, 300);
  for (const one of [first!, second!, large!]) Object.assign(one.getComponent(Bead)!, { anywhereOn: cord, into: view });
  const threaded = () => view.children.filter((one) => one.getComponent(Bead)).map(({ x }) => Math.round(x));

  drag(large!, [0, 0]);
  pass(1);
  expect([threaded(), large!.x]).toEqual([[], 100]);
  for (const one of [second!, large!, first!]) {
    drag(one, [0, 0]);
    pass(1);
  }
  expect(threaded()).toEqual([0, 100, 200]);
});
