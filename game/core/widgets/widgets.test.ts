import { Texture } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { Node, scenes, Sprite, SpriteFrame, touches } from '../../../engine';
import { frames } from '../../../tests/frames';
import { ButtonEx } from './button-ex';
import { UIToggle } from './ui-toggle';

const MIDDLE = { x: 100, y: 100 };
let node: Node;

const tap = () => {
  touches.press(1, MIDDLE);
  touches.lift(1, MIDDLE);
};

beforeEach(() => {
  touches.cancelAll();
  touches.setRoot(scenes.root);
  scenes.root.destroyChildren();
  node = new Node('button');
  node.setSize(100, 100);
  node.position = MIDDLE;
  scenes.root.addChild(node);
});

it('shrinks and clicks once while it is pressed, and springs back when it is let go', () => {
  let clicks = 0;
  ButtonEx.click = () => (clicks += 1);
  node.addComponent(ButtonEx);
  touches.press(1, MIDDLE);
  frames(10);
  touches.press(1, MIDDLE);
  expect([clicks, node.scale]).toEqual([1, 0.7]);
  touches.lift(1, MIDDLE);
  frames(10);
  expect(node.scale).toBe(1);
  tap();
  expect(clicks).toBe(2);
});

it('goes on with a single calm pulse after any number of taps', () => {
  const button = node.addComponent(ButtonEx);
  button.autoScale = true;
  for (let round = 0; round < 3; round++) {
    tap();
    frames(10);
  }
  const steps: number[] = [];
  for (let frame = 0; frame < 120; frame++) {
    const before = node.scale;
    frames(1);
    steps.push(Math.abs(node.scale - before));
  }
  expect(Math.max(...steps)).toBeLessThan(0.01);
  node.active = false;
  expect(node.scale).toBe(1);
});

it('shows the frame and the node of a state, counts round, and tells its handlers after a tap', () => {
  const pictures = ['off', 'on'].map((name) => new SpriteFrame(name, Texture.WHITE, 100, 100));
  const marks = [new Node(), new Node()];
  const heard: number[] = [];
  const holder = new Node();
  holder.setSize(100, 100);
  holder.position = MIDDLE;
  const sprite = holder.addComponent(Sprite);
  Object.assign(holder.addComponent(UIToggle), {
    Frams: pictures,
    attach: marks,
    clickEvents: [({ toggle: { index } }: { toggle: UIToggle }) => heard.push(index)],
  });
  scenes.root.addChild(holder);
  const shown = holder.getComponent(UIToggle)!;
  shown.setToggle(3);
  expect([shown.getIndex(), sprite.frame?.name, marks.map(({ active }) => active)]).toEqual([1, 'on', [false, true]]);
  tap();
  expect([heard, sprite.frame?.name]).toEqual([[0], 'off']);
});
