import { Armature, bezierTo, Component, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';

/** How deep it sits in the box, from the box's middle. */
const SEAT = -30;
const LEAP = { seconds: 0.55, height: 210 };

/** Sits by and is glad of everything that finds its place. What it really waits for is the empty box. */
export class onlooker extends Component {
  box!: Node;

  override onEnable(): void {
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, () => {
      if (!Lite.myGame.isLevelOver) this.figure.play('happy', 1);
    });
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      this.figure.play(isWin ? 'happy' : 'sad');
      if (isWin) this.leapIn();
    });
    this.node.events.on('animationend', () => this.figure.play('idle'), this);
  }

  override onDisable(): void {
    events.offAll(this);
    this.node.events.off('animationend', undefined, this);
  }

  private get figure(): Armature {
    return this.getComponent(Armature)!;
  }

  private leapIn(): void {
    const { node, box } = this;
    const seat = { x: box.x, y: box.y + SEAT };
    const top = seat.y + LEAP.height;
    node.run(bezierTo(LEAP.seconds, [{ x: node.x, y: top }, { x: seat.x, y: top }, seat]));
  }
}
