import { Armature, backOut, by, call, easeIn, repeat, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { appear } from '../../gameform/items/appear';
import { callOut, land } from '../../gameform/items/feedback';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { within } from '../../gameform/items/fits';
import { showHome } from '../../gameform/items/show-home';
import { fade, vanish } from '../../gameform/level/moves';
import { leapOnto } from '../../gameform/level/joke';
import { StorageMap } from '../../gameform/storage/storage-map';
import { onBike } from './bike';
import { level20HelmetItem } from './items';

const RIDE_SECONDS = 4;
/** By then the cat sits on the motorcycle. */
const LEAP_SECONDS = 0.5;
/** How many things are still to do when the can is wanted. */
const FUEL_TURN = [2, 3];
/** From the middle of the helmet to that of the face. */
const ON_HEAD = 80;
const LID = { open: { x: -54, y: 58, angle: 76 }, shut: { x: -6, y: 53, angle: 0 } };
/** The helmet, from the middle of the cat's neck. */
const WORN = { position: { x: 0, y: 112 }, scale: 1.42, angle: 0, zIndex: 1 };

/** A motorcycle is put together, filled up and ridden away. */
export class levelMap20 extends StorageMap {
  box!: Node;
  knife!: Node;
  openBox!: Node;
  /** With its frame, and everything that is mounted. */
  bike!: Node;
  shade!: Node;
  /** The cat: it rides. */
  role!: Node;
  /** What is seen of the running engine. */
  anim!: Node;
  key!: Node;
  tank!: Node;
  helmet!: Node;
  /** What the lamps are fastened to, in the order of their places. */
  carriers: Node[] = [];
  /** What comes in the parcel. */
  private packed: readonly Node[] = [];
  hasRider = false;
  isTankOpen = false;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.LEVEL_20_KNIFE, this, this.onBoxChange);
    this.tank.events.on('touchstart', this.onTank, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.packed = ['dashboard', 'lamp'].map((name) => this.showItemNode.need(name));
    for (const thing of this.packed) thing.active = false;
  }

  /** First of all, the parcel is opened: two parts are in it. */
  protected override remind(): void {
    if (this.box.active && !this.isSettled) callOut(this.knife);
    else if (this.isFuelNext && this.canOpen) this.callForKey();
    else if (this.loose.length > 0 && !this.isSettled) this.loose.forEach((part) => showHome(part));
    else super.remind();
  }

  onBoxChange(): void {
    const { box, openBox, packed } = this;
    openBox.active = true;
    vanish(box);
    for (const [index, thing] of packed.entries()) appear(thing, 0.3 + index * 0.15);
    openBox.run(
      wait(1),
      call(() => fade(openBox, 0.5)),
    );
  }

  /** The rider comes once there is fuel. */
  override onChangeItemNum(payload: ItemCount): void {
    super.onChangeItemNum(payload);
    if (this.hasRider || this.itemNumCur !== this.itemNumTotal - 2) return;
    this.hasRider = true;
    const { role, bike } = this;
    const helmet = this.helmet.getComponent(level20HelmetItem)!;
    const isOnCat = within(ON_HEAD)(this.helmet, role.getComponent(Armature)!.bone('eyes'));
    role.moveInto(bike);
    leapOnto(role, bike, onBike(204, 158));
    this.scheduleOnce(() => helmet.goOn(isOnCat), LEAP_SECONDS);
  }

  protected override get loss(): LossEnding {
    return lossWithCurtain(this);
  }

  carrierOf(lampPlace: number): Node {
    return this.carriers[lampPlace]!;
  }

  wear(helmet: Node): void {
    land(helmet, () => {
      helmet.moveInto(this.role.getComponent(Armature)!.bone('head'));
      Object.assign(helmet, WORN);
    });
  }

  /** All parts are on: the can is wanted, and after it the helmet and the key. */
  get isFuelNext(): boolean {
    return FUEL_TURN.includes(this.itemNumTotal - this.itemNumCur);
  }

  /** Fingers don't open it. */
  private onTank(): void {
    if (this.canOpen && !this.isSettled) this.callForKey();
  }

  /** The key, and where it fits. */
  callForKey(): void {
    callOut(this.key);
    callOut(this.cap);
  }

  /** A part may look mounted and only lie there: it shows where it belongs. */
  callForMissing(): void {
    const { left, loose } = this;
    for (const part of left) if (!loose.includes(part)) callOut(part);
    for (const part of loose) showHome(part);
  }

  /** Parts that lie on the motorcycle, beside their places. */
  private get loose(): readonly Node[] {
    return this.left.filter((part) => part.getComponent(levelPutItem)?.isMisplaced);
  }

  get cap(): Node {
    return this.tank.need('lid');
  }

  get fuel(): Node {
    return this.tank.need('fuel');
  }

  get canOpen(): boolean {
    return !this.isTankOpen && this.tank.tss!.isPutOver;
  }

  openTank(): void {
    this.isTankOpen = true;
    Lite.audio?.playAudio('物品吸附音效');
    this.cap.run(to(0.25, LID.open, backOut));
  }

  closeTank(): void {
    this.fuel.active = false;
    this.cap.run(to(0.25, LID.shut, backOut));
  }

  override onGameOver(isWin: boolean): void {
    if (isWin && !Lite.myGame.isLevelOver) this.ride();
    super.onGameOver(isWin);
  }

  protected override get win(): WinEnding {
    return { starts: { clip: '摩托车发动', seconds: RIDE_SECONDS }, sparkle: null, clips: ['收纳成功'], result: 0 };
  }

  protected override get tidied(): readonly Node[] {
    return [];
  }

  /** It trembles, rears up and is gone. */
  private ride(): void {
    const { bike, anim } = this;
    const wheels = bike.children.filter(({ name }) => name === 'wheel');
    bike.run(
      wait(0.6),
      call(() => (anim.active = true)),
      repeat(18, by(0.04, { y: 4 }), by(0.04, { y: -4 })),
      call(() => {
        this.shade.active = false;
        for (const wheel of wheels) wheel.run(by(2, { angle: -2600 }, easeIn(2)));
      }),
      to(0.3, { angle: 13, y: bike.y + 20 }, backOut),
      to(0.9, { x: 1400 }, easeIn(2)),
    );
  }
}
