import { call, sineInOut, to, wait } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { patientMap } from '../../gameform/care/patient-map';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import { complete } from '../../gameform/tools/layer';
import { course } from './course';
import type { Gestures } from './gestures';
import { REACH } from './paw';
import { tools } from './tools';

/** The cream has nearly soaked in. */
const ADMIRES_AFTER = 0.75;

/** The cat holds out its paw. */
export class levelMap8 extends patientMap {
  declare limb: Gestures;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, cell: 100, brush: 130, near: [0.5, 0.5], used: [0.5, 0.5] } as const;
  protected override readonly voice = { hello: '胜利喵', farewell: '喵' };

  protected override get win(): WinEnding {
    const { roleNode, visitor, voice } = this;
    return {
      // It has to see this.
      scene: [{ after: ADMIRES_AFTER, does: () => visitor.lookIn(voice.hello, () => {}) }],
      sparkle: { on: roleNode, at: [-100, REACH] },
    };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', rest: 1 };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_CAT_MATERIAL, this, this.onShowCatMater);
  }

  /** The fur is clean, and shines. */
  onShowCatMater(): void {
    this.limb.gleam();
  }

  /** The cream is all over the paw, and soaks in: the pads are soft. */
  creamed(): void {
    const cream = this.roleNode.need('cream');
    fade(this.roleNode.need('dryPads'), 0.5);
    const soaked = () => {
      this.limb.gleam();
      this.limb.wave();
    };
    complete(cream, cream.worldPosition, () => cream.run(wait(0.3), to(0.7, { opacity: 0 }, sineInOut), call(soaked)));
  }
}
