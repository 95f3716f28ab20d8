import { Texture, type Container } from 'pixi.js';
import { beforeEach, expect, it } from 'vitest';
import { frames } from '../assets/frames';
import { SpriteFrame } from '../assets/sprite-frame';
import { advance } from '../frame';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { random, seedRandom } from '../time/random';
import { Particles } from './particles';

let node: Node;
let particles: Particles;

const run = (seconds: number) => {
  for (let frame = 0; frame < seconds * 60; frame++) advance(1 / 60);
};
const flying = (): Container[] => node.art.children[0]!.children.filter((quad) => quad.visible);

beforeEach(() => {
  frames.add('', new SpriteFrame('spark', Texture.WHITE, 1, 1));
  scenes.root.destroyChildren();
  node = new Node('effect');
  particles = node.addComponent(Particles);
});

it('runs while shown, ends by itself, begins again when shown again, and bursts on demand', () => {
  particles.emits = { shows: 'spark', rate: 10, burst: 3, duration: 1, life: 0.5 };
  scenes.root.addChild(node);
  expect(flying()).toHaveLength(3);
  run(0.95);
  expect(flying().length).toBeGreaterThan(3);
  run(0.6);
  expect(flying()).toHaveLength(0);
  particles.burst(7);
  expect(flying()).toHaveLength(7);
  node.active = false;
  node.active = true;
  expect(flying()).toHaveLength(3);
});

it('makes no more particles than it may, however long it runs', () => {
  particles.emits = { shows: 'spark', rate: 600, life: [0.5, 1], max: 20 };
  scenes.root.addChild(node);
  run(3);
  expect(node.art.children[0]!.children).toHaveLength(20);
});

it('leaves them where they are in the world when a turned and shrunk tool moves on', () => {
  particles.emits = { shows: 'spark', burst: 1, life: 10, speed: 60, angle: 90, space: 'world' };
  const hand = new Node();
  hand.position = { x: 300, y: 200 };
  hand.scale = 0.5;
  hand.angle = 90;
  hand.addChild(node);
  scenes.root.addChild(hand);
  run(0.5);
  hand.x = 900;
  hand.angle = 0;
  run(0.5);
  // Up for the tool was left for the world, at half the speed.
  const { x, y } = scenes.root.view.toLocal({ x: 0, y: 0 }, flying()[0]);
  expect([x, -y]).toEqual([expect.closeTo(270), expect.closeTo(200)]);
});

it('lets what runs down a thing end where that does', () => {
  particles.emits = { shows: 'spark', burst: 4, life: 10, speed: 100, angle: -90, space: 'world', clings: true };
  particles.holds = ({ y }) => y > 150;
  node.y = 200;
  scenes.root.addChild(node);
  run(0.4);
  expect(flying()).toHaveLength(4);
  run(0.2);
  expect(flying()).toHaveLength(0);
});

it('flies the same way for the same seed, and takes nothing from the chance of the game', () => {
  particles.emits = { shows: 'spark', burst: 5, life: 10, speed: [10, 90], spread: 180 };
  const draws = [false, true].map((isShown) => {
    seedRandom(7);
    if (isShown) scenes.root.addChild(node);
    return random();
  });
  const places = () => flying().map(({ x, y }) => [x, y]);
  run(1);
  const first = places();
  particles.restart();
  run(1);
  seedRandom(null);
  expect(draws[1]).toBe(draws[0]);
  expect(places()).toEqual(first);
});
