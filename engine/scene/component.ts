import { frameWork } from '../time/frame-work';
import { timers, type TimerCallback } from '../time/timers';
import type { ComponentClass, MakeableClass } from './classes';
import type { Node } from './node';

/**
 * Behaviour attached to a node. Life: `onLoad` once ever, `onEnable` whenever node and component become active,
 * `start` once before the first `update`, `onDisable`, `onDestroy`.
 */
export abstract class Component {
  /** Set by the node that it is added to, before any hook runs. */
  node!: Node;
  /** Loaded, enabled and started: the engine's record of how far this component's life has come. */
  readonly life = { loaded: false, running: false, started: false, destroyed: false };
  private wanted = true;

  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  update(_dt: number): void {}
  /** After all updates, timers and actions of the frame: for what follows something that moves. */
  lateUpdate(_dt: number): void {}
  onDisable(): void {}
  onDestroy(): void {}

  get enabled(): boolean {
    return this.wanted;
  }

  set enabled(value: boolean) {
    if (value === this.wanted) return;
    this.wanted = value;
    this.node?.refresh(this);
  }

  get isValid(): boolean {
    return !this.life.destroyed;
  }

  getComponent<T extends Component>(componentClass: ComponentClass<T>): T | null {
    return this.node.getComponent(componentClass);
  }

  addComponent<T extends Component>(componentClass: MakeableClass<T>): T {
    return this.node.addComponent(componentClass);
  }

  /** Every `interval` seconds, `times` times, the first after `delay`. The same callback again starts afresh. */
  schedule(callback: TimerCallback, interval = 0, times = Infinity, delay = interval): void {
    timers.add(this, callback, interval, times, delay);
  }

  scheduleOnce(callback: TimerCallback, delay = 0): void {
    timers.add(this, callback, 0, 1, delay);
  }

  unschedule(callback: TimerCallback): void {
    timers.remove(this, callback);
  }

  unscheduleAll(): void {
    timers.removeAll(this);
  }
}

frameWork.setBase(Component.prototype);
