import { Armature, figure, part, type Node, type NodeOptions, type NodeSpec, type TouchEvent } from '../../../engine';
import { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Gaze } from '../care/gaze';
import { levelPutItem } from '../items/level-put-item';
import { LooksIn } from '../screen/looks-in';
import { Watcher } from '../tools/watching-cat';

/** It looks at what is held, is glad of what is placed, and cross when something is put where it doesn't belong. */
class GladWatcher extends Watcher {
  view!: Node;

  override onLoad(): void {
    this.getComponent(Gaze)!.eyes = ['pupils', 'head'].map((name) => this.figure.bone(name));
  }

  override onEnable(): void {
    super.onEnable();
    this.view.events.on('touchpass', this.watch, this);
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, ({ isAdd }) => {
      if (isAdd && !Lite.myGame.isLevelOver) this.figure.play('happy', 1);
    });
  }

  override onDisable(): void {
    super.onDisable();
    this.view.events.off('touchpass', this.watch, this);
  }

  private get figure(): Armature {
    return this.getComponent(Armature)!;
  }

  /** Judged when the thing lies where it was let go. */
  private watch({ type, target }: TouchEvent): void {
    const item = target.getComponent(levelPutItem);
    if (!item || type === 'touchstart' || type === 'touchmove') return;
    this.scheduleOnce(() => {
      if (item.isMisplaced && !Lite.myGame.isLevelOver) this.figure.play('cross', 1);
    });
  }
}

/** The cat of a storage level. What it does at the win, `cat-wins.ts` has. */
export function gladCat({ with: more = [], ...options }: NodeOptions, children: readonly NodeSpec[] = []): NodeSpec {
  const gaze = part(Gaze, { view: '#view', eyes: [], reach: 9 });
  const watches = [gaze, part(GladWatcher, { view: '#view' }), part(LooksIn), ...more];
  return figure('cat', cat, { ...options, plays: 'idle', with: watches }, children);
}
