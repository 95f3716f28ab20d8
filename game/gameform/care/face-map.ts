import { call, wait } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../course/course-map';
import { Face } from './face';

/** Seconds in which a finished face is looked at. */
const LOOK = 1;

/** A face is cared for. In the end it blinks twice, and smiles. */
export abstract class faceMap extends courseMap {
  protected get face(): Face {
    return this.roleNode.getComponent(Face)!;
  }

  protected override onAllDone(): void {
    this.decide();
    this.scheduleOnce(() => {
      this.onGameOver(true);
      this.onChangeRoleEys();
    }, LOOK);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin && !Lite.myGame.isLevelOver) this.showItemNode.active = false;
    super.onGameOver(isWin);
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
