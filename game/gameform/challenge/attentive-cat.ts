import { Armature, backOut, figure, hide, part, puppet, to, wait, type NodeOptions, type NodeRef, type NodeSpec } from '../../../engine';
import { blinks, breath, eyes, mouth, tail } from '../../../art/puppets/cat-body';
import { catBones } from '../../../art/puppets/cat-bones';
import { cross, happy, sad, waving } from '../../../art/puppets/cat-moods';
import { swing, twitch } from '../../../art/puppets/motion';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Gaze } from '../care/gaze';

/** In all of them but the last ones its pupils are free to follow something. */
const moods = puppet({
  bones: catBones,
  animations: {
    watches: {
      seconds: 8,
      bones: {
        ...breath(8, 3),
        ...tail(8, 3, 9),
        ...blinks(1.4, 4.9, 5.2),
        head: { angle: swing(8, -2, 2, 2) },
        earLeft: { angle: twitch(2.2, 12) },
        earRight: { angle: [...twitch(5.4, -12), ...twitch(6, -9)] },
      },
    },
    /** It has seen something good. */
    nods: {
      seconds: 0.5,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'happy'], [0.42, 'open']),
        ...mouth([0, 'laugh']),
        head: {
          y: [
            [0, 0],
            [0.1, -9],
            [0.24, 6],
            [0.4, 0],
          ],
        },
        earLeft: { angle: twitch(0.05, 12) },
        earRight: { angle: twitch(0.05, -12) },
      },
    },
    /** That cannot be right. */
    wonders: {
      seconds: 0.9,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'wide']),
        head: {
          angle: [
            [0, 0],
            [0.16, 13],
            [0.65, 13],
            [0.9, 0],
          ],
        },
        earLeft: {
          angle: [
            [0, 0],
            [0.16, 14],
            [0.7, 14],
            [0.9, 0],
          ],
        },
      },
    },
    /** It has done something that nobody should have seen. */
    grins: {
      seconds: 1.1,
      times: 1,
      then: 'watches',
      bones: {
        ...eyes([0, 'half'], [0.9, 'open']),
        ...mouth([0, 'proud']),
        head: {
          angle: [
            [0, 0],
            [0.12, -9],
            [0.8, -9],
            [1.1, 0],
          ],
        },
        earRight: { angle: twitch(0.3, -12) },
      },
    },
    rejoices: { ...happy, times: 2, then: 'waves' },
    waves: waving,
    scolds: { ...cross, times: 1, then: 'watches' },
    mopes: sad,
  },
});

export type CatMood = keyof typeof moods.animations;

/** Away and back: while the time runs short, the cat looks in from above. */
const TRIP = { down: 260, seconds: 0.15, away: 2.3, back: 0.4, glad: 0.6 };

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
  figure('cat', moods, { ...options, plays: 'watches', with: [part(AttentiveCat, { view }), ...(options.with ?? [])] });
