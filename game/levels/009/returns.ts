import { backOut, Component, node, part, picture, Stretch, to, type Node } from '../../../engine';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';
import { StopPropagation } from '../../script/widgets/stop-propagation';
import type { levelMap } from '../../gameform/level/level-map';

/** Opens as soon as everything else is where it belongs. */
export class ReturnsBox extends Component {
  open!: Node;
  closed!: Node;

  override onEnable(): void {
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.look);
  }

  override onDisable(): void {
    events.offAll(this);
  }

  private look(): void {
    const { itemNumCur, itemNumTotal } = Lite.myGame.currentLevelMap as levelMap;
    const isWaiting = itemNumCur >= itemNumTotal - 1;
    if (isWaiting === this.open.active) return;
    this.open.active = isWaiting;
    this.closed.active = !isWaiting;
    this.node.scale = 0.8;
    this.node.run(to(0.3, { scale: 1 }, backOut));
  }
}

/** In the very corner of every screen: what is let go over it has reached the edge. */
export const returnsBox = node('corner', { anchor: [1, 0], with: [part(Stretch)] }, [
  node('returns', { at: [-84, 78], size: [170, 150], with: [part(ReturnsBox, { open: '#open', closed: '#closed' }), part(StopPropagation)] }, [
    picture('returnsClosed', { id: 'closed' }),
    picture('returnsOpen', { id: 'open', hidden: true }),
  ]),
]);
