import { Component } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { follow, leapAway } from '../items/feedback';
import { LOOK_IN } from './cat-reactions';

/** As soon as the level is won, it has something else to do. */
const BACK_SECONDS = 0.35;

/** On the cat of a level: it is the one that looks in from above, and can't be in two places. */
export class LooksIn extends Component {
  override onEnable(): void {
    const { leap, moves, stays } = LOOK_IN;
    events.on(FrameworkEvent.SHOW_MIAO_ANIM, this, () => leapAway(this.node, leap, leap + moves + stays));
    events.on(FrameworkEvent.LEVEL_WON, this, () => follow(this.node, () => {}, BACK_SECONDS));
  }

  override onDisable(): void {
    events.offAll(this);
  }
}
