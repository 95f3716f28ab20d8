import { backOut, to } from '../../../engine';
import { faceMap } from '../../gameform/care/face-map';
import type { WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** There is room for it at last. */
const GRIN = 1.3;

export class levelMap23 extends faceMap {
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, used: [0.5, 0.5], near: [0.5, 0.5], turned: true } as const;

  /** Soap comes, and then cold water. */
  shutEyes(): void {
    this.face.closeEyes();
  }

  /** The lotion is in the skin, and no longer on it. */
  soakIn(): void {
    fade(this.roleNode.need('dew'), 1.6);
  }

  /** Nothing that was shaved off is lost. */
  protected override get win(): WinEnding {
    return { ...super.win, cat: { plays: 'bearded' }, result: 3.5 };
  }

  override onChangeRoleEys(): void {
    super.onChangeRoleEys();
    this.face.mouth.run(to(0.4, { scale: GRIN }, backOut));
  }
}
