import { backOut, Component, forever, node, part, picture, sineInOut, Stretch, to, wait, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { StopPropagation } from '../../core/widgets/stop-propagation';

/** Opens, and calls for the last thing, as soon as everything else is where it belongs. */
class ReturnsBox extends Component {
  open!: Node;
  closed!: Node;

  override onEnable(): void {
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.follow);
  }

  override onDisable(): void {
    events.offAll(this);
  }

  private follow(): void {
    const { itemNumCur, itemNumTotal } = Lite.myGame.currentLevelMap!;
    const isWaiting = itemNumCur === itemNumTotal - 1;
    const { open, closed } = this;
    if (isWaiting === open.active) return;
    open.active = isWaiting;
    closed.active = !isWaiting;
    open.stopActions();
    open.scale = 0.8;
    open.run(to(0.3, { scale: 1 }, backOut), forever(wait(0.6), to(0.2, { scale: 1.12 }, sineInOut), to(0.2, { scale: 1 }, sineInOut)));
  }
}

/** In the very corner of every screen: what does not sell goes back in it. */
export const returnsBox = node('corner', { anchor: [1, 0], with: [part(Stretch)] }, [
  node(
    'returns',
    {
      id: 'returns',
      at: [-84, 78],
      size: [170, 150],
      with: [part(ReturnsBox, { open: '#open', closed: '#closed' }), part(StopPropagation)],
    },
    [node('mouth', { at: [0, 40] }), picture('returnsClosed', { id: 'closed' }), picture('returnsOpen', { id: 'open', hidden: true })],
  ),
]);
