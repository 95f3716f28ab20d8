import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { appear } from '../../gameform/items/appear';
import { gleamOver, hop } from '../../gameform/items/feedback';
import { levelPutItem } from '../../gameform/items/level-put-item';
import type { WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import { ConditionMap } from '../../gameform/storage/condition-map';
import { startAfresh } from '../../gameform/tools/layer';
import { level52Frame } from './mirror';

const BRUSH = 100;

/** A mirror cabinet is filled, its mirror wiped and closed, in any order. */
export class levelMap52 extends ConditionMap {
  mirrorNode!: Node;
  /** What lies on the mirror. */
  dirt!: Node;
  /** Appears when all is done. */
  endNode!: Node;
  /** Holds the rag. */
  showPropNode!: Node;
  /** The mirror is clean. */
  isWipe = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on('LEVEL_52_END', this, this.onWiped);
    events.on('LEVEL_52_END1', this, this.gameOver);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    startAfresh(this.dirt, BRUSH);
  }

  protected override get win(): WinEnding {
    return { ...super.win, scene: [{ clip: '变干净' }], clips: ['收纳成功'] };
  }

  protected override get isReady(): boolean {
    return this.isWipe && this.door.state === 0;
  }

  protected override showDone(): void {
    this.door.isUse = true;
    appear(this.endNode);
  }

  /** After the toiletries the rag, and then the mirror that stands open. It also slips aside when all that is left belongs behind it. */
  protected override remind(): void {
    const isFull = this.itemNumCur === this.itemNumTotal;
    if (!this.isSettled && !isFull && this.left.every((thing) => this.isHidden(thing))) this.door.showWay();
    else if (this.isSettled || !isFull) super.remind();
    else if (!this.isWipe) hop(this.showPropNode, 12);
    else this.door.showWay();
  }

  private isHidden(thing: Node): boolean {
    const place = thing.getComponent(levelPutItem)?.freePlace;
    return place !== undefined && this.mirrorNode.holds(place.worldPosition);
  }

  private onWiped(): void {
    fade(this.showPropNode, 0.3);
    gleamOver(this.mirrorNode);
    this.isWipe = true;
    this.gameOver();
  }

  private get door(): level52Frame {
    return this.mirrorNode.getComponent(level52Frame)!;
  }
}
