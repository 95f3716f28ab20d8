import { backOut, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { faceMap } from '../../gameform/care/face-map';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { handTo } from '../../gameform/level/joke';
import { enter, zoom } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { tools } from './tools';

/** The whole face, and its sore eye from near. */
const WHOLE = { x: -60, y: 30, scale: 1 };
const NEAR = { x: 424, y: -20, scale: 3.4 };
/** Seconds after the win: she can see again, she is ready, and the cat presses the button. */
const POSE = { sees: 0.8, hand: 1.6, seen: 2.3, flash: 2.8 };

export class levelMap121 extends faceMap {
  glasses!: Node;
  soreLid!: Node;
  /** The edge of that lid as it is when it isn't swollen. */
  lashes!: Node;
  pus!: Node;
  /** What one does with a hand when one is photographed. */
  peace!: Node;
  photo!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** In units of the face, which is seen from near. */
  protected override readonly ownRules = { shown: 90, brush: 30, cell: 30, lit: true } as const;

  protected override get win(): WinEnding {
    const { peace, photo, roleNode } = this;
    return {
      scene: [
        { moves: roleNode, to: WHOLE },
        { after: POSE.sees, does: () => this.openEye() },
        { after: POSE.hand, does: () => this.pose(), enters: peace },
        { after: POSE.flash, clip: '拍照' },
        { after: POSE.flash + 0.35, does: () => this.develop(photo) },
      ],
      cat: { plays: 'photographs', after: POSE.flash - 1.05 },
      after: POSE.seen,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.lashes.active = false;
  }

  /** Somebody else has always wanted to try them. And without them, she has to blink. */
  takeOffGlasses(): number {
    const { lids } = this.face;
    this.face.keepEyesOpen();
    lids.blink();
    this.scheduleOnce(() => lids.blink(), 0.4);
    handTo(this.node.findComponent(Watcher)!.node, { thing: this.glasses, on: 'head', at: [0, 60], scale: 0.44 });
    return 0.9;
  }

  goNear(): void {
    this.keepBusy(1);
    zoom(this.roleNode, NEAR.scale, NEAR);
  }

  /** Behind a blink: nobody sees the lid jump. */
  private openEye(): void {
    this.onChangeRoleEys();
    this.soreLid.active = false;
    this.lashes.active = true;
  }

  private pose(): void {
    this.roleNode.run(to(0.5, { angle: -5 }, backOut));
  }

  private develop(photo: Node): void {
    enter(photo, 'top', { seconds: 0.6 });
    Lite.audio?.playAudio('物品吸附音效');
  }
}
