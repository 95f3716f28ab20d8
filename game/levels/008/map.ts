import { backOut, by, call, sineInOut, to, wait, type MakeableClass, type Node } from '../../../engine';
import { careMap } from '../../gameform/level/care-map';
import { playLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { complete, startAfresh } from '../../gameform/tools/layer';
import type { levelToolItem } from '../../gameform/tools/level-tool-item';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import type { Gestures } from './gestures';
import { level8NailsItem } from './nails-item';
import { REACH } from './paw';
import { level8PaoMoItem, level8ShavingItem } from './tools';
import type { Visitor } from './visitor';

const kinds: Record<string, MakeableClass<levelToolItem>> = { 指甲: level8NailsItem, 剃毛刀: level8ShavingItem };

const TRAY_WAY = 400;
/** Cells and brush of the hair, of each coat, and of the last one. */
const HAIR = 50;
const COAT = 100;
const LAST_COAT = 200;
/** The brush of what only shows the work. */
const SEEN = 130;

/** A cat's paw is groomed: claws, hair, shampoo, water, cream. */
export class levelMap8 extends careMap {
  visitor!: Visitor;
  gestures!: Gestures;
  override itemNumTotal = 5;

  protected override readonly effects = ['ef_mao', 'ef_paomo', 'ef_penwu', 'level8Bub'];
  protected override readonly after = {
    3: () => this.gestures.brighten(),
    4: () => this.rinsed(),
    5: () => this.creamed(),
  };

  protected override get win(): WinEnding {
    return { result: 3, sparkle: { on: this.roleNode, at: [-100, REACH] } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', rest: 1 };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_CAT_MATERIAL, this, this.onShowCatMater);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { roleNode } = this;
    for (const name of ['dirt', 'foam', 'cream']) startAfresh(this.layer(name), COAT, SEEN);
    startAfresh(this.layer('ticket1'), HAIR);
    startAfresh(this.layer('ticket2'), COAT);
    const targetNodeArr = roleNode.children.filter(({ name }) => name.includes('指甲'));
    for (const tool of this.showItemNode.children) {
      if (!tool.child('trigger')) continue;
      const kind = kinds[tool.name] ?? level8PaoMoItem;
      (tool.getComponent(kind) ?? tool.addComponent(kind)).setData({
        targetNodeArr,
        roleNode,
        uuid: this.node.uuid,
        isRecoverPos: true,
        isPutOverCanMove: true,
      });
    }
  }

  /** The tools come in, the cat says hello and holds out its paw. */
  override onShowLevelAnim(): void {
    const { view, showItemNode, gestures } = this;
    view.opacity = 255;
    view.y = 0;
    this.visitor.node.opacity = 0;
    showItemNode.opacity = 0;
    gestures.hide();
    const begin = () => gestures.holdOut(() => this.LogicData?.cb?.());
    this.scheduleOnce(() => {
      showItemNode.x -= TRAY_WAY;
      showItemNode.opacity = 255;
      showItemNode.run(
        by(0.5, { x: TRAY_WAY }, backOut),
        call(() => this.visitor.lookIn('胜利喵', begin)),
      );
    });
  }

  /** The cat doesn't look in when time runs short: it is here all along. */
  override onChangeCountdown(): void {
    if (Lite.myGame.isLevelOver) return;
    this.countdownNum -= 1;
    events.send(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    if (this.countdownNum <= 0) this.offerTime();
  }

  /** Every coat is measured afresh. */
  override onChangeItemNum(payload: ItemCount): void {
    const before = this.itemNumCur;
    super.onChangeItemNum(payload);
    if (this.itemNumCur !== before) startAfresh(this.layer('ticket2'), this.itemNumCur === 4 ? LAST_COAT : COAT);
  }

  /** The screen keeps its buttons, and the cat its tail: here the paw says it all. */
  override onErrorGameOver(): void {
    if (!this.isSettled) this.gestures.twitch();
    super.onErrorGameOver({ isNoShow: true });
  }

  /** The fur is clean, and shines. */
  onShowCatMater(): void {
    this.gestures.gleam();
  }

  override onAddTimeGameOver(): void {
    if (this.isSettled) return;
    events.send(FrameworkEvent.COUNTDOWN_OVER, true);
    this.onGameOver(false);
  }

  override onGameOver(isWin: boolean): void {
    if (isWin) {
      super.onGameOver(true);
      return;
    }
    if (!this.beginEnd(false)) return;
    this.visitor.lookIn('喵', () => {
      this.gestures.turnAway();
      playLoss(this, this.loss);
    });
  }

  /** The last of the foam runs off, with the dirt that it has loosened. */
  private rinsed(): void {
    for (const name of ['foam', 'dirt']) this.finish(name, (layer) => (layer.active = false));
  }

  /** The cream is all over the paw, and soaks in. */
  private creamed(): void {
    const soaked = () => {
      this.gestures.gleam();
      this.gestures.wave();
    };
    this.finish('cream', (cream) => cream.run(wait(0.3), to(0.7, { opacity: 0 }, sineInOut), call(soaked)));
  }

  private finish(name: string, then: (layer: Node) => void): void {
    const layer = this.layer(name);
    complete(layer, layer.worldPosition, () => then(layer));
  }

  private layer(name: string): Node {
    return this.roleNode.child(name)!;
  }
}
