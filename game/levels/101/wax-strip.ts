import { by, call, change, easeIn, sequence, Sprite, wait, type Action, type Node, type Point } from '../../../engine';
import { ComesOff } from '../../gameform/items/comes-off';

/** Torn off, seen from behind for a moment, and let go. */
const SECONDS = { tears: 0.16, shows: 0.24, falls: 0.7 };
const FLOOR = -900;

/** A strip of cloth that sticks. Pulled down it bends back with the finger, and lets go all at once; any other way it holds. */
export class WaxStrip extends ComesOff {
  override way = 100;
  override goes = 'down' as const;
  override clip = '脱毛';
  private peeled = 0;

  protected override lengthOf({ y }: Point): number {
    return -y;
  }

  protected override follow({ y }: Point): void {
    this.peel(Math.max(0, -y) / this.node.height / 2);
  }

  protected override stay(): void {
    if (this.peeled === 0) this.beckon();
    this.node.run(change(0.15, this.peeled, 0, (share) => this.peel(share)));
    this.node.zIndex = 0;
  }

  protected override flight(): Action {
    const { tears, shows, falls } = SECONDS;
    const lets = call(() => (this.cloth.need('back').angle = 0));
    return sequence(
      change(tears, this.peeled, 1, (share) => this.peel(share)),
      lets,
      by(shows, { y: -26, angle: 5 }),
      by(falls, { y: FLOOR, angle: 60 }, easeIn(2)),
      wait(0),
    );
  }

  /** What is off lies over the rest, with its back to the player. */
  private peel(share: number): void {
    this.peeled = share;
    const { cloth, node } = this;
    const [front, back, bend] = ['front', 'back', 'bend'].map((name) => cloth.need(name)) as [Node, Node, Node];
    front.getComponent(Sprite)!.fillRange = 1 - share;
    back.getComponent(Sprite)!.fillRange = share;
    back.y = node.height * (1 - 2 * share);
    bend.y = node.height * (0.5 - share);
    back.active = bend.active = share > 0;
  }

  private get cloth(): Node {
    return this.node.need('cloth');
  }
}
