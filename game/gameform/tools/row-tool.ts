import { by, forever, Particles, type Node, type Point, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { land } from '../items/feedback';
import type { levelMap } from '../level/level-map';
import { levelToolItem, type ToolData } from './level-tool-item';
import { USUAL_RULES, type ToolRow, type ToolRules } from './tool-row';

const TURN_SECONDS = 0.5;

export interface RowData extends ToolData {
  row: ToolRow;
  rules?: ToolRules;
}

/** How a tool looks and sounds in the hand, as its row says. */
export class RowTool<Level extends levelMap = levelMap, Row extends ToolRow = ToolRow> extends levelToolItem<Level, RowData> {
  row!: Row;
  rules = USUAL_RULES;
  /** As close as bubbles come up. */
  override audioCd = 0.05;
  private isSpinning = false;
  /** How the part lies that it lends. */
  private lent: { position: Point; angle: number } | null = null;

  override setData(data: RowData): void {
    super.setData(data);
    this.row = data.row as Row;
    const rules = data.rules ?? USUAL_RULES;
    this.rules = { ...rules, misuse: this.row.misuse ?? rules.misuse };
    this.lent ??= this.row.draws ? { position: this.tip.position, angle: this.tip.angle } : null;
    this.dress(false);
  }

  override onTouchStart(event: TouchEvent): void {
    const wasHeld = this.isHeld;
    super.onTouchStart(event);
    if (wasHeld || !this.isHeld) return;
    const { heldAngle, turnsOver, moves, clip, effect } = this.row;
    if (heldAngle !== undefined) this.carried.angle = heldAngle;
    if (turnsOver) this.node.scaleY = -this.initScale;
    if (this.lent && this.shader) this.shader.active = true;
    this.dress(true);
    if (moves) this.moving.run(moves);
    if (effect && !effect.onlyNear) this.showEffect(true);
    if (clip?.fromStart) loop(this.node, clip.name);
  }

  override get carried(): Node {
    return this.row.draws ? this.tip : this.node;
  }

  private get moving(): Node {
    return this.row.draws ? this.tip : this.node.need('look');
  }

  protected override rest(): void {
    super.rest();
    this.dress(false);
    if (this.lent) land(this.tip, () => Object.assign(this.tip, this.lent));
    if (this.isSpinning) this.node.need(this.row.spins!).stopActions();
    this.isSpinning = false;
    if (!this.row.moves) return;
    this.moving.stopActions();
    Object.assign(this.moving, { angle: this.lent?.angle ?? 0, scale: 1 });
  }

  /** The sound and the effect of a tool on its way. What is seen as long as it is held is heard as long. */
  protected accompany(isNear: boolean): void {
    const { clip, effect } = this.row;
    const staysOn = clip?.staysOn ?? (clip?.fromStart && effect && !effect.onlyNear);
    if (effect?.onlyNear) this.showEffect(isNear);
    if (isNear && clip) loop(this.node, clip.name);
    else if (!staysOn) hush(this.node);
    if (isNear) this.spin();
    this.showAtWork(isNear);
  }

  /** Until it is let go. */
  private spin(): void {
    if (!this.row.spins || this.isSpinning) return;
    this.isSpinning = true;
    this.node.need(this.row.spins).run(forever(by(TURN_SECONDS, { angle: -360 })));
  }

  /** On screen, where a smaller view brings the work nearer to the tool. */
  get workPoint(): Point {
    const { x, y } = this.tip.worldPosition;
    const [dx, dy] = this.row.reach ?? [0, 0];
    const scale = Lite.myGame.view_scale;
    return { x: x + dx * scale, y: y + dy * scale };
  }

  get tip(): Node {
    const { draws } = this.row;
    return draws ? this.node.need(draws) : this.mTriggerNode;
  }

  /** Flames, jets and open lids are seen in the hand only, and what covers them at rest. */
  dress(isInHand: boolean): void {
    for (const name of this.row.atRest ?? []) this.node.need(name).active = !isInHand;
    for (const name of this.row.inHand ?? []) this.node.need(name).active = isInHand;
    this.showAtWork(false);
  }

  private showAtWork(isNear: boolean): void {
    for (const name of this.row.atWork ?? []) this.node.need(name).active = isNear;
  }

  private showEffect(isShown: boolean): void {
    if (isShown && !this.anim?.isValid) this.makeEffect();
    if (this.anim?.isValid) this.anim.node.active = isShown;
  }

  private makeEffect(): void {
    const { name, at: [x, y] = [0, 0], angle = 0, scale = 1, behind = false } = this.row.effect!;
    const tip = this.lent ? { x: 0, y: 0 } : this.tip;
    this.anim = Lite.entity.showEntity(name, this.carried, { x: tip.x + x, y: tip.y + y });
    if (!this.anim) return;
    const { node } = this.anim;
    node.angle = angle;
    node.scale = scale;
    if (behind) node.zIndex = -1;
    for (const jet of node.children) {
      const particles = jet.getComponent(Particles);
      if (particles) particles.holds = (point) => this.isOnWork(point);
    }
  }

  /** Whether water can run there. */
  protected isOnWork(_worldPoint: Point): boolean {
    return true;
  }
}
