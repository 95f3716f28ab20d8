import { by, call, to, together, wait, type Node, type TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { showPicture } from '../../gameform/level/changes';
import { RESTS_ON } from './tower';

/** How far off a block may be let go, in parts of its own and the place's size together: to fit, and to go home again. */
const FITS = 1 / 2;
const MISSES = 2 / 3;

/** The tower stays in the air for a moment, and then comes down. */
const FALL = { after: 0.5, to: -200, speed: 600, turn: 120, loses: 2 };
const gathering = (part: number): number => part * part;

type Mood = 'asleep' | 'awake' | 'scared' | 'glad' | 'dizzy';

const under = (place: Node): readonly Node[] => RESTS_ON[place.siblingIndex]!.map((number) => place.parent!.children[number]!);

/** All that it rests on is there. */
export const holds = (place: Node): boolean => under(place).every(({ lock }) => lock);

/** A block of the tower: it holds only where those under it do, and a careless hand brings all of them down. */
export class level14Item extends levelPutItem {
  override goesHome = true;
  /** It has come down with the tower. */
  _isDrop = false;
  private isWarned = false;

  override onEnable(): void {
    super.onEnable();
    this._isDrop = false;
    events.on(FrameworkEvent.LEVEL_14_DROP, this, this.tumble);
  }

  override onDisable(): void {
    super.onDisable();
    events.off(FrameworkEvent.LEVEL_14_DROP, this);
    this.node.stopActions();
  }

  /** In the hand it is always straight. */
  override onAreaAngle(): void {
    this.node.angle = 0;
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    if (this.isFrozen || this.isFixed) return;
    const { nearest } = this;
    this.warn(nearest !== null && !holds(nearest.place));
  }

  override onTouchEnd(event?: TouchEvent): void {
    this.warn(false);
    super.onTouchEnd(event);
  }

  override onHoming(): void {
    const { nearest } = this;
    if (!nearest) this.missed();
    else if (nearest.off < FITS && holds(nearest.place)) this.settleIn(nearest.place);
    else this.knockOver();
  }

  show(mood: Mood): void {
    showPicture(this.node.need('face'), `face-${mood}`);
  }

  /** One that carries another stays where it is. */
  protected override get isFixed(): boolean {
    return this._isDrop || this.carries !== undefined;
  }

  protected override placed(): void {
    super.placed();
    this.show('awake');
  }

  protected override lifted(): void {
    super.lifted();
    this.show('asleep');
  }

  /** It is held over a place in the air. All gasp, for the thumb hides this one: there is still time to turn back. */
  private warn(isLoose: boolean): void {
    if (isLoose === this.isWarned) return;
    this.isWarned = isLoose;
    for (const block of [this.node, ...this.parentNode!.children].map(({ tss }) => tss as level14Item)) {
      if (!block._isDrop) block.show(isLoose ? 'scared' : block.mUnlockNode ? 'awake' : 'asleep');
    }
  }

  /** The free place that it is at, or close to. */
  private get nearest(): { place: Node; off: number } | null {
    const [nearest] = this.places
      .filter(({ lock }) => !lock)
      .map((place) => ({ place, off: this.offFrom(place) }))
      .sort((one, other) => one.off - other.off);
    return nearest && nearest.off < MISSES ? nearest : null;
  }

  private offFrom(place: Node): number {
    const { node } = this;
    const { x, y } = Common.toNodeSpaceAR(place, node.parent);
    return Math.max((2 * Math.abs(node.x - x)) / (node.width + place.width), (2 * Math.abs(node.y - y)) / (node.height + place.height));
  }

  private get carries(): Node | undefined {
    const place = this.mUnlockNode;
    return place?.parent!.children.find((other) => other.lock && under(other).includes(place));
  }

  private knockOver(): void {
    this.isPutOver = true;
    this.levelMap!.endOffers();
    Lite.audio?.playAudio('叠高高掉落');
    events.send(FrameworkEvent.LEVEL_14_DROP, undefined);
    this.scheduleOnce(() => events.send(FrameworkEvent.ERROR_GAME_OVER, undefined), FALL.loses);
  }

  private tumble(): void {
    if (!this.isPutOver || this._isDrop) return;
    this._isDrop = true;
    const { node } = this;
    const seconds = Math.abs(node.y - FALL.to) / FALL.speed;
    const aside = Common.randomNumBoth(-50, 50) / 100;
    const way = Common.randomNumBoth(0, 1) === 1 ? 1 : -1;
    this.show('scared');
    node.stopActions();
    node.run(
      wait(FALL.after),
      together(
        by(seconds, { x: aside * Math.abs(node.y - FALL.to), angle: way * FALL.turn * seconds }),
        to(seconds, { y: FALL.to }, gathering),
      ),
      call(() => this.show('dizzy')),
    );
  }
}
