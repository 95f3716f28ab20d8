import { expect, it } from 'vitest';
import { node, part } from '../../../engine';
import { box, drag, openLevel, pass } from '../../gameform/storage/little-level';
import { Handful } from './handful';

const bead = (name: string, x: number) => node(name, { at: [x, -200], size: [40, 40], with: [part(Handful, {})] });

it('takes all of a heap along, and puts it away together', () => {
  const map = openLevel({
    things: [bead('red', -300), bead('blue', -255), bead('far', -100)],
    places: [box('red', [0, 100]), box('blue', [300, 100]), box('far', [-200, 100])],
  });
  const { hideItemNode: jewelBox, showItemNode } = map;
  const [red, blue, far] = showItemNode.children.filter((thing) => thing.getComponent(Handful));
  jewelBox.setSize(600, 60);
  for (const one of [red!, blue!, far!]) one.getComponent(Handful)!.anywhereOn = jewelBox;
  const places = () => [red!, blue!, far!].map(({ x, y }) => [Math.round(x), Math.round(y)]);

  drag(red!, [-50, -300]);
  pass(1);
  expect(places()).toEqual([[-50, -300], [-5, -300], [-100, -200]]); // prettier-ignore
  // The other one hangs over the rim.
  drag(red!, [280, 0]);
  pass(1);
  expect(places()).toEqual([[0, 100], [300, 100], [-100, -200]]); // prettier-ignore
});
