import { expect, it } from 'vitest';
import { Node } from '../../../engine';
import { levelEf } from './level-ef';

it('shows an effect where it is wanted, upright and in its own size, whatever was done to it before', () => {
  const node = new Node();
  const effect = node.addComponent(levelEf);
  effect.willShow({ x: 110, y: -786 });
  Object.assign(node, { angle: 40, scale: 1.6 });
  effect.willShow({});
  effect.onShow();
  expect([node.position, node.angle, node.scale]).toEqual([{ x: 0, y: 0 }, 0, 1]);
});
