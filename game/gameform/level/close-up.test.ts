import { expect, it } from 'vitest';
import { Node, scenes } from '../../../engine';
import { pass } from '../storage/little-level';
import { CloseUp } from './close-up';

const make = (parent: Node, name: string, look: Partial<Node>): Node => {
  const node = Object.assign(new Node(name), look);
  parent.addChild(node);
  return node;
};
const layOf = ({ x, y, scale, angle, active }: Node) =>
  [x, y, scale, angle, active].map((one) => (typeof one === 'number' ? Math.round(one * 100) / 100 : one));

it('goes near to one part of a thing, to another, and brings the whole back as it was', () => {
  const view = make(scenes.root, 'view', {});
  const phone = make(view, 'phone', { x: -100, y: 20, scale: 0.9 });
  const port = make(phone, 'port', { x: 200, angle: 90, width: 40, height: 20 });
  const speaker = make(phone, 'speaker', { x: 200, y: 90, width: 40, height: 20 });
  const [slot, holes] = ['slot', 'holes'].map((name) => make(view, name, { x: -130, width: 400, height: 200, active: false })) as [
    Node,
    Node,
  ];
  const closeUp = new CloseUp(phone);

  closeUp.goTo(port, slot);
  // It opens where the part is, and as that lies.
  expect([Math.round(slot.x), Math.round(slot.y), Math.round(slot.angle)]).toEqual([80, 20, 90]);
  // On the way, too, and the whole turns about it.
  pass(0.35);
  for (const axis of ['x', 'y'] as const) expect(port.worldPosition[axis]).toBeCloseTo(slot.worldPosition[axis], 3);
  pass(1);
  expect([layOf(slot), phone.active]).toEqual([[-130, 0, 1, 0, true], false]);

  closeUp.goTo(speaker, holes);
  pass(3);
  expect([layOf(holes), slot.active, phone.active]).toEqual([[-130, 0, 1, 0, true], false, false]);

  closeUp.goBack();
  pass(2);
  expect([layOf(phone), holes.active]).toEqual([[-100, 20, 0.9, 0, true], false]);
});
