import { clock, type Node, type Point, type TouchEvent } from '../../../engine';
import { hush } from '../../core/audio/loop';
import type { EntityLogic } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { land, refuse, settle } from '../items/feedback';
import type { ItemData } from '../items/item-data';
import { levelItem } from '../items/level-item';
import type { levelMap } from '../level/level-map';

export interface ToolData extends ItemData {
  /** What the tool works on. */
  roleNode: Node;
}

/** By then it lies where it was taken from. */
const HOME_SECONDS = 0.35;

/**
 * A tool in the hand. It works at its child "trigger", keeps its size, hides its shadow while it is held, and goes home
 * when it is let go. What it does on the way is for subclasses: `onItemMove` at every move, `onHoming` at the end.
 */
export class levelToolItem<Level extends levelMap = levelMap, Data extends ToolData = ToolData> extends levelItem<Level> {
  mTriggerNode!: Node;
  /** The worked object. */
  catJoo!: Node;
  /** The least seconds between two repeated sounds or effects. */
  audioCd = 0.1;
  audioTime = 0;
  /** An effect that goes with the tool. */
  anim: EntityLogic | null = null;
  /** Its shadow, while it lies at rest. */
  shader: Node | null = null;
  protected isHeld = false;
  private isAway = false;
  /** Wrong actions cost one a drag, however long the finger goes on. */
  private hasErred = false;
  private home: { position: Point; angle: number; zIndex: number } | null = null;

  /** The first rest state is the one that counts: a tool may be hidden and shown again before it is back. */
  override onEnable(): void {
    super.onEnable();
    this.home ??= { position: this.initPos, angle: this.initAngle, zIndex: this.initZindex };
    this.initPos = this.home.position;
    this.initAngle = this.home.angle;
    this.initZindex = this.home.zIndex;
  }

  /** Hidden in the hand, or by what its own release brought about, it goes home at once. */
  override onDisable(): void {
    super.onDisable();
    this.drop();
    if (this.isAway) this.arrive();
  }

  /** The level ended with the tool in the hand: it counts for nothing any more. */
  override onCountDownOver(): void {
    this.drop();
  }

  override setData(data: Data): void {
    super.setData(data);
    this.mTriggerNode = this.node.child('trigger')!;
    this.shader = this.node.child('shader');
    this.catJoo = data.roleNode;
    this.initScale = this.node.scale;
    this.isPutOver = false;
  }

  /** Wherever it was let go just now. */
  override moveHome(place: Point): void {
    const { node } = this;
    if (place.x === this.initPos.x && place.y === this.initPos.y) return;
    if (this.isHeld) {
      this.initPos = place;
      if (this.home) this.home.position = place;
      return;
    }
    const from = node.worldPosition;
    node.position = place;
    this.onInitPos();
    if (node.awake) settle(node, from);
  }

  /** As after a mistake, but one that costs nothing: what it has worked on is judged when it is next let go. */
  override takeBack(): void {
    this.hasErred = true;
    super.takeBack();
  }

  /** A level has moved the tool to another place of its tray. */
  onInitPos(): void {
    this.initPos = this.node.position;
    if (this.home) this.home.position = this.initPos;
  }

  override onTouchStart(event: TouchEvent): void {
    if (this.isFrozen || this.isHeld) return;
    super.onTouchStart(event);
    this.isHeld = true;
    this.isAway = true;
    this.hasErred = false;
    this.node.scale = this.initScale;
    if (this.shader) this.shader.active = false;
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.isHeld) return;
    super.onTouchMove(event);
    if (!this.isFrozen) this.onItemMove(event);
  }

  /** Levels end a drag early by calling this; the finger's real end then finds nothing to do. */
  override onTouchEnd(_event?: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    land(this.node, () => {
      this.comeBack();
      events.send(FrameworkEvent.SHOW_AREA_TIPS_NODE, false);
      this.onHoming();
    });
  }

  onItemMove(_event: TouchEvent): void {}

  /** Still stands where it was let go until the next frame, so that subclasses can measure from there. */
  onHoming(): void {
    this.rest();
    this.scheduleOnce(this.arrive, 0.001);
  }

  /** Costs one wrong action a drag, and ends it. */
  err(): void {
    if (this.hasErred) return;
    this.hasErred = true;
    events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    this.turnBack();
  }

  /** Ends a drag that leads nowhere. */
  protected turnBack(): void {
    this.hasErred = true;
    this.onTouchEnd();
    this.refuseAtHome();
  }

  protected get erred(): boolean {
    return this.hasErred;
  }

  /** True at most once in `audioCd` seconds. */
  isTimely(): boolean {
    const now = clock.now();
    if (this.audioTime && now - this.audioTime < this.audioCd * 1000) return false;
    this.audioTime = now;
    return true;
  }

  /** As it lies on its tray, but for the place. */
  protected rest(): void {
    const { node } = this;
    if (this.shader) this.shader.active = true;
    node.angle = this.initAngle;
    node.scale = this.initScale;
    node.zIndex = this.initZindex;
    if (this.anim?.isValid) this.anim.node.active = false;
    hush(this.node);
  }

  /** Out of the hand, without a release. */
  private drop(): void {
    hush(this.node);
    if (!this.isHeld) return;
    this.isHeld = false;
    this.comeBack();
    this.rest();
  }

  /** Back at home, it says that it was the wrong one. */
  protected refuseAtHome(): void {
    this.scheduleOnce(this.shake, HOME_SECONDS);
  }

  private readonly shake = (): void => {
    if (!this.isHeld) refuse(this.node);
  };

  private readonly arrive = (): void => {
    const { node } = this;
    this.isAway = false;
    const goHome = () => (node.position = this.initPos);
    if (node.awake) land(node, goHome);
    else goHome();
  };
}
