import { Component } from '../../../engine';
import { Lite } from '../../core/lite';

/** Until the head of the match has caught. */
const CATCHES = 0.5;

/** On the match, from when it is struck. */
export class Flame extends Component {
  override onEnable(): void {
    this.scheduleOnce(() => Lite.audio?.playAudio('火柴燃烧'), CATCHES);
  }
}
