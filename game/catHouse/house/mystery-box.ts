import { forever, to, wait, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { showPicture } from '../show-picture';

/** A present hangs somewhere in the room, each time at another place. */
export class MysteryBox {
  /** Which of the presents' pictures each of them shows. */
  private readonly types = new Map<Node, number>();

  constructor(private readonly holder: Node) {}

  place(): void {
    const { children } = this.holder;
    for (const box of children) box.active = false;
    const box = children[Common.randomNumBoth(0, children.length - 1)]!;
    const type = Common.randomNumBoth(1, 3);
    this.types.set(box, type);
    showPicture(box, `texture/blindBox${type}`);
    box.active = true;
    box.stopActions();
    box.angle = 0;
    box.scale = 1;
    box.run(
      forever(
        wait(2),
        to(0.1, { angle: 10 }),
        to(0.2, { angle: -10 }),
        to(0.1, { angle: 0 }),
        to(0.2, { scale: 0.8 }),
        to(0.2, { scale: 1 }),
      ),
    );
  }

  typeOf(box: Node): number {
    return this.types.get(box) ?? 1;
  }
}
