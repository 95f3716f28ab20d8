import { beforeAll, beforeEach, expect, it } from 'vitest';
import { to } from '../actions/basic';
import { Component } from '../scene/component';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { frames } from '../../tests/frames';
import { physics } from './physics';
import { PhysicsBody, type BodyContact, type BodyShape } from './physics-body';

const play = (seconds: number): void => frames(seconds * 60);

function solid(name: string, type: 'dynamic' | 'static', at: [number, number], shapes: BodyShape[], parent = scenes.root): Node {
  const node = new Node(name);
  const body = node.addComponent(PhysicsBody);
  Object.assign(body, { type, shapes, bounce: 0 });
  node.position = { x: at[0], y: at[1] };
  parent.addChild(node);
  return node;
}

const ball = (at: [number, number], parent?: Node) => solid('ball', 'dynamic', at, [{ circle: 20 }], parent);
const floor = (y: number) => solid('floor', 'static', [0, y], [{ box: [2000, 100] }]);

beforeAll(() => physics.load());
beforeEach(() => scenes.root.destroyChildren());

it('lets a ball fall onto the floor, tells both once, and comes to rest', () => {
  const told: string[] = [];
  class Listener extends Component {
    onBeginContact(_: BodyContact, self: PhysicsBody, other: PhysicsBody): void {
      told.push(`${self.node.name} on ${other.node.name}`);
    }
  }
  const thing = ball([0, 300]);
  thing.addComponent(Listener);
  floor(0).addComponent(Listener);
  play(0.5);
  // Half of 1000 · 0.5².
  expect(thing.y).toBeCloseTo(175, -1);
  play(3);
  expect(thing.y).toBeCloseTo(70, 0);
  expect(told.sort()).toEqual(['ball on floor', 'floor on ball']);
  expect(thing.getComponent(PhysicsBody)!.solid!.awake).toBe(false);
});

it('keeps fruit in a jar that is shaken, through turned and scaled parents', () => {
  const table = new Node('table');
  table.position = { x: 600, y: 300 };
  table.scale = 0.5;
  table.angle = 90;
  table.scaleY = -0.5;
  scenes.root.addChild(table);
  const jar = solid(
    'jar',
    'static',
    [0, 0],
    [
      {
        polygon: [
          [-100, 200],
          [-100, -100],
          [100, -100],
          [100, 200],
          [90, 200],
          [90, -90],
          [-90, -90],
          [-90, 200],
        ],
      },
    ],
    table,
  );
  jar.angle = -90;
  const fruit = [-40, 0, 40].map((y) => ball([150, y], table));
  play(2);
  jar.run(to(0.2, { y: -60 }), to(0.2, { y: 60 }), to(0.2, { y: 0 }));
  play(2);
  for (const { worldPosition } of fruit) {
    expect(Math.abs(worldPosition.x - 600)).toBeLessThan(36);
    expect(worldPosition.y).toBeGreaterThan(264);
    expect(worldPosition.y).toBeLessThan(330);
  }
});

it('minds no window that changes, and with it the size of all that is on screen', () => {
  const view = new Node('view');
  scenes.root.addChild(view);
  solid('floor', 'static', [0, -300], [{ box: [2000, 100] }], view);
  const pile = [-230, -190, -150].map((y) => ball([0, y], view));
  play(1);
  const places = pile.map(({ position }) => position);
  for (const scale of [0.9, 1]) {
    view.scale = scale;
    play(0.5);
  }
  for (const [index, { x, y }] of places.entries()) {
    expect(pile[index]!.x).toBeCloseTo(x, 0);
    expect(pile[index]!.y).toBeCloseTo(y, 0);
  }
});

it('stands still while its node sleeps, starts from rest where it is put, and goes with its node', () => {
  const thing = ball([0, 500]);
  play(0.3);
  thing.active = false;
  const { y } = thing;
  play(1);
  expect(thing.y).toBe(y);
  thing.active = true;
  play(0.1);
  expect(y - thing.y).toBeGreaterThan(30);
  thing.run(to(0.5, { x: 100, y: 500 }));
  play(0.5);
  expect(thing.x).toBeCloseTo(100);
  play(0.1);
  expect(500 - thing.y).toBeLessThan(10);
  thing.destroy();
  play(0.1);
});

it('wakes a resting pile when its support is taken away', () => {
  const desk = floor(0);
  const thing = ball([0, 80]);
  play(3);
  desk.destroy();
  play(0.5);
  expect(thing.y).toBeLessThan(0);
});

it('asks a body whether it is in the way of what begins to touch it', () => {
  const shelf = solid('shelf', 'static', [0, 0], [{ box: [400, 20] }]);
  shelf.getComponent(PhysicsBody)!.blocks = (touches) => touches.some(({ speed }) => speed.y < -32);
  const rising = ball([0, -200]);
  rising.getComponent(PhysicsBody)!.velocity = { x: 0, y: 900 };
  play(0.4);
  expect(rising.y).toBeGreaterThan(30);
  play(3);
  expect(rising.y).toBeCloseTo(30, 0);
});
