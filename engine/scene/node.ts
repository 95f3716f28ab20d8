import type { Action } from '../actions/action';
import { sequence } from '../actions/combined';
import { actions, type Running } from '../actions/runner';
import type { ComponentClass, MakeableClass } from './classes';
import type { Component } from './component';
import { join, leave, wakeOrSleep } from './life';
import { Placed } from './placed';

/** Values that game code keeps on nodes; the game declares them in one place. Absent until written. */
export interface NodeValues {}
export interface Node extends NodeValues {}

/** Above every other sibling. */
export const HIGHEST_Z = 32767;

let lastId = 0;
let lastArrival = 0;

/** A thing of the scene: a place in space, children and components. */
export class Node extends Placed {
  readonly uuid = `node${++lastId}`;
  // Both lists are replaced, never changed: a walk over one is not disturbed by what it adds, moves or removes.
  components: readonly Component[] = [];
  /** By z-order, then in the order in which they came: the order of drawing, touching and walking. */
  children: readonly Node[] = [];
  override parent: Node | null = null;
  isValid = true;
  /** Active up to the root of a running scene. */
  awake = false;
  /** A root's children wake without a parent being awake. */
  isRoot = false;

  private shown = true;
  private z = 0;
  private arrival = 0;
  /** From here on no hook can bring it back, not even one that sends its node home. */
  private ending = false;

  constructor(public name = '') {
    super();
  }

  get active(): boolean {
    return this.shown;
  }
  set active(value: boolean) {
    if (value === this.shown || !this.isValid) return;
    this.shown = value;
    this.view.visible = value;
    this.parent?.events.emit('children');
    wakeOrSleep(this);
  }

  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    if (value === this.z) return;
    this.z = value;
    this.parent?.order(this);
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }

  addChild(child: Node, zIndex = child.zIndex): void {
    if (!this.isValid || !child.isValid || child.ending || child === this || this.isBelow(child)) return;
    child.z = zIndex;
    if (child.parent !== this) {
      child.parent?.release(child);
      child.parent = this;
    }
    child.arrival = ++lastArrival;
    this.order(child);
    wakeOrSleep(child);
  }

  /** Its angle and scale keep their numbers; its anchor keeps its place on screen, whatever the parents do. */
  moveInto(parent: Node): void {
    if (parent === this.parent) return;
    const place = parent.toLocal(this.worldPosition);
    parent.addChild(this);
    this.position = place;
  }

  /** Out of the tree, ready to be put back. Actions and timers stand still meanwhile. */
  detach(): void {
    this.parent?.release(this);
    this.parent = null;
    wakeOrSleep(this);
  }

  /** Ends this node and all below it; whoever still holds it can see that by `isValid`. */
  destroy(): void {
    if (!this.isValid || this.ending) return;
    this.ending = true;
    this.detach();
    this.end();
  }

  destroyChildren(): void {
    for (const child of this.children) child.destroy();
  }

  isBelow(ancestor: Node): boolean {
    for (let node = this.parent; node; node = node.parent) if (node === ancestor) return true;
    return false;
  }

  child(name: string): Node | null {
    return this.children.find((node) => node.name === name) ?? null;
  }

  /** The child of that name, or a path of names from child to child; an error says what is missing where. */
  need(path: string): Node {
    return path.split('/').reduce<Node>((node, name) => {
      const found = node.child(name);
      if (!found) throw new Error(`"${node.name}" has no child "${name}"`);
      return found;
    }, this);
  }

  /** By names joined with "/"; a single name is looked for at any depth, nearest level first. */
  find(path: string): Node | null {
    const [first, ...rest] = path.split('/');
    let level: readonly Node[] = this.children;
    while (level.length > 0) {
      const found = level.find((node) => node.name === first);
      if (found) return rest.reduce<Node | null>((node, name) => node?.child(name) ?? null, found);
      level = level.flatMap((node) => node.children);
    }
    return null;
  }

  addComponent<T extends Component>(componentClass: MakeableClass<T>): T {
    const component = new componentClass();
    component.node = this;
    this.components = [...this.components, component];
    join(component);
    return component;
  }

  /** Subclasses included. */
  getComponent<T extends Component>(componentClass: ComponentClass<T>): T | null {
    for (const component of this.components) {
      if (component instanceof componentClass) return component;
    }
    return null;
  }

  /** Its component of that class, which is added where there is none yet. */
  ensure<T extends Component>(componentClass: MakeableClass<T>): T {
    return this.getComponent(componentClass) ?? this.addComponent(componentClass);
  }

  /** The first one on this node or below it, parents before children. */
  findComponent<T extends Component>(componentClass: ComponentClass<T>): T | null {
    let found = this.getComponent(componentClass);
    for (const child of this.children) found ??= child.findComponent(componentClass);
    return found;
  }

  removeComponent(component: Component): void {
    if (!this.components.includes(component)) return;
    leave(component);
    this.components = this.components.filter((one) => one !== component);
  }

  /** A component was switched on or off. */
  refresh(component: Component): void {
    join(component);
  }

  /** Runs the steps one after the other, beside whatever runs already. */
  run(...steps: Action[]): Running {
    return actions.start(this, steps.length === 1 ? steps[0]! : sequence(...steps));
  }

  stopActions(): void {
    actions.stopAll(this);
  }

  /** Puts a child where its z-order and arrival say, in the tree and on screen. */
  private order(child: Node): void {
    const children = this.children.filter((one) => one !== child);
    let index = children.length;
    while (index > 0 && comesBefore(child, children[index - 1]!)) index -= 1;
    if (this.children[index] === child) return;
    children.splice(index, 0, child);
    this.children = children;
    this.view.addChildAt(child.view, index + 1);
    this.events.emit('children');
  }

  private release(child: Node): void {
    this.children = this.children.filter((one) => one !== child);
    this.view.removeChild(child.view);
    this.events.emit('children');
  }

  private end(): void {
    for (const component of this.components) leave(component);
    for (const child of this.children) child.end();
    this.isValid = false;
    this.parent = null;
    this.events.clear();
    this.view.destroy({ children: true });
  }
}

function comesBefore(one: Node, other: Node): boolean {
  const { zIndex: a } = one;
  const { zIndex: b } = other;
  return a !== b ? a < b : one['arrival'] < other['arrival'];
}
