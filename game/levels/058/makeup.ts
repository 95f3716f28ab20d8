import { Component } from '../../../engine';
import { Lite } from '../../core/lite';
import type { levelMap58 } from './map';

/** The compact itself: a tap opens it, and later turns it over. */
export class makeup extends Component {
  override onEnable(): void {
    this.node.events.on('touchstart', this.onTap, this);
  }

  override onDisable(): void {
    this.node.events.off('touchstart', this.onTap, this);
  }

  private onTap(): void {
    const map = Lite.myGame.currentLevelMap as levelMap58;
    const step = map.isSettled ? undefined : map.stepFor(this.node.name);
    if (!step) return;
    Lite.audio?.playAudio('物品吸附音效');
    map.report(step, this.node.worldPosition);
  }
}
