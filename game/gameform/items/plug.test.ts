import { expect, it } from 'vitest';
import { node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { box, drag, openLevel, press, moveTo } from '../storage/little-level';
import { plugItemNode } from './plug';

it.each([
  ['comes too early and stays stuck', 3, { cuts: 1, count: 0, pulledTo: 200 }],
  ['counts, and can be pulled out again', 2, { cuts: 0, count: 1, pulledTo: 0 }],
])('a plug %s when %i things are missing', (_, missing, expected) => {
  const map = openLevel({
    things: [node('plugNode', {}, [box('插头2', [200, 0]), box('插头', [-300, 0])])],
    kinds: () => ({ plugNode: null }),
  });
  map.itemNumTotal = missing;
  const plug = map.view.find('插头')!;
  plug.addComponent(plugItemNode).setData({ uuid: map.node.uuid });
  let cuts = 0;
  events.on(FrameworkEvent.SHORT_CUT, map, () => (cuts += 1));
  drag(plug, [0, 100]);
  expect([plug.x, plug.y]).toEqual([-300, 0]);
  drag(plug, [190, 20]);
  expect([cuts, map.itemNumCur, plug.x]).toEqual([expected.cuts, expected.count, 200]);
  press(plug);
  moveTo([0, 0]);
  expect([map.itemNumCur, plug.x]).toEqual([0, expected.pulledTo]);
});
