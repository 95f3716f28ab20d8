import { Armature, backOut, call, hide, Layout, screen, sineOut, to, wait, type Node, type TouchEvent } from '../../../engine';
import { levelBubbleItem } from './level-bubble-item';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { bubbleItem } from './bubble-item';

const CELLS = 90;
const ALREADY_POPPED = 45;
/** Less than half a cell: a fast finger leaves none out. */
const STRIDE = 24;

/** Over the room, while the wrap is open. */
const SHADE = 150;
/** The cat behind the open wrap: with its eyes over the edge, and out of sight. */
const PEEK = { up: 122, down: 0 };

/** The flat wrap bulges once before it goes. */
const BULGE = { scale: 1.2, seconds: 0.1 };
/** It is put aside, and the room is bright again. */
const CLOSING = 0.2;

/** Flowers for a vase, and a picture in bubble wrap: all bubbles must be popped before it can be hung. */
export class levelMap3 extends StorageMap {
  /** What is put into it stands in it from then on. */
  bottleNode!: Node;
  /** The open wrap: its "layout" holds the cells, and a touch beside it, on "mask", closes it. */
  bubbleNode!: Node;
  /** It sits in the room, unless it peeps over the open wrap. */
  cat!: Node;
  /** Nothing can bring the wrap back. */
  mBubbleOver = false;
  mBubbleData: Record<number, { isShow: boolean }> = {};

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_BUBBLE_NODE, this, this.onShowBubbleNode);
    events.on(FrameworkEvent.BUBBLE_DATA_CHANGE, this, this.onBubbleDataChange);
    this.mask.events.on('touchstart', this.onClickBubbleMask, this);
    this.layout.events.on('touchmove', this.onTouchMoveLayout, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.initBubbleData();
  }

  initBubbleData(): void {
    Lite.entity.hideAllEntity('bubbleItem');
    const places = Array.from({ length: CELLS }, (_, index) => index);
    const popped = new Set(Common.getRandomArrayElements(places, ALREADY_POPPED));
    const grid = this.layout.getComponent(Layout)!;
    // Laid out once, not anew for each of them.
    grid.enabled = false;
    for (const index of places) {
      const isShow = !popped.has(index);
      this.mBubbleData[index] = { isShow };
      Lite.entity.showEntity('bubbleItem', this.layout, { isShow, index });
    }
    grid.enabled = true;
    this.mBubbleOver = false;
    this.bubbleNode.active = false;
    this.cat.opacity = 255;
  }

  onShowBubbleNode(isOpen: boolean): void {
    if (!isOpen) return;
    const { layout, peeker, bubbleNode, mask } = this;
    bubbleNode.active = true;
    mask.stopActions();
    mask.opacity = 0;
    mask.run(to(0.25, { opacity: SHADE }));
    layout.stopActions();
    layout.scale = 0;
    layout.run(to(0.5, { scale: 1.1 }, sineOut), to(0.1, { scale: 1 }));
    // Until the wrap is open there is nothing to sit behind.
    peeker.stopActions();
    peeker.active = false;
    peeker.y = PEEK.down;
    bubbleNode.stopActions();
    bubbleNode.run(
      wait(0.9),
      call(() => this.peek()),
    );
  }

  /** Pops the cells under a sliding finger. */
  onTouchMoveLayout(event: TouchEvent): void {
    for (const point of event.along(STRIDE)) {
      const { x, y } = this.layout.toLocal(point);
      const cell = this.layout.children.find((one) => Math.abs(x - one.x) <= one.width / 2 && Math.abs(y - one.y) <= one.height / 2);
      cell?.getComponent(bubbleItem)?.onClick();
    }
  }

  onBubbleDataChange(index: number): void {
    this.mBubbleData[index]!.isShow = false;
    if (Object.values(this.mBubbleData).some(({ isShow }) => isShow)) return;
    this.mBubbleOver = true;
    const { layout, bubbleNode } = this;
    const { scale, seconds } = BULGE;
    layout.stopActions();
    layout.scale = 1;
    layout.run(to(seconds, { scale }));
    bubbleNode.run(
      wait(seconds),
      call(() => this.closeWrap()),
    );
  }

  onClickBubbleMask(): void {
    // The second half of a double tap on the wrapped thing must not close what the first one has just opened.
    if (this.mBubbleOver || this.layout.scale < 1) return;
    this.closeWrap();
    events.send(FrameworkEvent.SHOW_BUBBLE_NODE, false);
  }

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    super.onGameOver(isWin);
    this.mBubbleOver = true;
    if (this.bubbleNode.active) this.closeWrap();
    if (isWin) return;
    events.send(FrameworkEvent.SHOW_BUBBLE_NODE, false);
    this.view.child('otherNode')?.run(wait(0.1), to(0.4, { x: screen.width / this.view.scale }));
  }

  protected override kindOf({ name }: Node): ItemKind {
    if (name.includes('bubble')) return { item: levelBubbleItem, rules: { goesHome: true } };
    return { item: levelPutItem, rules: { goesHome: true, fixed: true, into: this.bottleNode } };
  }

  protected override get tidied(): readonly Node[] {
    return [...this.bottleNode.children, ...this.showItemNode.children].filter(({ tss }) => tss);
  }

  private closeWrap(): void {
    const { layout, mask, peeker, bubbleNode } = this;
    for (const node of [layout, mask, bubbleNode]) node.stopActions();
    layout.run(to(CLOSING, { scale: 0 }));
    peeker.run(to(CLOSING / 3, { y: PEEK.down, opacity: 0 }), hide);
    this.cat.run(to(CLOSING, { opacity: 255 }));
    mask.run(to(CLOSING, { opacity: 0 }));
    bubbleNode.run(wait(CLOSING), hide);
  }

  private peek(): void {
    const { peeker } = this;
    this.cat.opacity = 0;
    Object.assign(peeker, { active: true, opacity: 255 });
    peeker.getComponent(Armature)!.play('idle');
    peeker.run(to(0.4, { y: PEEK.up }, backOut));
  }

  private get layout(): Node {
    return this.bubbleNode.child('layout')!;
  }

  private get mask(): Node {
    return this.bubbleNode.child('mask')!;
  }

  private get peeker(): Node {
    return this.bubbleNode.child('cat')!;
  }
}
