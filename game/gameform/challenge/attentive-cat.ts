import { Armature, figure, hide, part, to, wait, type NodeOptions, type NodeRef, type NodeSpec } from '../../../engine';
import { attentiveMoods } from '../../../art/puppets/attentive-moods';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Gaze } from '../care/gaze';
import { LooksIn } from '../screen/looks-in';

export type CatMood = keyof typeof attentiveMoods.animations;

/** It goes down, where the result covers it. */
const LEAVES = { down: 400, seconds: 0.15, after: 0.6 };

/** Its eyes follow every finger on its view. */
export class AttentiveCat extends Gaze {
  override reach = 7;

  override onLoad(): void {
    this.eyes = [this.getComponent(Armature)!.bone('pupils')];
    super.onLoad();
  }

  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => this.feel(isWin ? 'rejoices' : 'mopes'));
  }

  override onDisable(): void {
    super.onDisable();
    events.offAll(this);
  }

  feel(mood: CatMood): void {
    this.getComponent(Armature)!.play(mood);
  }

  /** Is glad, and goes to where the result is told. */
  celebrate(): void {
    this.feel('rejoices');
    this.node.run(wait(LEAVES.after), to(LEAVES.seconds, { y: this.node.y - LEAVES.down }), hide);
  }
}

export const attentiveCat = (view: NodeRef, options: NodeOptions): NodeSpec =>
  figure('cat', attentiveMoods, {
    ...options,
    plays: 'watches',
    with: [part(AttentiveCat, { view }), part(LooksIn), ...(options.with ?? [])],
  });
