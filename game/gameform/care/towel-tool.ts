import { make, picture, type Node, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';
import type { Step } from '../course/step';
import { vanish } from '../level/moves';
import { shimmer } from '../tools/guide';
import { WorkTool } from '../tools/work-tool';
import { Face } from './face';

/** A towel that is laid on its place (`puts`) and does its work there by itself. Its child "anim" shows how it lies. */
export class TowelTool extends WorkTool {
  protected readonly seconds: number = 4;
  private shade: Node | null = null;

  override onTouchStart(event: TouchEvent): void {
    if (!this.isPutOver) super.onTouchStart(event);
  }

  /** How it is going to lie. */
  override showWay(): void {
    const [place] = this.goals;
    if (this.shade || !place) return;
    const { x, y } = place;
    this.shade = make(picture('spread', { at: [x, y], scale: this.initScale }), levelBundle(Lite.myGame.currentLevelId));
    this.map.roleNode.addChild(this.shade);
    shimmer(this.shade);
  }

  protected override rest(): void {
    super.rest();
    this.shade?.destroy();
    this.shade = null;
  }

  /** It may be carried anywhere: only where it is let go counts. */
  override onItemMove(): void {}

  override onHoming(): void {
    this.rest();
    const reached = this.steps.find((step) => this.map.parts.of(step).some((place) => this.meets(place, this.rules.used)));
    if (reached && this.due.includes(reached)) {
      this.lie(reached);
      return;
    }
    if (reached) this.err();
    super.onHoming();
  }

  protected override judge(): void {}

  private lie(step: Step): void {
    const { node } = this;
    const { roleNode } = this.map;
    this.isPutOver = true;
    roleNode.addChild(node);
    node.position = this.map.parts.of(step)[0]!.position;
    this.spread(true);
    loop(this.node, this.row.clip!.name);
    roleNode.getComponent(Face)?.enjoy(this.seconds);
    this.map.keepBusy(this.seconds, step);
    this.scheduleOnce(() => this.getUp(step), this.seconds);
  }

  private getUp(step: Step): void {
    hush(this.node);
    this.map.keepBusy(0);
    vanish(this.node.need('anim'), 0.3, this.map.roleNode);
    this.spread(false);
    this.isPutOver = false;
    this.comeBack();
    super.onHoming();
    this.report(step);
  }

  private spread(isSpread: boolean): void {
    this.node.need('anim').active = isSpread;
    for (const name of ['look', 'shader']) this.node.need(name).active = !isSpread;
  }
}
