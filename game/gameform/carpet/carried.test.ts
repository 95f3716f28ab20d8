import { expect, it } from 'vitest';
import { Node, touches } from '../../../engine';
import { openLevel, pass } from '../storage/little-level';
import { Carried } from './carried';

it('turns and shrinks about the finger that has taken it by a corner, and goes home from where it is not wanted', () => {
  const carpet = new Node('carpet');
  Object.assign(carpet, { width: 100, height: 100 });
  openLevel({}).view.addChild(carpet);
  const carried = carpet.ensure(Carried);
  carried.held = { scale: 0.5, angle: -90 };
  carried.begin();
  const home = carpet.worldPosition;
  const corner = { x: 40, y: 30 };
  touches.press(1, carpet.toWorld(corner));
  const finger = { x: home.x + 200, y: home.y + 100 };
  touches.move(1, finger);
  pass(0.3);
  const { x, y } = carpet.toWorld(corner);
  expect([x, y]).toEqual([expect.closeTo(finger.x), expect.closeTo(finger.y)]);
  touches.lift(1, finger);
  pass(0.5);
  expect([carpet.worldPosition, carpet.scale, carpet.angle]).toEqual([home, 1, 0]);
});
