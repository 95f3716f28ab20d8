import { forever, sineInOut, to, type Node } from '../../../engine';
import { Carried } from '../../gameform/carpet/carried';
import { carpetMap } from '../../gameform/carpet/carpet-map';
import { centreLiesIn } from '../../gameform/items/geometry';
import type { WinEnding } from '../../gameform/level/ending';
import { enter, leave } from '../../gameform/level/moves';
import { course } from './course';

/** So small that a finger sees where it goes. */
const HELD = { scale: 0.7, angle: -90 };

export class levelMap25 extends carpetMap {
  /** Where the carpet belongs. */
  posNode!: Node;
  basin!: Node;
  override readonly course = course;
  protected override readonly poolSize = 0.6;

  protected override get win(): WinEnding {
    return { ...super.win, sparkle: { at: [0, this.posNode.y + 50] } };
  }

  /** The washing is over: the basin goes, and the carpet turns towards the room. */
  override onGameOver(isWin: boolean): void {
    if (isWin) {
      leave(this.basin, 'left', { seconds: 0.6 });
      for (const thing of [this.posNode, this.roleNode]) thing.run(to(0.8, { x: 0, angle: thing.angle + 90 }, sineInOut));
    }
    super.onGameOver(isWin);
  }

  /** It is clean: its place waits, and the carpet can be taken. */
  onShowCatMater(): void {
    const { roleNode, posNode, node } = this;
    enter(posNode, 'right');
    posNode.need('spot').run(forever(to(0.7, { opacity: 110 }, sineInOut), to(0.7, { opacity: 255 }, sineInOut)));
    const carried = roleNode.ensure(Carried);
    carried.held = HELD;
    carried.takes = () => {
      if (!centreLiesIn(roleNode, posNode)) return false;
      Object.assign(roleNode, { position: posNode.position, ...HELD });
      posNode.need('spot').active = false;
      this.onChangeItemNum({ isAdd: true, uuid: node.uuid, node: roleNode });
      return true;
    };
    carried.begin();
  }
}
