import { beforeEach, expect, it } from 'vitest';
import { advance } from '../frame';
import { Component } from '../scene/component';
import { Node } from '../scene/node';
import { scenes } from '../scene/scenes';
import { BoxCollider } from './box-collider';
import { collisions } from './collisions';

let log: string[] = [];

class Teller extends Component {
  onCollisionEnter = (other: BoxCollider) => this.tell('meets', other);
  onCollisionStay = (other: BoxCollider) => this.tell('still at', other);
  onCollisionExit = (other: BoxCollider) => this.tell('leaves', other);

  private tell(what: string, other: BoxCollider): void {
    log.push(`${this.node.name} ${what} ${other.node.name}`);
  }
}

function box(name: string, x: number, group = 'default'): BoxCollider {
  const node = new Node(name);
  node.setSize(100, 100);
  node.x = x;
  node.addComponent(Teller);
  const collider = node.addComponent(BoxCollider);
  collider.group = group;
  scenes.root.addChild(node);
  return collider;
}

const heard = () => {
  log = [];
  advance(1 / 60);
  return log;
};

beforeEach(() => {
  scenes.root.destroyChildren();
  collisions.setPairs(null);
  advance(1 / 60);
});

it('tells both sides when they meet, stay and part', () => {
  const cat = box('cat', 0);
  box('wall', 150);
  expect(heard()).toEqual([]);
  cat.node.x = 60;
  expect(heard()).toEqual(['cat meets wall', 'wall meets cat']);
  expect([cat.previousBox.x, cat.worldBox.x]).toEqual([-50, 10]);
  expect(heard()).toEqual(['cat still at wall', 'wall still at cat']);
  cat.node.x = 0;
  expect(heard()).toEqual(['cat leaves wall', 'wall leaves cat']);
});

it.each([
  ['switched off', (wall: BoxCollider) => (wall.enabled = false)],
  ['hidden', (wall: BoxCollider) => (wall.node.active = false)],
  ['destroyed', (wall: BoxCollider) => wall.node.destroy()],
])('tells the cat that it left a wall that is %s, and then forgets it', (_, remove) => {
  box('cat', 0);
  const wall = box('wall', 50);
  heard();
  remove(wall);
  expect(heard()).toContain('cat leaves wall');
  expect(heard()).toEqual([]);
});

it('lets only those groups meet that the game pairs', () => {
  collisions.setPairs([['role', 'road']]);
  for (const [name, group] of [
    ['cat', 'role'],
    ['ground', 'road'],
    ['tile', 'road'],
    ['cloud', 'default'],
  ])
    box(name!, 0, group);
  expect(heard()).toEqual(['cat meets ground', 'ground meets cat', 'cat meets tile', 'tile meets cat']);
});

it('measures through turned, scaled and mirrored parents', () => {
  const parent = new Node();
  parent.position = { x: 300, y: 100 };
  parent.scaleX = -2;
  parent.angle = 90;
  scenes.root.addChild(parent);
  const collider = box('thing', 10);
  collider.size = { width: 40, height: 20 };
  collider.offset = { x: 5, y: 0 };
  parent.addChild(collider.node);
  heard();
  expect(Object.values(collider.worldBox).map(Math.round)).toEqual([290, 30, 20, 80]);
});
