import { to, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { settle } from '../../gameform/items/feedback';
import { showWay } from '../../gameform/items/show-home';
import { drifts } from '../../gameform/tools/motions';
import { RowTool } from '../../gameform/tools/row-tool';
import { SURFACE } from './bath';
import type { levelMap41 } from './map';

/** Sits half in the water. */
const FLOATS = 22;
/** From the middle of the tub. */
const BESIDE_CAT = 190;

/** It squeaks at every touch, and floats once it is in the water. */
export class Duck extends RowTool<levelMap41> {
  override onTouchStart(event: TouchEvent): void {
    Lite.audio?.playAudio('橡皮小鸭');
    if (this.isPutOver) this.node.run(to(0.1, { scale: this.initScale * 0.8 }), to(0.1, { scale: this.initScale }));
    else super.onTouchStart(event);
  }

  override onHoming(): void {
    if (!this.isInPond()) {
      super.onHoming();
      // Over the tub, but not yet in the water.
      if (this.map.isTurnOf(this.node.name)) this.map.scheduleOnce(() => this.showWater(), 0.4);
      return;
    }
    const { map } = this;
    if (map.isTurnOf(this.node.name)) {
      this.float();
      map.finish(this.node.name);
      return;
    }
    if (map.isWaiting || !map.roleNode.active) this.refuseAtHome();
    else this.err();
    super.onHoming();
  }

  /** A shade of it flies to where it would float. */
  showWater(): void {
    const { pond } = this;
    showWay(this.node, pond.toWorld({ x: BESIDE_CAT, y: SURFACE - pond.y + FLOATS }));
  }

  /** Wholly inside. */
  private isInPond(): boolean {
    const { node, pond } = this;
    const { x, y } = pond.toLocal(node.worldPosition);
    return Math.abs(x) < (pond.width - node.width) / 2 && Math.abs(y) < (pond.height - node.height) / 2;
  }

  private float(): void {
    const { node, pond } = this;
    const letGoAt = node.worldPosition;
    Lite.audio?.playAudio('物品吸附音效');
    this.isPutOver = true;
    this.rest();
    if (this.shader) this.shader.active = false;
    node.need('水渍').active = false;
    node.moveInto(pond);
    node.y = SURFACE - pond.y + FLOATS;
    // The cat's mouth stays free.
    if (Math.abs(node.x) < BESIDE_CAT) node.x = node.x < 0 ? -BESIDE_CAT : BESIDE_CAT;
    settle(node, letGoAt);
    node.need('look').run(drifts(0.8, { y: 6, angle: 5 }));
  }

  private get pond() {
    return this.map.view.need('水动画');
  }
}
