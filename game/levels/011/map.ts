import { by, call, screen, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Carried } from '../../gameform/carpet/carried';
import { carpetMap } from '../../gameform/carpet/carpet-map';
import { hop } from '../../gameform/items/feedback';
import { turnOver } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { course } from './course';

const CALL_SECONDS = 1.5;
const DRIPS = 'level11Drips';
const DRIPS_SECONDS = 1.3;
/** The cat sits in his lap, before everything else, and his arms lie around it. */
const LAP = [0, -196] as const;
const HUG = { after: 1.55, angle: 116 };

/** A bear is washed from both sides. */
export class levelMap11 extends carpetMap {
  basin!: Node;
  /** That he has to be thrown up off the screen. */
  sign!: Node;
  override readonly course = course;
  protected override readonly effects = [DRIPS];

  protected override get win(): WinEnding {
    const { roleNode: bear, basin } = this;
    return {
      ...super.win,
      scene: [
        { does: () => turnOver(bear, () => (bear.need('bg').active = false)) },
        { after: 0.5, leaves: basin, fades: bear.need('shade') },
        { after: HUG.after, does: () => this.hug() },
      ],
      cat: { plays: 'asleep', onto: bear, at: LAP, scale: 0.74, after: 1 },
      result: 3.4,
    };
  }

  /** The front is clean. Whoever throws the bear up off the screen sees its back. */
  onShowCatMater(): void {
    const { roleNode } = this;
    roleNode.need('sad').active = false;
    roleNode.need('glad').active = true;
    this.sign.active = true;
    const carried = roleNode.ensure(Carried);
    carried.takes = () => this.isThrown() && this.onDrop();
    carried.begin();
    this.schedule(this.callOut, CALL_SECONDS, Infinity, 0.4);
  }

  private isThrown(): boolean {
    return this.roleNode.worldPosition.y + (this.node.height / 2) * Lite.myGame.view_scale >= screen.height;
  }

  private onDrop(): true {
    const { roleNode } = this;
    this.unschedule(this.callOut);
    this.sign.active = false;
    const turn = () => {
      roleNode.need('bg').active = true;
      for (const dirt of ['ticket1', 'ticket3']) this.layers.soil(roleNode.need(dirt));
      roleNode.position = { x: roleNode.x, y: screen.height };
      // Meanwhile he drips from above.
      const drips = Lite.entity.showEntity(DRIPS, this.basin, {});
      if (drips) this.scheduleOnce(() => Lite.entity.hideEntity(drips), DRIPS_SECONDS);
    };
    roleNode.run(
      by(0.25, { y: screen.height }),
      call(turn),
      wait(1),
      to(1, this.home),
      call(() => this.finish('地毯')),
    );
    return true;
  }

  private hug(): void {
    for (const [name, way] of [
      ['armLeft', 1],
      ['armRight', -1],
    ] as const) {
      const arm = this.roleNode.need(name);
      arm.moveInto(this.view);
      arm.zIndex = BEFORE_CAT;
      arm.run(to(0.45, { angle: way * HUG.angle }, sineInOut));
    }
  }

  private readonly home = { x: -130, y: -52 };
  private readonly callOut = (): void => hop(this.roleNode, 26);
}
