import { expect, it } from 'vitest';
import { Node, scenes } from '../../../engine';
import { pass } from '../storage/little-level';
import { leave } from './moves';

it('leaves with all that belongs to a scene, also with what was still in the hand', () => {
  const [scene, tool] = ['scene', 'tool'].map((name) => Object.assign(new Node(name), { width: 100, height: 100 })) as [Node, Node];
  scenes.root.addChild(scene);
  leave(scene, 'left', { after: 0.3 });
  pass(0.1);
  scene.addChild(tool);
  tool.x = 1500;
  pass(1);
  expect(tool.worldBox.x + tool.worldBox.width).toBeLessThan(0);
  pass(0.3);
  expect([scene.active, scene.x]).toEqual([false, 0]);
});
