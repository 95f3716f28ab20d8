import { HIGHEST_Z } from '../../../engine';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { UIForm } from './ui-form';

/** Covers the screen while bundles load that somebody waits for: as many requests, as many ends. */
export class TransitionBase extends UIForm {
  showNum = 0;

  override onLoad(): void {
    events.on(FrameworkEvent.SHOW_TRANSITION, this, this.onShowTransition);
    events.on(FrameworkEvent.HIDE_TRANSITION, this, this.onHideTransition);
    this.node.active = false;
  }

  private onShowTransition(): void {
    this.node.active = true;
    this.node.zIndex = HIGHEST_Z;
    this.showNum += 1;
  }

  private onHideTransition(): void {
    this.showNum = Math.max(0, this.showNum - 1);
    if (this.showNum === 0) this.node.active = false;
  }
}
