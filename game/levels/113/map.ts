import { clock, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { Face } from '../../gameform/care/face';
import { courseMap } from '../../gameform/course/course-map';
import type { WinEnding } from '../../gameform/level/ending';
import { fade, twitch } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { course } from './course';
import { tools } from './tools';

/** Seconds from one laugh to the next, and how long one lasts. */
const LAUGH = { every: 2.4, lasts: 1 };

export class levelMap113 extends courseMap {
  face!: Node;
  /** Where the arm goes up at last. */
  bus!: Node;
  cat!: Node;
  /** There is one more. */
  strap!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never' } as const;
  private laughedAt = -Infinity;

  protected override get win(): WinEnding {
    const { bus, cat, roleNode, strap, view } = this;
    const getOn = (): void => {
      roleNode.active = false;
      bus.active = true;
      // From its old place, it would leap right across his face.
      cat.x = 570;
    };
    return {
      scene: [{ after: 1, does: () => openInto('gleam', view, getOn) }],
      cat: { plays: 'cheers', at: [300, -330], scale: 0.9, with: { thing: strap, scale: 1, at: [0, 460] }, after: 1.7 },
      after: 1.2,
      result: 4,
    };
  }

  tickle(): void {
    const now = clock.now() / 1000;
    if (now - this.laughedAt < LAUGH.every) return;
    this.laughedAt = now;
    this.face.getComponent(Face)!.look('delighted', LAUGH.lasts);
    Lite.audio?.playAudio('大笑');
    twitch(this.roleNode);
  }

  /** The worst is over. */
  breathe(): void {
    this.face.getComponent(Face)!.feel('calm');
  }

  soakIn(layer: string): void {
    fade(this.roleNode.need(layer));
    for (const spot of this.roleNode.children) if (spot.name === '大黑头' && spot.active) fade(spot);
  }
}
