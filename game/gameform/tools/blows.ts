import { clock, type Node } from '../../../engine';

/** The strokes that things have taken: what sits fast gives way after several. */
export class Blows {
  private last = 0;
  private readonly taken = new Map<Node, number>();

  /** Whether the next one counts: `pace` seconds after the last. */
  isDue(pace: number): boolean {
    return clock.now() - this.last >= pace * 1000;
  }

  /** One more; the answer is how many that makes. */
  strike(thing: Node): number {
    this.last = clock.now();
    const taken = (this.taken.get(thing) ?? 0) + 1;
    this.taken.set(thing, taken);
    return taken;
  }
}
