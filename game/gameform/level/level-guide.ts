import { Component, touches, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { levelMap } from './level-map';

/** Shows a hesitating player the way, without words: a shade does the next thing. */
export abstract class LevelGuide extends Component {
  shade!: Node;
  /** Seconds without a touch until somebody seems to wonder what to do. */
  protected readonly patience: number = 5;
  private waited = 0;
  private touchesSeen = 0;

  protected abstract showNext(map: levelMap): void;

  /** There is nothing to show meanwhile. */
  protected isNeedless(): boolean {
    return false;
  }

  override update(dt: number): void {
    this.waited += dt;
    if (touches.count !== this.touchesSeen || this.isNeedless()) {
      this.touchesSeen = touches.count;
      this.waited = 0;
      this.shade.active = false;
    }
    if (this.waited < this.patience) return;
    this.waited = 0;
    const map = Lite.myGame.currentLevelMap as levelMap | null;
    if (map && !map.isSettled) this.showNext(map);
  }

  protected showShade(at: Node): void {
    const { shade } = this;
    this.waited = 0;
    shade.position = at.position;
    shade.angle = at.angle;
    shade.opacity = 0;
    shade.active = true;
    shade.stopActions();
  }
}
