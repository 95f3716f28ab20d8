import { backOut, BoxCollider, call, change, forever, make, part, picture, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { MoveControl } from '../../core/mover/move-control';
import { Stage } from './stage';

const RISES = 0.5;
const CLOUD = 180;
const EAGLE = { first: 1.5, crosses: 7, rests: 1, from: 840 };

/** A sign says "jump". Whoever walks into the pit is lifted out of it, and whoever jumps meets a cloud. */
export class PitStage extends Stage {
  lift!: Node;
  /** They look sharp, and are made of cardboard. */
  spikes!: Node;
  eagle!: Node;
  clouds!: Node;
  bundle = '';
  private bottom: number | null = null;

  protected override reset(): void {
    const { lift, spikes, clouds } = this;
    this.bottom ??= lift.y;
    lift.stopActions();
    lift.y = this.bottom;
    Object.assign(spikes, { active: true, scaleY: 1, opacity: 255 });
    clouds.destroyChildren();
    this.scheduleOnce(() => this.fly(), EAGLE.first);
  }

  override jumped(): void {
    const { x, y } = this.runner.node;
    const collider = part(BoxCollider, { group: 'enemy', size: { width: 120, height: 60 } });
    const cloud = make(picture('cloud', { at: [x, y + CLOUD], scale: 0.3, with: [collider] }), this.bundle);
    this.clouds.addChild(cloud);
    cloud.run(to(0.12, { scale: 1 }, backOut));
  }

  override triggered(count: number): void {
    if (count > 1) return;
    const { lift, spikes } = this;
    spikes.run(to(0.15, { scaleY: 0.05 }), to(0.05, { opacity: 0 }));
    const rise = (y: number): void => {
      lift.y = y;
      this.carry();
    };
    lift.run(wait(0.15), change(RISES, this.bottom!, this.bottom! + lift.height, rise));
  }

  /** Where few frames are drawn it would rise through the cat. */
  private carry(): void {
    const { lift, runner } = this;
    const top = lift.y + lift.height / 2;
    if (Math.abs(runner.node.x - lift.x) >= lift.width / 2 || runner.node.y >= top) return;
    runner.node.y = top;
    runner.getComponent(MoveControl)!.velocityY = 0;
  }

  private fly(): void {
    const { eagle } = this;
    const cry = call(() => void Lite.audio?.playAudio('老鹰叫声'));
    eagle.stopActions();
    eagle.active = true;
    eagle.x = EAGLE.from;
    eagle.run(forever(cry, to(EAGLE.crosses, { x: -EAGLE.from }), wait(EAGLE.rests), to(0, { x: EAGLE.from })));
  }
}
