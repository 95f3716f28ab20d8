import { to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver, hop } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { tools } from './tools';

/** Lightning strikes as soon as the level has come in. */
const STRIKES = 1;

export class levelMap122 extends courseMap {
  /** What is left of the inner stone. */
  pieces!: Node;
  lightning!: Node;
  flash!: Node;
  cracks!: Node;
  pit!: Node;
  plinth!: Node;
  spotlight!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 88, left: 12, brush: 130, lit: true } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.scheduleOnce(() => this.split(), STRIKES);
  }

  protected override get win(): WinEnding {
    const { pit, plinth, roleNode, spotlight } = this;
    return {
      scene: [
        { leaves: pit, enters: plinth, moves: roleNode, to: { y: 62, scale: 0.86 } },
        { after: 0.5, shows: spotlight },
      ],
      cat: { plays: 'photographs', at: [-395, -335], clip: '拍照', after: 1 },
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  /** The last fragment falls, and it is whole. */
  free(): void {
    const bag = this.roleNode.need('bag');
    hop(bag, 26);
    gleamOver(bag);
    Lite.entity.showEntity('ef_ganjing', this.roleNode, {});
  }

  /** The stone has been waiting for this for a few million years. */
  private split(): void {
    const { lightning, flash, cracks } = this;
    lightning.active = true;
    lightning.run(wait(0.25), to(0.15, { opacity: 0 }));
    flash.active = true;
    flash.opacity = 0;
    flash.run(wait(0.1), to(0.05, { opacity: 190 }), to(0.3, { opacity: 0 }));
    Lite.audio?.playAudio('单打雷');
    cracks.active = true;
    const [, second, third] = cracks.parent!.children;
    second!.run(wait(0.2), to(0.08, { x: second!.x + 7 }));
    third!.run(wait(0.2), to(0.08, { y: third!.y - 9 }));
  }
}
