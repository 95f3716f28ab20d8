import { Armature, figure, part, type Node, type NodeOptions, type NodeRef, type NodeSpec, type TouchEvent } from '../../../engine';
import { cat } from '../../../art/puppets';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Gaze } from '../care/gaze';
import { land } from '../items/feedback';
import { levelPutItem } from '../items/level-put-item';
import { Watcher } from '../tools/watching-cat';

/** What it takes when all is tidy, after the wave of joy, and how it holds or wears that. */
interface Treat {
  thing: NodeRef;
  /** On the head, or before the chest. */
  on: 'head' | 'bust';
  /** From the middle of the neck. */
  at: readonly [x: number, y: number];
  scale: number;
  angle?: number;
  plays: keyof typeof cat.animations;
}

const TREAT = { after: 1.7, seconds: 0.5 };

/** It looks at what is held, is glad of what is placed, and cross when something is put where it doesn't belong. */
class GladWatcher extends Watcher {
  view!: Node;
  treat: Node | null = null;
  wears: Omit<Treat, 'thing'> | null = null;

  override onLoad(): void {
    this.getComponent(Gaze)!.eyes = ['pupils', 'head'].map((name) => this.figure.bone(name));
  }

  override onEnable(): void {
    super.onEnable();
    this.view.events.on('touchpass', this.watch, this);
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, ({ isAdd }) => {
      if (isAdd && !Lite.myGame.isLevelOver) this.figure.play('happy', 1);
    });
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) this.scheduleOnce(() => this.takeTreat(), TREAT.after);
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
      if (item.mIsArea && !item.isPutOver && !Lite.myGame.isLevelOver) this.figure.play('cross', 1);
    });
  }

  private takeTreat(): void {
    const { treat, wears } = this;
    if (!treat || !wears) return;
    const { on, at, scale, angle = 0, plays } = wears;
    const take = (): void => {
      treat.moveInto(this.figure.bone(on));
      treat.position = { x: at[0], y: at[1] };
      treat.zIndex = 1;
      treat.scale = scale;
      treat.angle = angle;
    };
    land(treat, take, TREAT.seconds);
    this.figure.play(plays);
  }
}

interface GladCatOptions extends NodeOptions {
  treat?: Treat;
}

/** The cat of a storage level. */
export function gladCat({ treat, ...options }: GladCatOptions): NodeSpec {
  const gaze = part(Gaze, { view: '#view', eyes: [], reach: 9 });
  const watcher = part(GladWatcher, { view: '#view', treat: treat?.thing ?? null, wears: treat ?? null });
  return figure('cat', cat, { ...options, plays: 'idle', with: [gaze, watcher] });
}
