import { backOut, call, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { dropIn } from '../../gameform/items/feedback';
import { lightUp } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { course } from './course';
import { tools } from './tools';

/** The keys come back one after the other. */
const RAIN = { after: 0.2, every: 0.05, falls: 0.25, height: 620 };

export class levelMap103 extends courseMap {
  keys!: Node;
  /** Under the keyboard, from red to violet. */
  lamps!: Node;
  /** What the cat writes. */
  typed!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never' } as const;

  protected override get win(): WinEnding {
    const { keys, lamps, roleNode } = this;
    const rained = RAIN.after + RAIN.every * keys.children.length + RAIN.falls;
    return {
      scene: [
        { does: () => this.rain() },
        { after: rained, does: () => lightUp(lamps.children) },
        { after: rained + 0.8, does: () => this.spell() },
      ],
      cat: { plays: 'sitsDown', onto: roleNode, at: [-190, -60], scale: 0.8, after: rained },
      after: rained + 1,
      result: 4,
    };
  }

  /** Until the mushroom is gone as well. */
  clearTray(): void {
    this.layTools([]);
  }

  private rain(): void {
    this.keys.children.forEach((key, index) => {
      const after = RAIN.after + RAIN.every * index;
      key.active = true;
      dropIn(key, RAIN.height, after);
      this.scheduleOnce(() => Lite.audio?.playAudio('安键'), after + RAIN.falls);
    });
  }

  private spell(): void {
    this.typed.children.forEach((key, index) => {
      const up = together(to(0.35, { x: 10 + index * 96, y: 236 }, backOut), to(0.35, { scale: 1.4 }));
      key.run(
        wait(index * 0.16),
        call(() => Lite.audio?.playAudio('安键')),
        up,
      );
      key.active = true;
    });
  }
}
