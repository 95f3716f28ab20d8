import { expect, it } from 'vitest';
import { node, part, type Node } from '../../../engine';
import { box, drag, openLevel, pass, shown } from '../../gameform/storage/little-level';
import type { StorageMap } from '../../gameform/storage/storage-map';
import { Lite } from '../../core/lite';
import { level9DropItem } from './drop-item';

function open(): { map: StorageMap; cup: Node; dear: Node } {
  const dear = node('3', { at: [0, -200], size: [100, 100], with: [part(level9DropItem)] }, [node('盖子'), node('price')]);
  const map = openLevel({ id: 9, things: [box('cup', [-300, 0])], places: [box('cup', [100, 100])], rubbish: [dear], canBeWon: true });
  Object.assign(Lite.ui, { showToast: () => {} });
  return { map, cup: map.showItemNode.child('cup')!, dear: map.dropItemNode.child('3')! };
}

const tap = (thing: Node) => drag(thing, [thing.x, thing.y]);

it('goes back only when everything else is in its place', () => {
  const { map, cup, dear } = open();
  drag(dear, [630, 0]);
  pass(0.5);
  expect([map.itemNumCur, dear.x]).toEqual([0, 630]);
  drag(cup, [100, 100]);
  drag(dear, [630, 0]);
  pass(0.5);
  expect([map.itemNumCur, dear.active]).toEqual([2, false]);
});

it('is opened by the second tap, however late, but by no quick throw', () => {
  const { map, dear } = open();
  tap(dear);
  drag(dear, [200, 0]);
  pass(3);
  expect(Lite.myGame.isLevelOver).toBe(false);
  map.countdownNum = 1;
  tap(dear);
  pass(1.5);
  // Nobody is offered more time for what is lost already.
  expect([Lite.myGame.isLevelOver, shown]).toEqual([false, []]);
  pass(1.5);
  expect(Lite.myGame.isLevelOver).toBe(true);
});
