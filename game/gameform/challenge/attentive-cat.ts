import { Armature, backOut, figure, hide, part, to, wait, type NodeOptions, type NodeRef, type NodeSpec } from '../../../engine';
import { attentiveMoods } from '../../../art/puppets/attentive-moods';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Gaze } from '../care/gaze';

export type CatMood = keyof typeof attentiveMoods.animations;

/** Away and back: while the time runs short, the cat looks in from above. */
const TRIP = { down: 400, seconds: 0.15, away: 2.3, back: 0.4, glad: 0.6 };

/** Its eyes follow every finger on its view. */
export class AttentiveCat extends Gaze {
  override reach = 7;

  override onLoad(): void {
    this.eyes = [this.getComponent(Armature)!.bone('pupils')];
    super.onLoad();
  }

  override onEnable(): void {
    super.onEnable();
    events.on(FrameworkEvent.SHOW_MIAO_ANIM, this, this.lookElsewhere);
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
    this.node.run(wait(TRIP.glad), to(TRIP.seconds, { y: this.node.y - TRIP.down }), hide);
  }

  private lookElsewhere(): void {
    const { node } = this;
    const { y } = node;
    node.run(to(TRIP.seconds, { y: y - TRIP.down }), wait(TRIP.away), to(TRIP.back, { y }, backOut));
  }
}

export const attentiveCat = (view: NodeRef, options: NodeOptions): NodeSpec =>
  figure('cat', attentiveMoods, { ...options, plays: 'watches', with: [part(AttentiveCat, { view }), ...(options.with ?? [])] });
