import { Armature, Component } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';

/** Lives in the bookcase, and is glad of everything that finds its place. */
export class housemate extends Component {
  override onEnable(): void {
    const figure = this.getComponent(Armature)!;
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, ({ isAdd }) => isAdd && figure.play('happy', 1));
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => figure.play(isWin ? 'waving' : 'sad'));
    this.node.events.on('animationend', () => figure.play('idle'), this);
  }

  override onDisable(): void {
    events.offAll(this);
    this.node.events.off('animationend', undefined, this);
  }
}
