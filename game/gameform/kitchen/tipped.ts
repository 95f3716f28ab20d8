import { Component, type Node } from '../../../engine';

const shown = ['x', 'y', 'opacity'] as const;

/** What stands in a glass runs to its mouth as that is tipped: the further, the more it is as it will be `then`. */
export class Tipped extends Component {
  vessel!: Node;
  /** Degrees at which it pours. */
  tilt = 70;
  then: Partial<Record<(typeof shown)[number], number>> = {};
  private upright: Partial<Record<(typeof shown)[number], number>> = {};
  private share = 0;

  override onLoad(): void {
    for (const one of shown) this.upright[one] = this.node[one];
  }

  /** After the glass has turned. */
  override lateUpdate(): void {
    const share = Math.min(1, Math.max(0, this.vessel.angle / this.tilt));
    if (share === this.share) return;
    this.share = share;
    for (const one of shown) {
      const [from, to] = [this.upright[one]!, this.then[one]];
      if (to !== undefined) this.node[one] = from + (to - from) * share;
    }
  }
}
