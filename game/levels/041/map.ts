import { Armature, bezierTo, Mask, Particles, to, together, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import type { Visitor } from '../../gameform/care/visitor';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { rise } from '../../gameform/level/changes';
import { leave, lower, reveal } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { tools } from './tools';

/** From the tap being opened until water stands in the tub, and until that is full. */
const FLOW_SECONDS = 1.5;
const RISE_SECONDS = 5;
const HOP = 240;
const ON_RUG = { scale: 1.28, y: -300 };
/** The tub is narrower there: so wide is the first water. */
const BOTTOM = 0.68;

export class levelMap41 extends courseMap {
  /** The tap: a touch fills the tub. */
  waterOpen!: Node;
  handle!: Node;
  /** The cat looks at the bath before it comes. */
  miaoAnim!: Visitor;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { cell: 50, brush: 50, near: [0.5, 0.5], used: [0.5, 0.5], turned: true, lit: true } as const;
  private isOpenWater = false;

  protected override get win(): WinEnding {
    return { result: 5 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    // The handle rises above the picture of the tap.
    for (const part of [this.waterOpen, this.handle]) part.events.on('touchstart', this.onOpenWater, this);
    this.roleNode.active = false;
    this.miaoAnim.node.opacity = 0;
    this.scheduleOnce(() => this.onShowMiaoAnim(), 1);
  }

  feel(mood: string): void {
    this.roleNode.need('cat').getComponent(Watcher)!.feel(mood);
  }

  /** It is being washed. */
  protected override get busyCat(): Node | null {
    return this.roleNode.awake ? this.roleNode : null;
  }

  onShowMiaoAnim(): void {
    if (this.isSettled) return;
    this.miaoAnim.lookIn('喵', () => {
      lower(this.roleNode, { seconds: 0.4 });
      this.finish('roleNode');
    });
  }

  onOpenWater(): void {
    if (this.isOpenWater || this.isSettled || !this.isTurnOf('水动画')) return;
    this.isOpenWater = true;
    this.handle.stopActions();
    this.handle.run(to(0.4, { angle: 180 }));
    loop(this.node, '放水');
    const water = Lite.entity.showEntity('fangshui', this.waterOpen.need('node'), {});
    const pool = this.view.need('水前');
    for (const jet of water?.node.children ?? []) {
      // What runs down the glass stays in the tub.
      const drops = jet.getComponent(Particles);
      if (drops) drops.holds = (point) => pool.holds(point);
    }
    // Whoever takes the next thing already isn't wrong.
    this.keepBusy(FLOW_SECONDS + RISE_SECONDS);
    this.scheduleOnce(() => this.onAddWater(), FLOW_SECONDS);
  }

  /** It rises behind the cat and before it. */
  onAddWater(): void {
    const pools = ['水后', '水前'].map((name) => this.view.need(name));
    for (const pool of pools) {
      pool.active = true;
      rise(pool.need('水'), RISE_SECONDS, { bottom: BOTTOM });
    }
    this.scheduleOnce(() => {
      for (const pool of pools) pool.getComponent(Mask)!.enabled = false;
      this.fill();
    }, RISE_SECONDS);
  }

  private fill(): void {
    const surface = this.view.need('水动画');
    this.stopWater();
    surface.active = true;
    this.finish('水动画');
  }

  /** Out of the tub, and a little farther off: it will need more room. */
  toRug(): void {
    for (const child of this.view.children) {
      if (!child.active && child.name.includes('地毯')) reveal(child, 0.3);
      else if (child.active && /浴缸|水/.test(child.name)) leave(child, 'bottom', { seconds: 0.7 });
    }
    const { roleNode } = this;
    const top = roleNode.y + HOP;
    const seat = { x: roleNode.x, y: ON_RUG.y };
    roleNode.run(together(bezierTo(0.5, [{ x: seat.x, y: top }, { x: seat.x, y: top }, seat]), to(0.5, { scale: ON_RUG.scale })));
  }

  protected override onAllDone(): void {
    const ball = this.roleNode.need('anim');
    for (const part of this.roleNode.children) part.active = part === ball;
    ball.getComponent(Armature)!.play('shakes', 1);
    super.onAllDone();
  }

  override onGameOver(isWin: boolean): void {
    this.stopWater();
    if (isWin) this.showItemNode.active = false;
    super.onGameOver(isWin);
  }

  private stopWater(): void {
    hush(this.node);
    Lite.entity.hideAllEntity('fangshui');
  }
}
