import { beforeEach, expect, it } from 'vitest';
import { advance, BoxCollider, Node, scenes } from '../../../engine';
import { MoveControl } from './move-control';

const PLATFORM = 0;
const SOLID = 1;

function box(x: number, y: number, width: number, height: number, group: string, tag = PLATFORM): Node {
  const node = new Node(group);
  node.setSize(width, height);
  node.position = { x, y };
  Object.assign(node.addComponent(BoxCollider), { group, tag });
  scenes.root.addChild(node);
  return node;
}

/** 40 by 60; the feet are 30 below its middle. */
function character(x: number, y: number): MoveControl {
  return box(x, y, 40, 60, 'role').addComponent(MoveControl);
}

const frames = (count: number, each = () => {}) => {
  for (let frame = 0; frame < count; frame++) {
    each();
    advance(1 / 60);
  }
};

beforeEach(() => scenes.root.destroyChildren());

it('lands on a platform and rests there, one unit inside', () => {
  box(0, 0, 400, 100, 'road');
  const cat = character(0, 150);
  frames(30);
  frames(5, () => {
    expect([cat.onGround, cat.velocity.y]).toEqual([true, 0]);
    expect(cat.node.y).toBeCloseTo(79);
  });
});

it.each([
  ['platform', PLATFORM, false],
  ['solid block', SOLID, true],
])('drops through a %s only if it is not solid', (_, tag, carried) => {
  box(0, 0, 400, 20, 'road', tag);
  const cat = character(0, 60);
  frames(20);
  cat.down = true;
  frames(20);
  expect(cat.onGround).toBe(carried);
  expect(cat.node.y > 0).toBe(carried);
});

it.each([
  // One unit clear of a wall on the left, one unit inside a wall on the right.
  ['left', -300, -129],
  ['right', 300, 131],
])('is stopped by a wall on the %s', (_, speed, end) => {
  box(0, -50, 1000, 100, 'road', SOLID);
  box(-200, 100, 100, 400, 'road', SOLID);
  box(200, 100, 100, 400, 'road', SOLID);
  const cat = character(0, 29);
  frames(60, () => (cat.velocityX = speed));
  cat.velocityX = 0;
  frames(1);
  expect(cat.node.x).toBeCloseTo(end);
});

it('bumps its head on a solid block and falls back', () => {
  box(0, 0, 400, 100, 'road');
  box(0, 250, 400, 100, 'road', SOLID);
  const cat = character(0, 79);
  frames(2);
  cat.setVelocity(0, 1300);
  let highest = 0;
  frames(60, () => (highest = Math.max(highest, cat.node.y)));
  expect(highest).toBeLessThan(200);
  expect(cat.onGround).toBe(true);
});

it.each([30, 60, 120])('jumps equally high at %d frames a second', (rate) => {
  const cat = character(0, 0);
  cat.setVelocity(0, 1300);
  let highest = 0;
  for (let frame = 0; frame < rate; frame++) {
    advance(1 / rate);
    highest = Math.max(highest, cat.node.y);
  }
  expect(highest).toBeGreaterThan(244);
  expect(highest).toBeLessThan(246);
});

it('stands still while it is held or the game is paused, and passes through what is no road', () => {
  const cat = character(0, 100);
  box(0, 0, 400, 100, 'default');
  cat.JinGu = true;
  frames(5);
  cat.JinGu = false;
  MoveControl.isPaused = () => true;
  frames(5);
  expect([cat.node.y, cat.velocity.y]).toEqual([100, 0]);
  MoveControl.isPaused = () => false;
  frames(30);
  expect(cat.node.y).toBeLessThan(-100);
});
