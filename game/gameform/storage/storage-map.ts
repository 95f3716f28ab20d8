import { Armature, type MakeableClass, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemData } from '../items/item-data';
import { refuse } from '../items/feedback';
import { levelCombItem } from '../items/level-comb-item';
import { callFor, levelDropItem } from '../items/level-drop-item';
import { levelItem } from '../items/level-item';
import { levelOrderItem, type OrderedLevel } from '../items/level-order-item';
import { levelPutItem, type PutRules } from '../items/level-put-item';
import { levelMap } from '../level/level-map';
import { reveal } from '../level/moves';
import { celebrate } from './celebrate';

/** What a thing is, and what only its kind has to know. */
export interface ItemKind {
  item: MakeableClass<levelItem>;
  rules?: PutRules;
  data?: ItemData;
}

/** How long nothing is dragged before something calls attention. */
const IDLE_SECONDS = 4;

/** A storage level: every thing that lies about has a place of its own name. */
export class StorageMap extends levelMap implements OrderedLevel {
  declare hideItemNode: Node;
  declare dropItemNode: Node;
  /** Over it, a thing in the hand stands as in its place. */
  areaNode: Node | null = null;
  areaTipsNode: Node | null = null;
  mOrderObj: Record<number, boolean> = {};
  /** How large the gleam over the tidy room is. */
  protected readonly sparkle: number = 1;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, this.onShowAreaTipsNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.areaTipsNode = this.view.child('areaTipsNode');
    this.itemNumCur = 0;
    this.itemNumTotal = 0;
    for (const thing of [...this.showItemNode.children, ...this.dropItemNode.children]) this.giveItem(thing);
    this.showItemNode.active = true;
    this.dropItemNode.active = true;
    const light = this.view.child('lightAnim');
    if (light) light.active = false;
    this.schedule(this.reminder, IDLE_SECONDS);
  }

  protected override onAllDone(): void {
    super.onAllDone();
    this.showTidy();
  }

  /** Sent at the start and at the end of every drag. */
  onShowAreaTipsNode(isDragging: boolean): void {
    if (this.areaTipsNode) this.areaTipsNode.active = isDragging;
    if (isDragging) this.unschedule(this.reminder);
    else this.schedule(this.reminder, IDLE_SECONDS);
  }

  /** A player who pauses sees what is left: something that sits wrong shakes its head, else one of the others hops. */
  protected remind(): void {
    if (this.isSettled) return;
    const { left } = this;
    const wrong = left.find(({ tss }) => tss?.isPutOver);
    if (wrong) refuse(wrong);
    else if (left.length > 0) callFor(left[Common.randomNumBoth(0, left.length - 1)]!);
  }

  /** What is not where it belongs yet. */
  protected get left(): readonly Node[] {
    return [...this.showItemNode.children, ...this.dropItemNode.children].filter(({ active, tss }) => active && !tss?.isCounted);
  }

  // Subclasses replace the method, so the timer goes through this.
  private readonly reminder = (): void => this.remind();

  /**
   * What a thing is that doesn't say so itself: a word in its name tells. Null for what only stands there: it is no item,
   * and doesn't count.
   */
  protected kindOf({ name, parent }: Node): ItemKind | null {
    if (parent === this.dropItemNode) return { item: levelDropItem };
    if (name.includes('comb')) return { item: levelCombItem };
    if (!name.includes('order')) return { item: levelPutItem };
    this.mOrderObj = { 0: true };
    return { item: levelOrderItem };
  }

  /** What rejoices when all is tidy. */
  protected get tidied(): readonly Node[] {
    return this.showItemNode.children;
  }

  private giveItem(thing: Node): void {
    const kind = this.kindOf(thing);
    if (!kind) return;
    const places = this.hideItemNode.children.filter(({ name }) => name === thing.name);
    for (const place of places) place.active = false;
    const item = Object.assign(thing.getComponent(levelItem) ?? thing.addComponent(kind.item), kind.rules);
    item.setData({
      targetNodeArr: places,
      areaNode: this.areaNode,
      uuid: this.node.uuid,
      ...kind.data,
    });
    this.itemNumTotal += 1;
  }

  /** The things rejoice, and the lamp goes on. */
  protected showTidy(): void {
    const places = this.view.child('emptyPlaces');
    if (places) places.active = false;
    celebrate(this.tidied, this.view, this.sparkle);
    const light = this.view.child('lightAnim');
    if (!light) return;
    reveal(light, 0.4);
    // A lamp goes on; what shines by itself already does.
    const lamp = light.getComponent(Armature);
    if (lamp && !lamp.playing) lamp.play('light', Infinity);
  }
}

// One class under two names.
export { StorageMap as levelMap1, StorageMap as levelMap4 };
