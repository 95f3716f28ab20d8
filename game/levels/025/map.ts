import { backOut, easeIn, screen, sineInOut, to, toAndFro, type Node } from '../../../engine';
import { Carried } from '../../gameform/carpet/carried';
import { carpetMap, washRules } from '../../gameform/carpet/carpet-map';
import { centreLiesIn, pointLiesIn } from '../../gameform/items/geometry';
import type { WinEnding } from '../../gameform/level/ending';
import { enter } from '../../gameform/level/moves';
import { course } from './course';

/** So small that a finger sees where it goes. */
const HELD = { scale: 0.7, angle: -90 };
/** On the floor of the room, which lies lower on a higher screen: as a part of its height. */
const LIES = { x: 0, down: 0.415, up: 230, size: 1.24, flat: 0.29, seconds: { turns: 0.45, falls: 0.22 }, after: 0.67 };

export class levelMap25 extends carpetMap {
  /** Where the carpet belongs. */
  posNode!: Node;
  basin!: Node;
  override readonly course = course;
  protected override readonly poolSize = 0.6;
  /** Its size in whole cells: none is a mere strip along the border, which nobody would miss. */
  protected override readonly ownRules = { ...washRules, cell: 155 };

  protected override get win(): WinEnding {
    const { posNode, roleNode: carpet, basin } = this;
    return {
      ...super.win,
      scene: [
        { leaves: basin, over: 'left' },
        { leaves: posNode, over: 'right' },
        { does: () => this.layDown() },
        { after: LIES.after, clip: '物品吸附音效' },
      ],
      cat: { plays: 'fallsAsleep', onto: carpet, at: [0, -60], scale: 1, after: LIES.after + 0.2 },
      sparkle: { at: [LIES.x, -LIES.down * screen.height + 60] },
      result: 3.4,
    };
  }

  /** Out of the air onto the floor, where one sees it from the side. */
  private layDown(): void {
    const { x, down, up, size, flat, seconds } = LIES;
    const y = -down * screen.height;
    const carpet = this.roleNode;
    carpet.need('shade').active = false;
    carpet.run(
      to(seconds.turns, { x, y: y + up, angle: 0, scale: 1 }, sineInOut),
      to(seconds.falls, { y, scaleX: size * 1.06, scaleY: flat * 0.8 }, easeIn(2)),
      to(0.2, { scaleX: size, scaleY: flat }, backOut),
    );
  }

  /** It is clean: its place waits, and the carpet can be taken. */
  onShowCatMater(): void {
    const { roleNode, posNode } = this;
    enter(posNode, 'right');
    posNode.need('spot').run(toAndFro(0.7, { opacity: 110 }, { opacity: 255 }));
    const carried = roleNode.ensure(Carried);
    carried.held = HELD;
    carried.takes = (finger) => {
      const isOver = centreLiesIn(roleNode, posNode) || pointLiesIn(finger, posNode.worldPosition, posNode.worldBox);
      if (!isOver) return false;
      Object.assign(roleNode, { position: posNode.position, ...HELD });
      posNode.need('spot').active = false;
      this.finish('地毯');
      return true;
    };
    carried.begin();
  }
}
