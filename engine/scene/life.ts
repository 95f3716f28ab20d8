import { frameWork } from '../time/frame-work';
import type { Component } from './component';
import type { Node } from './node';

/**
 * Nodes wake and sleep inside the call that changes them: all `onLoad` of the subtree first, then all `onEnable`,
 * parents before children. Hooks may change the tree; what they put to sleep on the way is passed over.
 */
export function wakeOrSleep(node: Node): void {
  const awake = node.isValid && node.active && (node.isRoot || node.parent?.awake === true);
  if (awake === node.awake) return;
  if (awake) wake(node);
  else sleep(node);
}

function wake(node: Node): void {
  const woken: Component[] = [];
  mark(node, true, woken);
  for (const component of woken) load(component);
  for (const component of woken) enable(component);
}

function sleep(node: Node): void {
  const asleep: Component[] = [];
  mark(node, false, asleep);
  // A hook may have sent its node home to where things are awake.
  for (const component of asleep) if (!component.node.awake) disable(component);
}

function mark(node: Node, awake: boolean, found: Component[]): void {
  node.awake = awake;
  found.push(...node.components);
  for (const child of node.children) if (child.active && child.awake !== awake) mark(child, awake, found);
}

/** Brings a component into step with its node: after it was added, or switched on or off. */
export function join(component: Component): void {
  if (component.node.awake && component.enabled) {
    load(component);
    enable(component);
  } else disable(component);
}

/** Ends a component for good. */
export function leave(component: Component): void {
  disable(component);
  if (component.life.destroyed) return;
  component.life.destroyed = true;
  if (component.life.loaded) run(component, 'onDestroy');
}

function load(component: Component): void {
  const { life } = component;
  if (life.loaded || life.destroyed || !component.node.awake) return;
  life.loaded = true;
  run(component, 'onLoad');
}

function enable(component: Component): void {
  const { life } = component;
  if (life.running || life.destroyed || !component.enabled || !component.node.awake) return;
  life.running = true;
  frameWork.add(component);
  run(component, 'onEnable');
}

function disable(component: Component): void {
  const { life } = component;
  if (!life.running) return;
  life.running = false;
  run(component, 'onDisable');
}

/** One faulty component must not leave the rest of the tree half awake. */
function run(component: Component, hook: 'onLoad' | 'onEnable' | 'onDisable' | 'onDestroy'): void {
  try {
    component[hook]();
  } catch (error) {
    console.error(`${hook} of ${component.constructor.name} on "${component.node.name}" failed`, error);
  }
}
