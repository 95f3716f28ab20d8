import { backOut, by, call, screen, to, wait, type Node } from '../../../engine';
import { hop, settle } from '../../gameform/items/feedback';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Door, isOpen, level7ClickBox } from './click-box';
import { kindOf } from './kinds';

/** Seconds until the level has come up and can be played. */
const INTRO = 1.4;
/** Units a second, of what comes out of the laundry. */
const SPEED = 1000;
/** How far things rise above the basket: farther where the level is shown small. */
const RISE = { usual: 120, small: 200, smallBelow: 0.9 };
const CAT_RISES = 88;

/** A wardrobe. Its things come out of the laundry basket one by one, and one place lies behind a sliding panel. */
export class levelMap7 extends StorageMap {
  /** Earrings hang on it. */
  earrings!: Node;
  btnShowItem!: Node;
  /** The basket: only what has come up over its rim can be seen. */
  maskNode!: Node;
  moveBoxNode!: Node;
  /** Sits in the basket, under the laundry. */
  cat!: Node;
  readonly mMoveBoxInitPosX = -110;
  readonly mMoveBoxMovePosX = 117;
  /** So many things have come out. */
  mIndex = 0;
  mIsCanClickShowItem = true;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.btnShowItem.events.on('touchstart', this.onShowItem, this);
    this.moveBoxNode.events.on('touchend', this.onMoveBox, this);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    this.btnShowItem.events.off('touchstart', this.onShowItem, this);
    this.moveBoxNode.events.off('touchend', this.onMoveBox, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    if (this.areaTipsNode) this.areaTipsNode.active = false;
    this.btnShowItem.active = true;
    for (const thing of [...this.showItemNode.children].reverse()) this.hideInPile(thing);
    this.scheduleOnce(() => this.remind(), INTRO);
  }

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    super.onGameOver(isWin);
    if (!isWin) this.btnShowItem.run(wait(0.1), by(0.4, { x: screen.width / this.view.scale }));
  }

  onShowItem(): void {
    const pile = this.maskNode.children;
    if (this.isSettled || !this.mIsCanClickShowItem || pile.length === 0) return;
    const thing = Common.getRandomArrayElements(pile, 1)[0]!;
    this.mIsCanClickShowItem = false;
    this.mIndex += 1;
    const y = thing.height / 2;
    thing.run(
      to(y / SPEED, { x: 0, y }),
      call(() => this.layOut(thing)),
    );
  }

  onMoveBox(): void {
    if (this.isSettled) return;
    const { moveBoxNode: panel } = this;
    const door = panel.ensure(Door);
    const opens = !door.isOpen;
    door.isOpen = opens;
    Lite.audio?.playAudio('滑动的音效');
    events.send(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd: !opens, uuid: this.node.uuid });
    const x = opens ? this.mMoveBoxMovePosX : this.mMoveBoxInitPosX;
    panel.stopActions();
    panel.run(
      to(0.1, { x: (panel.x + x) / 2 }),
      call(() => events.send(FrameworkEvent.MOVEBOXNODE_STATUS_CHANGE, opens)),
      to(0.1, { x }),
    );
  }

  protected override kindOf(thing: Node): ItemKind {
    return kindOf(thing.name, this);
  }

  protected override remind(): void {
    if (this.isSettled) return;
    const openInPlace = this.showItemNode.children.find(
      (thing) => thing.name.startsWith('swapBox') && isOpen(thing) && thing.tss!.isPutOver,
    );
    const wanted = this.wantsTap;
    if (openInPlace) openInPlace.getComponent(level7ClickBox)!.flap();
    else if (wanted) hop(wanted, 14);
    else super.remind();
  }

  /** The laundry while there is nothing to put away; the panel when the box waits for its place behind it, or when only that is left to close. */
  private get wantsTap(): Node | null {
    const { btnShowItem, moveBoxNode, showItemNode } = this;
    const left = showItemNode.children.filter(({ active, tss }) => active && !tss!.isCounted);
    const [first, ...more] = left.filter(({ name }) => name !== 'specialBook');
    if (!first && btnShowItem.active) return btnShowItem;
    if (left.length === 0) return moveBoxNode;
    const isShutOut = first?.name === 'specialBox' && !first.tss!.isPutOver && !isOpen(moveBoxNode);
    return isShutOut && more.length === 0 ? moveBoxNode : null;
  }

  private hideInPile(thing: Node): void {
    thing.moveInto(this.maskNode);
    thing.position = { x: 0, y: -thing.height / 2 };
    thing.touchShape = () => false;
  }

  /** It has come out of the basket and flies to where it can be taken from, which is its home from now on. */
  private layOut(thing: Node): void {
    this.mIsCanClickShowItem = true;
    thing.touchShape = null;
    thing.moveInto(this.showItemNode);
    if (this.maskNode.children.length === 0) {
      this.btnShowItem.active = false;
      this.cat.run(to(0.5, { y: this.cat.y + CAT_RISES }, backOut));
    }
    const start = thing.worldPosition;
    thing.position = this.homeOf(thing);
    settle(thing, start);
    thing.tss!.onChangeInitZindex(this.mIndex);
    thing.tss!.onChangeInitPos(thing.position);
  }

  /** Clothes hang high, the book lies aside, all else is just above the basket. */
  private homeOf({ name, x, y, height }: Node): { x: number; y: number } {
    if (name.includes('clothing')) return { x, y: 300 - height / 2 };
    if (name.includes('specialBook')) return { x: x - 100, y: 80 - height / 2 };
    const { usual, small, smallBelow } = RISE;
    return { x, y: y + (Lite.myGame.view_scale < smallBelow ? small : usual) };
  }
}
