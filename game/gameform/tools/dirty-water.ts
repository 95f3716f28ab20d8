import { hide, to, type Node } from '../../../engine';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** How much of its layer a tool that brings water has washed, in percent. */
    SHOW_LEVEL11_WATER: { progerss: number };
    HIDE_LEVEL11_WATER: void;
  }
}

interface Pool {
  opacity?: number;
  /** Its size at first. */
  smallest?: number;
}

/** What runs out of the thing that is washed: the more of it is done, the wider and deeper the pool. */
export function rise(water: Node, percent: number, { opacity = 255, smallest = 0.7 }: Pool = {}): void {
  water.stopActions();
  water.active = true;
  water.opacity = Math.min(opacity, 60 + percent * 4);
  water.scale = smallest + (percent / 100) * (1 - smallest);
}

export function drain(water: Node): void {
  water.stopActions();
  water.run(to(2, { opacity: 0 }), hide);
}
