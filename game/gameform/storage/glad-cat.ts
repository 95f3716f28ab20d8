import { Armature, figure, part, type NodeOptions, type NodeSpec } from '../../../engine';
import { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Watcher } from '../tools/watching-cat';

class GladWatcher extends Watcher {
  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, ({ isAdd }) => {
      if (isAdd && !Lite.myGame.isLevelOver) this.getComponent(Armature)!.play('happy', 1);
    });
  }
}

/** The cat of a storage level: it is glad of everything that finds its place. */
export const gladCat = (options: NodeOptions): NodeSpec => figure('cat', cat, { ...options, plays: 'idle', with: [part(GladWatcher)] });
