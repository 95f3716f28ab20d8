import { beforeEach, expect, it } from 'vitest';
import { advance } from '../frame';
import { to } from '../actions/basic';
import { Component } from './component';
import { node, prefab } from './describe';
import { instantiate } from './instantiate';
import { Node } from './node';
import { scenes } from './scenes';

let log: string[] = [];

class Teller extends Component {
  private tell(hook: string): void {
    log.push(`${this.node.name}.${hook}`);
  }
  override onLoad(): void {
    this.tell('load');
  }
  override onEnable(): void {
    this.tell('enable');
  }
  override start(): void {
    this.tell('start');
  }
  override onDisable(): void {
    this.tell('disable');
  }
  override onDestroy(): void {
    this.tell('destroy');
  }
}

function tree(): { parent: Node; child: Node } {
  const parent = new Node('parent');
  const child = new Node('child');
  parent.addComponent(Teller);
  child.addComponent(Teller);
  parent.addChild(child);
  return { parent, child };
}

beforeEach(() => {
  scenes.root.destroyChildren();
  log = [];
});

it('loads a whole subtree before it enables any of it, inside the call that shows it', () => {
  const { parent, child } = tree();
  expect(log).toEqual([]);
  scenes.root.addChild(parent);
  expect(log).toEqual(['parent.load', 'child.load', 'parent.enable', 'child.enable']);
  advance(0.01);
  expect(log.slice(4)).toEqual(['parent.start', 'child.start']);
  log = [];
  child.addComponent(Teller);
  expect(log).toEqual(['child.load', 'child.enable']);
});

it('disables and enables again without loading or starting twice, and ends for good', () => {
  const { parent, child } = tree();
  scenes.root.addChild(parent);
  advance(0.01);
  log = [];
  parent.active = false;
  parent.active = true;
  advance(0.01);
  expect(log).toEqual(['parent.disable', 'child.disable', 'parent.enable', 'child.enable']);
  log = [];
  parent.destroy();
  expect(log).toEqual(['parent.disable', 'child.disable', 'parent.destroy', 'child.destroy']);
  expect(child.isValid).toBe(false);
});

it('keeps hooks, timers and actions quiet when a thing moves between two active parents', () => {
  const { parent, child } = tree();
  const other = new Node('other');
  scenes.root.addChild(parent);
  scenes.root.addChild(other);
  log = [];
  let ticks = 0;
  child.getComponent(Teller)!.schedule(() => (ticks += 1), 1);
  child.run(to(2, { x: 200 }));
  for (let frame = 0; frame < 30; frame++) advance(1 / 30);
  child.moveInto(other);
  for (let frame = 0; frame < 30; frame++) advance(1 / 30);
  expect(log.filter((line) => !line.endsWith('start'))).toEqual([]);
  expect(ticks).toBe(2);
  expect(child.x).toBe(200);
});

it('lets time stand still for what sleeps', () => {
  const { parent, child } = tree();
  scenes.root.addChild(parent);
  let ticks = 0;
  child.getComponent(Teller)!.schedule(() => (ticks += 1), 0.1);
  child.run(to(0.2, { x: 100 }));
  parent.active = false;
  advance(1);
  expect([ticks, child.x]).toEqual([0, 0]);
  parent.active = true;
  advance(0.1);
  expect([ticks, Math.round(child.x)]).toEqual([1, 50]);
});

it('passes over what a hook puts to sleep, and wakes what a hook adds', () => {
  class Hider extends Component {
    override onLoad(): void {
      this.node.need('child').active = false;
      const late = new Node('late');
      late.addComponent(Teller);
      this.node.addChild(late);
    }
  }
  const { parent } = tree();
  parent.removeComponent(parent.getComponent(Teller)!);
  parent.addComponent(Hider);
  scenes.root.addChild(parent);
  expect(log).toEqual(['late.load', 'late.enable']);
});

it('keeps awake what its own hook sends home as it is put to sleep, and ends it all the same', () => {
  class Returns extends Component {
    override onDisable(): void {
      scenes.root.addChild(this.node);
    }
  }
  const { parent, child } = tree();
  child.removeComponent(child.getComponent(Teller)!);
  child.addComponent(Returns);
  child.addComponent(Teller);
  scenes.root.addChild(parent);
  log = [];
  parent.active = false;
  expect(log).toEqual(['parent.disable']);
  child.destroy();
  expect(log.slice(1)).toEqual(['child.disable', 'child.destroy']);
  expect(scenes.root.children).toEqual([parent]);
});

it('is walked as it was, whatever the walk does to the children', () => {
  const { parent } = tree();
  for (const name of ['b', 'c', 'd']) parent.addChild(new Node(name));
  const met: string[] = [];
  for (const child of parent.children) {
    met.push(child.name);
    if (child.name === 'b') child.destroy();
    else scenes.root.addChild(child);
  }
  expect([met, parent.children]).toEqual([['child', 'b', 'c', 'd'], []]);
});

it('orders children by z, then by arrival, at once', () => {
  const parent = new Node();
  const [a, b, c] = ['a', 'b', 'c'].map((name) => new Node(name)) as [Node, Node, Node];
  for (const child of [a, b, c]) parent.addChild(child);
  const order = () => parent.children.map((child) => child.name).join('');
  a.zIndex = 5;
  expect(order()).toBe('bca');
  c.zIndex = -1;
  expect(order()).toBe('cba');
  a.zIndex = 0;
  c.zIndex = 0;
  expect(order()).toBe('abc');
  expect(parent.view.children.slice(1)).toEqual([a.view, b.view, c.view]);
});

it('keeps a thing in its place on screen through turned, scaled and mirrored parents', () => {
  const holder = new Node();
  holder.position = { x: 30, y: -20 };
  holder.angle = 30;
  holder.scaleX = -2;
  holder.scaleY = 0.5;
  const thing = new Node();
  thing.position = { x: 100, y: 50 };
  scenes.root.addChild(thing);
  scenes.root.addChild(holder);
  thing.moveInto(holder);
  expect(thing.parent).toBe(holder);
  expect(thing.worldPosition.x).toBeCloseTo(100);
  expect(thing.worldPosition.y).toBeCloseTo(50);
});

it('gives what is needed, and says what is missing where', () => {
  const { parent, child } = tree();
  child.addChild(new Node('knob'));
  expect(parent.need('child/knob').parent).toBe(child);
  expect(() => parent.need('child/lid')).toThrow('"child" has no child "lid"');
  expect(child.ensure(Teller)).toBe(child.getComponent(Teller));
  expect(child.need('knob').ensure(Teller).node.name).toBe('knob');
});

it('gives the components of a scene what they ask for, and leaves texts alone', () => {
  class Painter extends Component {
    brush!: Node;
    ink = '';
  }
  const scene = prefab('scene', Painter, { brush: '#tool', ink: '#fff' }, [node('fff'), node('brush', { id: 'tool' })]);
  const { brush, ink } = instantiate(scene).getComponent(Painter)!;
  expect([brush.name, ink]).toEqual(['brush', '#fff']);
  expect(() => instantiate(prefab('scene', Painter, { brush: '#lost' }, []))).toThrow('there is no #lost');
});
