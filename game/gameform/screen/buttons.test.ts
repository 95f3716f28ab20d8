import { expect, it } from 'vitest';
import { Node, scenes } from '../../../engine';
import { pass } from '../storage/little-level';
import { Buttons } from './buttons';

it('cannot be pressed while they leave, and stay when they are called back meanwhile', () => {
  const node = new Node('buttons');
  scenes.root.addChild(node);
  let isListening = false;
  const buttons = new Buttons(node, (isOn) => void (isListening = isOn));
  buttons.show();
  buttons.slideOut();
  pass(0.1);
  expect([node.active, isListening]).toEqual([true, false]);
  buttons.show();
  pass(1);
  expect([node.active, node.y, isListening]).toEqual([true, 0, true]);
  buttons.slideOut();
  pass(1);
  expect(node.active).toBe(false);
});
