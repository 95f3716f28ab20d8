import { hide, to, type Node } from '../../../engine';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** How much of its layer a tool that brings water has washed, in percent. */
    SHOW_LEVEL11_WATER: { progerss: number };
    HIDE_LEVEL11_WATER: void;
  }
}

/** What runs out of the thing that is washed: the more of it is done, the wider and deeper the pool. */
export function rise(water: Node, percent: number): void {
  water.stopActions();
  water.active = true;
  water.opacity = Math.min(255, 60 + percent * 4);
  water.scale = (percent / 100) * 0.3 + 0.7;
}

export function drain(water: Node): void {
  water.stopActions();
  water.run(to(2, { opacity: 0 }), hide);
}
