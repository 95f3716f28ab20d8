import { Texture } from 'pixi.js';
import { expect, it } from 'vitest';
import { SpriteFrame } from '../assets/sprite-frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { Label } from './label';

it('writes a hidden text with the letters that have come meanwhile, when it is first seen', () => {
  let width = 10;
  const node = new Node();
  node.active = false;
  scenes.root.addChild(node);
  const label = node.addComponent(Label);
  label.font = () => new SpriteFrame('letter', Texture.WHITE, width, label.style.fontSize);
  label.text = '字';
  expect(node.width).toBe(10);
  width = 40;
  Label.refreshAll();
  node.active = true;
  expect(node.width).toBe(40);
});
