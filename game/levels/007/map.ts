import { by, call, screen, to, wait, type Node } from '../../../engine';
import { hop, nudge } from '../../gameform/items/feedback';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Door, isOpen, level7ClickBox } from './click-box';
import { kindOf } from './kinds';
import { Laundry } from './laundry';

/** Seconds until the level has come up and can be played. */
const INTRO = 1.4;

/** Until what is let go has come to rest. */
const PUT_SECONDS = 0.5;

/** A wardrobe. Its things come out of the laundry basket one by one, and one place lies behind a sliding panel. */
export class levelMap7 extends StorageMap {
  /** Earrings hang on it. */
  earrings!: Node;
  btnShowItem!: Node;
  moveBoxNode!: Node;
  readonly mMoveBoxInitPosX = -110;
  readonly mMoveBoxMovePosX = 117;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.moveBoxNode.events.on('touchend', this.onMoveBox, this);
    if (this.areaTipsNode) this.areaTipsNode.active = false;
    this.btnShowItem.active = true;
    this.btnShowItem.getComponent(Laundry)!.fill(this.showItemNode.children);
    this.scheduleOnce(() => this.remind(), INTRO);
  }

  override onShowAreaTipsNode(isDragging: boolean): void {
    super.onShowAreaTipsNode(isDragging);
    this.unschedule(this.pointOut);
    if (!isDragging) this.scheduleOnce(this.pointOut, PUT_SECONDS);
  }

  /** Nothing lies about any more: what is still open shows itself at once. */
  private readonly pointOut = (): void => {
    if (!this.btnShowItem.active && this.left.every(({ tss }) => tss!.isPutOver)) this.remind();
  };

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    super.onGameOver(isWin);
    if (!isWin) this.btnShowItem.run(wait(0.1), by(0.4, { x: screen.width / this.view.scale }));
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
    else if (wanted && wanted === this.moveBoxNode) nudge(wanted, isOpen(wanted) ? -90 : 90);
    else if (wanted) hop(wanted, 14);
    else super.remind();
  }

  /** The laundry while there is nothing to put away; the panel when the box waits for its place behind it, or when only that is left to close. */
  private get wantsTap(): Node | null {
    const { btnShowItem, moveBoxNode, left } = this;
    const [first, ...more] = left.filter(({ name }) => name !== 'specialBook');
    if (!first && btnShowItem.active) return btnShowItem;
    if (left.length === 0) return moveBoxNode;
    const isShutOut = first?.name === 'specialBox' && !first.tss!.isPutOver && !isOpen(moveBoxNode);
    return isShutOut && more.length === 0 ? moveBoxNode : null;
  }
}
