import { CanvasSource, Texture } from 'pixi.js';
import { Mask, Node, Sprite, SpriteFrame, scenes } from '../../engine';
import { Scratch_ticket } from '../../game/gameform/wipe/scratch-ticket';

/** Stains on a clear ground, like the dirt of a level. */
const stains = makeStains(800);

export function sprite(size: number, x: number, y: number, parent: Node = scenes.root): Node {
  const node = new Node();
  node.setSize(size, size);
  node.position = { x, y };
  const picture = node.addComponent(Sprite);
  picture.sizeMode = 'custom';
  picture.frame = stains;
  parent.addChild(node);
  return node;
}

/** A layer as levels have them: a ticket, its mask, and the picture that is wiped off. */
export function wipeLayer(size: number, x: number, y: number, parent: Node = scenes.root): Scratch_ticket {
  const node = new Node();
  node.setSize(size, size);
  node.position = { x, y };
  const mask = new Node('ticket_mask');
  mask.setSize(size, size);
  const shape = mask.addComponent(Mask);
  shape.kind = 'strokes';
  shape.inverted = true;
  node.addChild(mask);
  sprite(size, 0, 0, mask);
  parent.addChild(node);
  const ticket = node.addComponent(Scratch_ticket);
  ticket.onInit(50, 50);
  return ticket;
}

function makeStains(size: number): SpriteFrame {
  const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
  const pen = canvas.getContext('2d')!;
  for (let spot = 0; spot < 400; spot++) {
    pen.fillStyle = `hsl(${20 + (spot % 30)} 50% ${30 + (spot % 20)}% / 80%)`;
    pen.beginPath();
    pen.arc((spot * 137) % size, (spot * 251) % size, 40 + (spot % 25), 0, Math.PI * 2);
    pen.fill();
  }
  return new SpriteFrame('stains', new Texture({ source: new CanvasSource({ resource: canvas }) }), size / 2, size / 2, 2);
}
