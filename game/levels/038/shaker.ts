import { to, type Node, type Point, type Running, type TouchEvent } from '../../../engine';
import { hush, playOn } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { fade, reveal } from '../../gameform/level/moves';
import type { ToolData } from '../../gameform/tools/level-tool-item';
import { rise } from '../../gameform/level/changes';
import { level38PutItem } from './item';

const ROCKS = [-45, 45, -45, 45, -45, 45, 0];
const LID_SECONDS = 0.4;
const MIX_SECONDS = 0.5;
/** The drink shows through more and more while it is shaken. */
const MIXED = 210;
/** Seconds in which it rests under a tap until that is opened, and how far a resting hand moves. */
const LINGERS = 0.2;
const RESTS = 20;
/** What each barrel gives, and the layer that shows it. */
const TEAS: Readonly<Record<string, { layer: string; colour: number }>> = {
  红茶: { layer: '红茶茶底', colour: 0xc0492c },
  绿茶: { layer: '绿茶茶底', colour: 0xb9d05a },
  乌龙茶: { layer: '乌龙茶底', colour: 0xeeb14a },
};

/** Everything goes into it; then it is shaken, and poured out. */
export class Shaker extends level38PutItem {
  private isOpen = false;
  private hasPoured = false;
  private place: Point = { x: 0, y: 0 };
  private rocking: Running | null = null;
  private isUnderTap = false;
  private tea: string | null = null;

  get mouth(): Node {
    return this.mTriggerNode;
  }
  get bottom(): Node {
    return this.node.need('bottom');
  }

  holds(layer: string): boolean {
    return this.node.need(layer).active;
  }

  /** Syrup comes first. */
  private get isEmpty(): boolean {
    return this.map.isTurnOf('葡萄糖') && !this.holds('葡萄茶底');
  }

  show(layer: string, seconds = 0.5): void {
    rise(this.node.need(layer), seconds);
  }

  open(): void {
    this.turnLid(true);
  }

  close(): void {
    this.turnLid(false);
  }

  override onItemMove(): void {
    const { map } = this;
    if (map.isTurnOf('雪克杯')) this.rock();
    else if (map.isTurnOf('茶杯2')) this.fillCup();
    else this.seekTap();
  }

  /** Let go under a tap, it is filled as well. */
  override onTouchEnd(event?: TouchEvent): void {
    const { map } = this;
    const barrel = this.isHeld && !this.isPouring && !map.isSettled && map.isTurnOf('红茶') ? this.tapAbove : undefined;
    if (barrel) this.fillFrom(barrel);
    super.onTouchEnd(event);
  }

  override setData(data: ToolData): void {
    super.setData(data);
    this.place = this.node.position;
  }

  /** It stands where it is let go, but comes back from each step. */
  override onHoming(): void {
    const { map, node, rocking } = this;
    if (rocking) this.endShake();
    if (rocking || this.hasPoured) node.position = this.place;
    if (map.isTurnOf('葡萄糖')) this.open();
    // One hears that it stands ready for what comes next.
    if (rocking || (this.hasPoured ? map.isTurnOf('牛奶') : this.isEmpty)) Lite.audio?.playAudio('物品吸附音效');
    this.hasPoured = false;
    this.stay();
    super.onHoming();
  }

  override onCountDownOver(): void {
    this.rocking = null;
    super.onCountDownOver();
  }

  protected override poured(): void {
    const { map, tea } = this;
    this.hasPoured = true;
    this.tea = null;
    if (tea === null) {
      this.close();
      fade(this.node.need('奶茶'), 0.2);
      map.finish('茶杯2');
    } else if (tea !== '红茶' || !map.finish(tea)) map.spoil('红茶');
  }

  protected override stopFlow(): void {
    super.stopFlow();
    this.map.stream.stop();
    hush(this.node);
  }

  protected override flows(seconds: number): void {
    if (this.tea === null) this.map.cup.fill(seconds);
  }

  private turnLid(isOpen: boolean): void {
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    const { cupGai } = this.map;
    const lid = this.node.need('雪克杯盖子');
    const [goes, comes] = isOpen ? [lid, cupGai] : [cupGai, lid];
    for (const node of [goes, comes]) node.stopActions();
    fade(goes, LID_SECONDS);
    reveal(comes, LID_SECONDS);
  }

  private get tapAbove(): Node | undefined {
    return this.map.teas.find((one) => this.isAt(one.need('open')));
  }

  /** Only for those who hold it there: it may be carried past a tap. */
  private seekTap(): void {
    const barrel = this.tapAbove;
    if (!barrel || this.isUnderTap) return;
    this.isUnderTap = true;
    const { x, y } = this.node;
    this.scheduleOnce(() => {
      this.isUnderTap = false;
      if (!this.isHeld || this.isFrozen) return;
      const moved = Math.hypot(this.node.x - x, this.node.y - y);
      if (moved < RESTS && this.isAt(barrel.need('open'))) this.fillFrom(barrel);
      else this.seekTap();
    }, LINGERS);
  }

  /** Any tea but the black one spoils the drink, until that is in. */
  private fillFrom(barrel: Node): void {
    const { map, mouth } = this;
    const needsTea = ['葡萄糖', '制冰机', '红茶'].some((step) => map.isTurnOf(step));
    if (!needsTea || (barrel.name === '红茶' && !map.isTurnOf('红茶'))) return;
    const { layer, colour } = TEAS[barrel.name]!;
    const tap = barrel.need('open');
    this.tea = barrel.name;
    if (barrel.name !== '红茶') map.endOffers();
    this.open();
    this.pourAt(tap, { x: -mouth.x, y: -24 - mouth.y }, 1);
    this.scheduleOnce(() => this.isPouring && map.stream.begin('liquid', colour, tap, this.bottom), 0.12);
    playOn(this.node, '茶水');
    this.show(layer, 1);
  }

  /** It rocks in the hand for as long as that moves. */
  private rock(): void {
    if (this.rocking && !this.rocking.stopped) return;
    Lite.audio?.playAudio('摇晃雪克杯');
    this.rocking = this.node.run(...ROCKS.map((angle) => to(0.2, { angle })));
    this.mix(1.2, MIXED);
  }

  private mix(seconds: number, opacity: number): void {
    const drink = this.node.need('奶茶');
    if (!drink.active) Object.assign(drink, { active: true, opacity: 0 });
    drink.stopActions();
    drink.run(to(seconds, { opacity }));
  }

  private endShake(): void {
    const { map, node } = this;
    this.rocking = null;
    node.stopActions();
    // All that was in there turns into one drink: it is never empty.
    for (const layer of node.children) if (layer.active && /底1?$/.test(layer.name)) fade(layer, MIX_SECONDS);
    this.mix(MIX_SECONDS / 2, 255);
    this.open();
    map.finish('雪克杯');
  }

  private fillCup(): void {
    const { mouth, bottom } = this.map.cup;
    if (!this.isOver(mouth)) return;
    this.pour({ over: mouth, drop: 24, tilt: -90, seconds: [0.5, 0.5, 0.5], flow: 'liquid', colour: 0xc07c4a, into: bottom, clip: '倒奶' });
  }
}
