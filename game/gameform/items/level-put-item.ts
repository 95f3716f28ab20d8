import { Sprite, type Node, type Point, type SpriteFrame, type TouchEvent } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import type { levelMap } from '../level/level-map';
import { AreaCounter } from './area-counter';
import { shutBefore } from './cover';
import { fallInto } from './fall';
import { callOut, follow, gleamOver, land, refuse, settle, unfold } from './feedback';
import { boxesMeet, centreIn, type Fit } from './fits';
import { pointLiesIn, standsIn } from './geometry';
import type { ItemData } from './item-data';
import { levelItem } from './level-item';
import { poseOf } from './pose';
import { bringIntoReach } from './reach';

/** How far a thing leans that was put down in the area but not on a free place of its own: to either side. */
const TILT = 15;
export const tilt = (): number => (Common.randomNumBoth(0, 1) === 1 ? TILT : -TILT);

/** Below everything loose, in the order of the places: whatever is laid down last, plates stand behind their bowls. */
const depthOf = (place: Node): number => -1 + place.siblingIndex / 1000;

/** How clearly an empty place shows what is on its way to it. */
const FAINT = 120;

const widthSeen = (thing: Node): number => Math.abs(poseOf(thing).scale) * thing.width;

const isPlaced = ({ tss }: Node): boolean => tss?.isPutOver ?? false;

/**
 * The standard thing that is put away: it snaps onto the first free place of its own, and gives it free when it is
 * picked up again. Its rules are fields: a thing's row in the scene sets them, a variant has others from the start, and
 * what no rule can say is a method to override.
 */
export class levelPutItem<Level extends levelMap = levelMap> extends levelItem<Level> {
  /** Where it has to be let go. */
  fits: Fit = boxesMeet;
  /** A plate, a tray: let go with its middle anywhere on it, it finds its place there by itself. */
  anywhereOn: Node | null = null;
  /** These must be in place before it. */
  after: readonly Node[] = [];
  /** These must not be in place yet. */
  before: readonly Node[] = [];
  /** Lids and doors (`Cover`) in its way: let go over one that is shut, it goes back to where it was taken from. */
  behind: readonly Node[] = [];
  /** Any other condition: a door is open, a count is reached. */
  when: (thing: Node) => boolean = () => true;
  /** Moves in here with its place, and is carried along. */
  into: Node | null = null;
  /** These stand on it: before it can be taken away, they have to be. */
  under: readonly Node[] = [];
  /** Stays in its place for good. */
  fixed = false;
  /** In the hand it stands as in its place wherever it is, not only over the area. */
  upright = false;
  /** Its place shows it from then on: it is gone, and what lies there appears. */
  swaps = false;
  /** Nothing marks its place, or other things cover that: it shows faintly there while it is held. */
  showsPlace = false;
  /** Its place is in there, and it is gone then. A bin takes any number of things. */
  bin: Node | null = null;
  /** How it looks in its place, and over the area: spread out, opened, mounted. */
  fitted: SpriteFrame | null = null;
  /** A key, a record: it looks like that only once it is in, not yet in the hand. */
  slipsIn = false;
  /** Let go where nothing takes it, it goes home, or does so only before its turn. Otherwise it stays there, and leans. */
  goesHome: boolean | 'early' = false;
  /** But here it may lie about. */
  rests: readonly Node[] = [];
  /** Let go in the area, but not in its place, it shakes its head. */
  refuses = false;
  /** How it sounds when it is in its place. */
  clip = '物品吸附音效';
  /** What follows then. */
  then: (place: Node) => void = () => {};

  mIsArea = false;
  /** The place that it has taken. */
  mUnlockNode: Node | null = null;
  /** The level has found a use for it: from then on it can't be taken out any more. */
  isStuck = false;
  private loose: SpriteFrame | null = null;
  private widthInHand = 0;
  protected takenFrom: Point = { x: 0, y: 0 };

  override setData(data: ItemData): void {
    super.setData(data);
    this.isStuck = false;
    this.mIsArea = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.initScale = this.node.scale;
    this.counter?.onMaxNum();
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen) return;
    if (this.load) callOut(this.load);
    if (this.isFixed) return;
    if (this.mUnlockNode) this.pickUp();
    this.takenFrom = this.node.position;
    this.onAreaAngle();
    super.onTouchStart(event);
    this.markPlaces(true);
  }

  override onTouchMove(event: TouchEvent): void {
    if (this.isFixed) return;
    super.onTouchMove(event);
    this.onAreaAngle();
  }

  override onTouchEnd(event?: TouchEvent): void {
    if (this.isFixed) return;
    this.markPlaces(false);
    this.widthInHand = widthSeen(this.node);
    land(this.node, () => {
      super.onTouchEnd(event);
      if (this.isFrozen) return;
      this.onHoming();
      if (!this.isPutOver && this.levelMap) bringIntoReach(this.node, this.levelMap.view);
    });
  }

  override takeBack(): void {
    super.takeBack();
    if (this.takenAt) this.onAreaAngle();
  }

  override onCountDownOver(): void {
    this.markPlaces(false);
    const { node, into, parentNode } = this;
    // Loose parts of a container lie in the view, which stays: they leave with the container.
    if (into && parentNode === this.levelMap?.view) node.moveInto(into);
    else if (node.parent !== parentNode && !this.isPutOver) super.onCountDownOver();
  }

  /** Over the drop area it stands as in its place, elsewhere as it lay. */
  onAreaAngle(): void {
    const { node, upright } = this;
    const area = this.data?.areaNode;
    if (!area && !upright) return;
    if (area) {
      this.mIsArea = pointLiesIn(node, Common.toNodeSpaceAR(area, node.parent), area);
      this.showFitted(this.mIsArea && !this.slipsIn);
    }
    const angle = this.mIsArea || upright ? this.placeAngle : this.initAngle;
    if (angle !== node.angle) follow(node, () => (node.angle = angle));
  }

  onHoming(): void {
    const shut = shutBefore(this.node, this.behind);
    if (shut) {
      callOut(shut);
      this.node.position = this.takenFrom;
    }
    const place = this.places.find((one) => !one.lock && this.isOn(one));
    if (place && this.isReady()) this.settleIn(place);
    else this.missed();
  }

  /** Nothing stands against its being placed now. */
  get isNext(): boolean {
    return !this.isPutOver && this.after.every(isPlaced) && !this.before.some(isPlaced);
  }

  /** Where it belongs: of several places the first that is free. */
  get freePlace(): Node | undefined {
    return this.places.find(({ lock }) => !lock);
  }

  /** Let go where something belongs, but not this. */
  get isMisplaced(): boolean {
    return this.mIsArea && !this.isPutOver;
  }

  /** It was let go on this place. */
  protected isOn(place: Node): boolean {
    const area = this.anywhereOn ?? this.bin;
    return area ? centreIn()(this.node, area) : this.fits(this.node, place);
  }

  /** Whether it may be placed yet. Whoever stands against it hops. */
  protected isReady(): boolean {
    const inTheWay = this.after.find((one) => !isPlaced(one)) ?? this.before.find(isPlaced);
    if (inTheWay) callOut(inTheWay);
    else if (this.when(this.node)) return true;
    else refuse(this.node);
    return false;
  }

  /** The thing sits in its place now. */
  protected placed(): void {
    Lite.audio?.playAudio(this.clip);
    gleamOver(this.node);
    this.counter?.addNum();
    this.count(true);
  }

  /** The thing has left its place. */
  protected lifted(): void {
    this.counter?.takeNum();
    this.count(false);
  }

  /** Nothing takes it where it was let go. */
  protected missed(): void {
    this.showFitted(false);
    this.lean();
    if (this.refuses && this.isMisplaced) refuse(this.node);
    const isSentHome = this.goesHome === 'early' ? !this.isNext : this.goesHome;
    if (isSentHome && !this.rests.some((area) => standsIn(this.node, area))) this.goHome();
  }

  protected markPlaces(isHeld: boolean): void {
    if (!this.showsPlace || this.isPutOver || (isHeld && !this.isNext)) return;
    const free = this.places.filter(({ lock }) => !lock);
    for (const place of free) Object.assign(place, { active: isHeld, opacity: isHeld ? FAINT : 255 });
  }

  protected get places(): readonly Node[] {
    return this.bin ? [this.bin] : (this.data?.targetNodeArr ?? []);
  }

  private get counter(): AreaCounter | null {
    return this.anywhereOn?.getComponent(AreaCounter) ?? null;
  }

  /** Placed for good, or as long as something stands on it. */
  protected get isFixed(): boolean {
    return this.isPutOver && (this.fixed || this.isStuck || !this.mUnlockNode || this.load !== undefined);
  }

  protected get load(): Node | undefined {
    return this.isPutOver ? this.under.find(isPlaced) : undefined;
  }

  protected get placeAngle(): number {
    const [place] = this.places;
    return (place?.angle ?? 0) + (this.into?.parent?.angle ?? 0);
  }

  protected settleIn(place: Node): void {
    this.isPutOver = true;
    const done = (): void => {
      this.placed();
      this.then(place);
    };
    if (place === this.bin) {
      fallInto(this.node, place, done);
      return;
    }
    if (this.swaps) this.becomeThatOf(place);
    else this.standOn(place);
    done();
  }

  private standOn(place: Node): void {
    const { node } = this;
    this.showFitted(true);
    this.takePlaceOf(place);
    node.angle = place.angle;
    node.zIndex = depthOf(place);
    this.mUnlockNode = place;
    place.lock = true;
  }

  private becomeThatOf(place: Node): void {
    const { node } = this;
    const grown = this.widthInHand / widthSeen(place);
    node.active = false;
    place.active = true;
    place.lock = true;
    // Some places have no size, and some things become something else altogether.
    settle(place, node.worldPosition, grown > 0.3 && grown < 3 ? grown : 1);
    gleamOver(place);
  }

  protected showFitted(isFitted: boolean): void {
    const sprite = this.fitted && this.getComponent(Sprite);
    if (!sprite) return;
    this.loose ??= sprite.frame;
    const frame = isFitted ? this.fitted : this.loose;
    if (sprite.frame === frame) return;
    const { width } = this.node;
    sprite.frame = frame;
    unfold(this.node, width / this.node.width);
  }

  protected takePlaceOf(place: Node): void {
    const { node, into } = this;
    const position = Common.toNodeSpaceAR(place, into ?? node.parent);
    if (into) node.moveInto(into);
    node.position = position;
  }

  protected pickUp(): void {
    this.mUnlockNode!.lock = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.lifted();
  }

  /** Put down in the area, but not in its place, it does not stand straight. */
  protected lean(): void {
    const { node } = this;
    if (!this.mIsArea) node.angle = this.initAngle;
    else if (node.angle === this.placeAngle) node.angle += tilt();
  }

  protected goHome(): void {
    const { node } = this;
    node.angle = this.initAngle;
    const lieDown = (): void => {
      node.position = this.initPos;
      this.sizeTo(this.initScale);
      this.mIsArea = false;
    };
    this.scheduleOnce(() => land(node, lieDown), 0.001);
  }
}

/** Rules that a course gives to all things of a step. */
export type PutRules = Partial<
  Pick<
    levelPutItem,
    'clip' | 'fits' | 'fitted' | 'fixed' | 'goesHome' | 'into' | 'showsPlace' | 'slipsIn' | 'swaps' | 'then' | 'when' | 'anywhereOn'
  >
>;
