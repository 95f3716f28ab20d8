import { expect, it } from 'vitest';
import type { Node } from '../../../engine';
import { events } from '../../core/event/events';
import { listen, openCourse, use } from '../course/little-course';
import { pass } from '../storage/little-level';
import { MachinePart } from './machine-part';
import { machine, type PartRow } from './scene';

/** A box with a wheel in it, which a lid holds. */
const parts: readonly PartRow[] = [
  {
    name: 'box',
    shows: 'box',
    at: [0, 0],
    size: [160, 160],
    after: ['wheel'],
    parts: [{ name: 'wheel', shows: 'wheel', at: [40, 0], size: [60, 60], heldBy: ['lid'] }],
  },
  { name: 'lid', shows: 'lid', at: [0, -60], size: [40, 40], dirt: 'mud' },
];

it('comes apart from the outside, each part counted once, and goes together from the inside', () => {
  const map = openCourse({ course: [{ event: 'TEAR_DOWN', times: 9 }], parts: [machine({}, [], parts)], tools: {} });
  const [box, lid] = ['box', 'lid'].map((name) => map.roleNode.need(`machine/partsNode/${name}`)) as [Node, Node];
  const wheel = box.children.at(-1)!;
  const places = map.roleNode.need('machine/hideItemNode').children;
  for (const place of places) place.active = false;
  const heard = listen('TEAR_DOWN', 'ON_INSTALL');
  const isOut = (part: Node) => part.getComponent(MachinePart)!.isMove;
  const due = () => [box, lid, wheel].filter((part) => part.getComponent(MachinePart)!.isDue);
  expect(due()).toEqual([box, lid]);

  // Held by the lid, it takes its box along.
  use(wheel, [-160, 0]);
  expect([box.x, isOut(box), isOut(wheel)]).toEqual([-200, true, false]);
  use(lid, [0, -75]);
  expect(isOut(lid)).toBe(false);
  use(lid, [0, -90]);
  use(lid, [0, -300]);
  expect(due()).toEqual([wheel]);
  use(wheel, [200, 200]);
  expect([isOut(lid), isOut(wheel), heard.length]).toEqual([true, true, 3]);

  events.send('CHANGE_SPRI', undefined);
  expect(lid.need('泥').active).toBe(false);
  expect(due()).toEqual([lid, wheel]);
  use(box, [0, 0]);
  expect(places[0]!.active).toBe(false);
  use(wheel, [50, 10]);
  // It lay there already, and follows by itself.
  pass(0.5);
  expect([places[0]!.active, box.active, heard.slice(3)]).toEqual([true, false, ['ON_INSTALL', 'ON_INSTALL']]);
});
