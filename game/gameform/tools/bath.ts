import { clock, type Node } from '../../../engine';

/** Seconds for which a brush that has a colour has to stay in another: the pots lie on its way to the work. */
const DIP = 0.12;

/** What a brush is dipped into, one move after the other. */
export class Bath {
  private pot: Node | null = null;
  private since = 0;

  /** It is in this pot now, or in none. The answer is the one whose colour it has taken by then. */
  enter(pot: Node | null, hasColour: boolean): Node | null {
    const { pot: last, since } = this;
    const now = clock.now();
    if (pot !== last) Object.assign(this, { pot, since: now });
    if (!hasColour) return pot;
    return last && now - since >= DIP * 1000 ? last : null;
  }

  /** It is let go: where it lies in a pot, it is dipped there. */
  leave(): Node | null {
    const { pot } = this;
    this.pot = null;
    return pot;
  }
}
