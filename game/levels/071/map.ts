import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import { course } from './course';
import { hole } from './places';
import { tools } from './tools';

export class levelMap71 extends courseMap {
  /** As good as new, and ready to be hidden. */
  redRadish!: Node;
  whiteRadish!: Node;
  pots!: Node;
  /** What the cat thinks of: before, because nobody else could, and when all is done. */
  plan!: Node;
  secret!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, spares: 'all', shown: 95, left: 5 } as const;

  protected override get win(): WinEnding {
    const { pots, secret } = this;
    return {
      scene: [
        { leaves: pots, over: 'right' },
        { after: 1.9, shows: secret, clip: '存钱' },
      ],
      cat: { plays: 'hides', at: [330, -335], scale: 1 },
      sparkle: { at: hole },
      result: 4,
    };
  }

  protected override get loss(): LossEnding {
    const { showItemNode, pots, roleNode } = this;
    return sweptAside(roleNode.need('red'), roleNode.need('white'), pots, showItemNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    Lite.audio?.playAudio('存钱');
  }

  /** Nothing that lies in it peeps out from behind its upper half. */
  isShut(radish: string): void {
    const [inside] = this.roleNode.need(radish === 'red' ? 'red/inRed' : 'white/inWhite').children;
    fade(inside!, 0.15);
  }

  /** Its pieces and all that was smeared on them are one thing now. */
  isMended(radish: string): void {
    this.roleNode.need(radish).active = false;
    (radish === 'red' ? this.redRadish : this.whiteRadish).active = true;
  }
}
