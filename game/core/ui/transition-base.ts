import { HIGHEST_Z, to, wait } from '../../../engine';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { UIForm } from './ui-form';

/** Most loads end before anyone has to see that there was one. */
const PATIENCE = 0.3;
const FADE = 0.4;

/** Covers the screen while bundles load that somebody waits for: as many requests, as many ends. */
export class TransitionBase extends UIForm {
  showNum = 0;

  override onLoad(): void {
    events.on(FrameworkEvent.SHOW_TRANSITION, this, this.onShowTransition);
    events.on(FrameworkEvent.HIDE_TRANSITION, this, this.onHideTransition);
    this.node.active = false;
  }

  private onShowTransition(): void {
    const { node } = this;
    console.log('显示加载过渡页');
    if (!node.active) {
      node.opacity = 0;
      node.run(wait(PATIENCE), to(FADE, { opacity: 255 }));
    }
    // Unseen it takes the touches already: nothing is started twice.
    node.active = true;
    node.zIndex = HIGHEST_Z;
    this.showNum += 1;
  }

  private onHideTransition(): void {
    this.showNum = Math.max(0, this.showNum - 1);
    if (this.showNum > 0) return;
    this.node.stopActions();
    this.node.active = false;
  }
}
