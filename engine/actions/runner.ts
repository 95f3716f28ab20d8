import type { Node } from '../scene/node';
import type { Action, Run } from './action';

export interface Running {
  readonly node: Node;
  run: Run;
  stopped: boolean;
}

/** Moves on every action of every node. Those of sleeping or paused nodes stand still. */
class Actions {
  private list: Running[] = [];
  private paused = new WeakSet<Node>();

  start(node: Node, action: Action): Running {
    const running: Running = { node, run: action(node), stopped: false };
    this.list.push(running);
    return running;
  }

  stopAll(node: Node): void {
    for (const running of this.list) if (running.node === node) running.stopped = true;
    // The pause was of what ran: what starts next is not held by it.
    this.paused.delete(node);
  }

  pause(node: Node): void {
    this.paused.add(node);
  }

  resume(node: Node): void {
    this.paused.delete(node);
  }

  isRunning(node: Node): boolean {
    return this.list.some((running) => running.node === node && !running.stopped);
  }

  update(dt: number): void {
    const { list } = this;
    // What a callback starts has its turn in the next frame.
    for (let index = 0, end = list.length; index < end; index++) this.move(list[index]!, dt);
    let kept = 0;
    for (const running of list) if (!running.stopped && running.node.isValid) list[kept++] = running;
    list.length = kept;
  }

  private move(running: Running, dt: number): void {
    if (running.stopped || !running.node.awake || this.paused.has(running.node)) return;
    try {
      if (running.run(dt) !== null) running.stopped = true;
    } catch (error) {
      running.stopped = true;
      console.error(`action on "${running.node.name}" failed`, error);
    }
  }
}

export const actions = new Actions();
