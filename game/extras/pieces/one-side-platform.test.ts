import { beforeAll, beforeEach, expect, it } from 'vitest';
import { Node, physics, PhysicsBody, scenes } from '../../../engine';
import { frames } from '../../../tests/frames';
import { OneSidePlatform } from './one-side-platform';

beforeAll(() => physics.load());
beforeEach(() => scenes.root.destroyChildren());

it.each([1, 0.5])('bears what is laid on it, though its picture is higher, at scale %d', (scale) => {
  const [platform, ball] = [new Node('platform'), new Node('ball')];
  platform.setSize(400, 40);
  platform.scale = scale;
  Object.assign(platform.addComponent(PhysicsBody), { type: 'static', shapes: [{ box: [400, 20] }] });
  platform.addComponent(OneSidePlatform);
  Object.assign(ball.addComponent(PhysicsBody), { shapes: [{ circle: 20 }] });
  const top = 10 * scale;
  ball.y = top + 20;
  for (const node of [platform, ball]) scenes.root.addChild(node);
  frames(180);
  expect(ball.y).toBeCloseTo(top + 20, -1);
});
