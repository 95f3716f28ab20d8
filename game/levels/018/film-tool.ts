import type { Point, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { Common } from '../../core/common/common';
import { RowTool, type RowData } from '../../gameform/tools/row-tool';
import { refuse } from '../../gameform/items/feedback';
import type { levelMap18 } from './map';

/** Units to either side within which it lies well, and by which a lifting finger may slip then without taking it along. */
const WELL = 7;
const SLIPS = 16;
/** Further off it isn't laid at all: it rolls up again. */
const ASTRAY = 260;

/** The film is laid once, and sticks where it is let go. */
export class FilmTool extends RowTool<levelMap18> {
  /** It lies well now. */
  private fits = false;

  override setData(data: RowData): void {
    super.setData(data);
    this.schedule(this.beckon, 0.3);
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isPutOver) return;
    super.onTouchStart(event);
    if (this.isHeld) this.map.showCorners(true);
  }

  override onItemMove(): void {
    const [dx, dy] = this.offset;
    // Over what still has to come off it never lies well.
    this.fits = this.isNext && Math.max(Math.abs(dx), Math.abs(dy)) < (this.fits ? SLIPS : WELL);
    if (this.fits) this.node.position = { x: this.node.x - dx, y: this.node.y - dy };
    this.map.showFit(this.fits);
    this.blush(!this.fits && Math.hypot(dx, dy) < ASTRAY);
  }

  /** Let go here, it would stick awry: it is as red as its corners. */
  private blush(isAwry: boolean): void {
    this.node.need('film').color = isAwry ? this.map.cornerNode.children[0]!.color : 0xffffff;
  }

  /** On the tablet it sticks, straight or not. */
  override onHoming(): void {
    const { node, map } = this;
    map.showCorners(false);
    const [dx, dy] = this.offset;
    if (this.erred || Math.hypot(dx, dy) > ASTRAY) {
      super.onHoming();
      if (!this.erred && !this.isNext) map.gameOver();
      return;
    }
    this.isPutOver = true;
    Lite.audio?.playAudio('物品吸附音效');
    const isStraight = this.isNext && Math.abs(dx) < WELL && Math.abs(dy) < WELL;
    if (!isStraight) refuse(node);
    map.onFilm(isStraight);
  }

  private get isNext(): boolean {
    return this.map.isDue(this.node.name);
  }

  /** From the place where it belongs. */
  private get offset(): [dx: number, dy: number] {
    const { x, y }: Point = Common.toNodeSpaceAR(this.map.roleNode, this.node.parent);
    return [this.node.x - x, this.node.y - y];
  }

  /** Lies in the light when somebody wonders what is next. */
  private readonly beckon = (): void => {
    const { map, node } = this;
    node.need('due').active = !this.isHeld && !this.isFrozen && map.prompter.isWanted && this.isNext;
  };
}
