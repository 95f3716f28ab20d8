import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { levelMap } from '../level/level-map';

const OPENING_SECONDS = 3;

/** A level whose course is a quiz: only its loss takes the common way. */
export class levelMap13 extends levelMap {
  override onShowLevelAnim(): void {
    this.scheduleOnce(() => this.LogicData?.cb?.(), OPENING_SECONDS);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.playAudioMusic('bgm');
    this.unscheduleAll();
  }
}
