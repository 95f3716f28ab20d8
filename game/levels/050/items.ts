import { to, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { centreIn } from '../../gameform/items/fits';
import { land } from '../../gameform/items/feedback';
import { levelItem } from '../../gameform/items/level-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { Pourer } from '../../gameform/items/pourer';
import type { levelMap50 } from './map';
import { inside } from './sizes';

const COOKED = { color: 0xffffff };
const COOKING_SECONDS = 9;
/** So many of them lie in the wok. */
const ROOM = 10;

/** Something for the wok. Before its turn it goes back to where it was. */
export class level50ItemPC extends levelPutItem {
  override fits = centreIn();
  override goesHome = true;
  /** What the recipe calls it. */
  step = '配菜';

  protected get map(): levelMap50 {
    return this.levelMap as levelMap50;
  }

  protected override isReady(): boolean {
    return this.map.onAddStep(this.step);
  }

  /** The wok shows it from now on. */
  protected override settleIn(_wok: Node): void {
    this.isPutOver = true;
    this.node.active = false;
    Lite.audio?.playAudio('物品吸附音效');
    this.map.cooking.add(this.node.name);
  }
}

/** A crayfish: it finds room in the wok, and turns red. */
export class level50ItemPut extends level50ItemPC {
  override step = '小龙虾';

  protected override settleIn(_wok: Node): void {
    const { node } = this;
    const { contents } = this.map.cooking;
    Lite.audio?.playAudio('物品吸附音效');
    const before = contents.children.filter(({ name }) => name === node.name).length;
    node.moveInto(contents);
    // Each a golden angle on from the one before it, farther and farther out.
    const [turn, far] = [before * 2.4, Math.sqrt((before + 0.4) / ROOM)];
    const y = Math.sin(turn) * far * inside.half[1] * 0.6 + 12;
    Object.assign(node, { x: Math.cos(turn) * far * inside.half[0] * 0.8, y, zIndex: 1 - y / 1000 });
    this.isPutOver = true;
    this.isPutOverCanMove = false;
    node.run(to(COOKING_SECONDS, COOKED));
  }
}

/** A bottle: held over the wok it pours by itself, and goes home. Seasonings come in any order, and more of one does no harm. */
export class level50ItemTL extends levelItem {
  isEmpty = false;
  private isHeld = false;

  get step(): string {
    const { name } = this.node;
    return name === '油' || name === '啤酒' ? name : '调料';
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen || this.pourer.isPouring) return;
    this.isHeld = true;
    super.onTouchStart(event);
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isHeld || this.isFrozen) return;
    super.onTouchMove(event);
    const { cooking } = this.map;
    if (!cooking.guoNode.need('opening').holds(this.node.worldPosition)) return;
    this.onTouchEnd(event);
    const isSpare = this.isEmpty && this.step === '调料';
    if (!isSpare && !this.map.onAddStep(this.step)) return;
    this.isEmpty = true;
    this.pourer.pour(cooking.contents.need(this.node.name), () => {});
  }

  /** Pouring begins and ends at home: only its look is still on the way there. */
  override onTouchEnd(event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    land(this.node, () => {
      super.onTouchEnd(event);
      this.node.position = this.initPos;
    });
  }

  override onCountDownOver(): void {
    this.node.stopActions();
    this.pourer.stop();
    if (this.isHeld) super.onCountDownOver();
    this.isHeld = false;
  }

  private get pourer(): Pourer {
    return this.getComponent(Pourer)!;
  }

  private get map(): levelMap50 {
    return this.levelMap as levelMap50;
  }
}
