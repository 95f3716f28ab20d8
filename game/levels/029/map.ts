import { Armature, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { EntityData } from '../../core/entity/entity-logic';
import { Face } from '../../gameform/care/face';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import { course } from './course';
import { tools } from './tools';
import { each } from './wounds';

/** Beside the stray, and as near to the player. */
const FRIEND = { x: -392, y: -322, scale: 1.25 };

export class levelMap29 extends courseMap {
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = {
    lit: true,
    cell: 50,
    brush: 50,
    left: 5,
    near: [0.5, 0.5],
    used: [0.5, 0.5],
    turned: true,
  } as const;

  private get face(): Face {
    return this.roleNode.getComponent(Face)!;
  }

  /** It doesn't know yet what people want of it. */
  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.face.closeEyes();
  }

  /** What hurt is gone. */
  takeHeart(): void {
    this.face.openEyes();
  }

  /** Nothing but plasters is to be seen any more. */
  healed(): void {
    const kinds = ['处理ticket', '修补ticket', '涂抹ticket', '伤口'];
    for (const part of kinds.flatMap(each)) this.roleNode.need(part).active = false;
  }

  /** Clean and soft: its coat shines. */
  onShowCatMater(): void {
    const coat = this.roleNode.need('mao1');
    showPicture(coat, 'texture/洗完澡状态');
    gleamOver(coat);
    this.scheduleOnce(() => gleamOver(coat), 1);
  }

  protected override onAllDone(): void {
    Lite.audio?.playAudio('喵');
    const ending = this.roleNode.need('animMao');
    for (const part of this.roleNode.children) {
      part.active = part === ending;
      // It may be about to blink.
      if (part !== ending) part.opacity = 0;
    }
    ending.getComponent(Armature)!.play('eats', 1);
    super.onAllDone();
    this.makeFriends(this.view.need('cat'));
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) this.showItemNode.active = false;
    super.onGameOver(isWin);
  }

  private makeFriends(cat: Node): void {
    cat.zIndex = 1;
    cat.run(to(1.1, FRIEND));
    cat.getComponent(Armature)!.play('befriends', 1);
    Lite.audio?.playAudio('呼噜');
  }
}
