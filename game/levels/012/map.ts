import { Armature } from '../../../engine';
import { patientMap } from '../../gameform/care/patient-map';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { REACH } from './hoof';
import { tools } from './tools';

/** Her head over the cat's, as far as her tongue reaches. */
const OVER_CAT = { x: 16, y: 302 };
const RELIEF_AFTER = 0.3;

/** A cow holds out her hoof. */
export class levelMap12 extends patientMap {
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { near: [0.5, 0.5], misuse: 'worked' } as const;
  protected override readonly voice = { hello: '牛叫', farewell: '牛叫' };
  /** From the right, where the tray lies. */
  protected override readonly trayWay = -400;

  protected override get win(): WinEnding {
    return { sparkle: { on: this.roleNode, at: [0, -REACH] } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300, rest: 1 };
  }

  protected override onAllDone(): void {
    super.onAllDone();
    this.scheduleOnce(() => this.thank(), RELIEF_AFTER);
  }

  /** What a relief. Somebody has to be licked for it. */
  private thank(): void {
    const cow = this.visitor.node;
    const cat = this.view.need('cat');
    cow.position = { x: cat.x + OVER_CAT.x, y: cat.y + OVER_CAT.y };
    cow.opacity = 255;
    cow.getComponent(Armature)!.play('licks', 1);
    cat.getComponent(Armature)!.play('licked', 1);
  }
}
