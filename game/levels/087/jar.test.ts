import { beforeAll, beforeEach, expect, it } from 'vitest';
import { advance, Node, physics, PhysicsBody, scenes, seedRandom } from '../../../engine';
import { openScene, pass, press, letGo, shown } from '../../gameform/storage/little-level';
import { kinds } from './fruits';
import { letFall, stand } from './bodies';
import { levelMap87 } from './map';
import { shake } from './shake';
import { DROP, JAR } from './places';
import { level87 } from './scene';

beforeAll(() => physics.load());
beforeEach(() => {
  seedRandom(5);
  scenes.root.destroyChildren();
});

/** The large ones first, a shake now and then. */
function fill(frames: number): Node[] {
  const view = new Node('view');
  scenes.root.addChild(view);
  const { jar } = stand(view);
  const play = (seconds: number): void => {
    for (let frame = 0; frame < seconds * frames; frame++) advance(1 / frames);
  };
  const fruit: Node[] = [];
  for (const { radius, count } of [...kinds].reverse()) {
    for (let index = 0; index < count; index++) {
      const node = new Node('fruit');
      view.addChild(node);
      node.position = { x: JAR.at[0], y: JAR.at[1] + JAR.mouth + DROP };
      letFall(node, radius);
      fruit.push(node);
      play(0.8);
      if (fruit.length % 4 === 0) {
        shake([jar], () => {});
        play(2);
      }
    }
  }
  play(6);
  return fruit;
}

it.each([60, 30])('holds all fruit and comes to rest, at %i frames a second', (frames) => {
  const fruit = fill(frames);
  const [x, y] = JAR.at;
  for (const node of fruit) {
    expect.soft(Math.abs(node.x - x)).toBeLessThan(JAR.width / 2);
    expect.soft(node.y).toBeGreaterThan(y);
    expect.soft(node.y).toBeLessThan(y + JAR.height);
    expect.soft(node.getComponent(PhysicsBody)!.solid!.awake).toBe(false);
  }
});

it('lets no clock run out over a jar for which all fruit is thrown', () => {
  const map = openScene(level87, levelMap87, 87);
  map.willShow({});
  map.onShow();
  pass(1.2);
  map.countdownNum = 25;
  for (const { button, count, at } of kinds)
    for (let index = 0; index < count; index++) {
      press(map.crates.need(button));
      letGo(at);
      pass(button === 'btnChengZi' ? 2 : 0.2);
    }
  const left = map.countdownNum;
  pass(2);
  expect([map.countdownNum, shown]).toEqual([left, []]);
});
