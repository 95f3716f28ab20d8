import { call, wait } from '../../../engine';
import { courseMap } from '../course/course-map';
import type { WinEnding } from '../level/ending';
import { Face } from './face';

/** Seconds in which a finished face is looked at. */
const LOOK = 0.5;
/** A lens is out before an eye can shut. */
const STARTLES = 0.15;

/** A face is cared for. In the end it blinks twice, and smiles. */
export abstract class faceMap extends courseMap {
  protected get face(): Face {
    return this.roleNode.getComponent(Face)!;
  }

  /** Somebody has been at the eyes. */
  blink(): void {
    this.scheduleOnce(() => this.face.lids.blink(), STARTLES);
  }

  protected override get win(): WinEnding {
    return { ...super.win, scene: [{ after: LOOK, does: () => this.onChangeRoleEys() }], after: LOOK };
  }

  onChangeRoleEys(): void {
    const { face } = this;
    face.smile();
    this.roleNode.run(
      call(() => face.lids.blink()),
      wait(1.3),
      call(() => face.lids.blink()),
    );
  }
}
