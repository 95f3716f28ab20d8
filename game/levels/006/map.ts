import { backOut, easeIn, screen, to, wait, type Node } from '../../../engine';
import { hop } from '../../gameform/items/feedback';
import { levelBookItem } from './book-item';
import type { WinEnding } from '../../gameform/level/ending';
import { StorageMap, type ItemKind } from '../../gameform/storage/storage-map';
import type { EntityData } from '../../core/entity/entity-logic';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { holesOf, isWithinReach, type Hole } from './holes';
import { kindOf } from './kinds';
import { levelNailItem } from './nail-item';

function topple(book: Node, index: number): void {
  const { x, angle } = book;
  book.run(
    wait(index * 0.08),
    to(0.12, { x: x - 12, angle: angle + 15 }, easeIn(2)),
    to(0.1, { angle: angle + 12 }),
    wait(0.7),
    to(0.22, { x, angle }, backOut),
  );
}

/** A pegboard over a desk, where things hang, stand on each other or go into each other, and a shelf of books. */
export class levelMap6 extends StorageMap {
  /** The shadows that things throw on the pegboard, each named like its thing. */
  shaderItemNode!: Node;
  /** The pegboard: its children are the pegs. */
  nailNode!: Node;
  /** "bind" things go into it. */
  needNail3: Node | null = null;
  bookItemNode!: Node;
  /** Where books are put. */
  bookNode!: Node;
  readonly mMapPosData: { nail: Record<string, Hole> } = { nail: {} };

  override onShow(data?: EntityData): void {
    super.onShow(data);
    if (this.areaTipsNode) this.areaTipsNode.active = false;
    this.mMapPosData.nail = holesOf(this.nailNode);
    for (const peg of this.nailNode.children) this.findHoles(peg);
    this.shaderItemNode.active = true;
    for (const shadow of this.shaderItemNode.children) shadow.active = false;
    this.itemNumTotal += this.bookItemNode.children.length;
    for (const book of this.bookItemNode.children) {
      const item = book.getComponent(levelBookItem) ?? book.addComponent(levelBookItem);
      Object.assign(item, { goesHome: true, fixed: true }).setData({
        bookNode: this.bookNode,
        areaNode: this.areaNode,
        uuid: this.node.uuid,
      });
    }
  }

  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    const { node, isAdd } = payload;
    if (!node) return;
    const [onBoard, onDesk] = [this.shaderItemNode.child(node.name), node.child('img')];
    if (onBoard) onBoard.active = isAdd;
    if (onDesk) onDesk.active = !isAdd;
  }

  override onGameOver(isWin: boolean): void {
    if (Lite.myGame.isLevelOver) return;
    super.onGameOver(isWin);
    if (isWin) return;
    this.shaderItemNode.active = false;
    this.bookItemNode.run(wait(0.1), to(0.4, { x: screen.width / this.view.scale }));
  }

  /** The cat pulls out the first book. The others fall over, one after the other, and stand again before anybody has seen it. */
  protected override get win(): WinEnding {
    const [first, ...others] = this.bookItemNode.children.map((book) => book.need('book'));
    return {
      ...super.win,
      scene: [{ after: 0.8, does: () => others.forEach(topple) }],
      cat: { plays: 'cheers', with: first },
    };
  }

  protected override kindOf({ name }: Node): ItemKind {
    return kindOf(name, this.needNail3);
  }

  /** The books come last. */
  protected override remind(): void {
    const book = this.bookItemNode.children.find(({ tss }) => !tss!.isPutOver);
    const isRestDone = this.showItemNode.children.every(({ tss }) => tss!.isCounted);
    if (book && isRestDone && !this.isSettled) hop(book, 12);
    else super.remind();
  }

  protected override get tidied(): readonly Node[] {
    return [...super.tidied, ...this.bookItemNode.children.map((book) => book.child('book')!)];
  }

  private findHoles(peg: Node): void {
    for (const hole of Object.values(this.mMapPosData.nail)) {
      if (!isWithinReach(peg, hole)) continue;
      hole.bindNode = peg;
      const item = peg.getComponent(levelNailItem);
      if (item) item.mVec = hole;
    }
  }
}
