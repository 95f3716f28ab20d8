import { backOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import type { Step } from '../../gameform/course/step';
import { dropIn, unfold } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { leave } from '../../gameform/level/moves';
import { wipedShare } from '../../gameform/tools/layer';
import { course } from './course';
import { comeNear } from './crab';
import { tools } from './tools';

/** Of the whole heap: what one sees first, and by how much it grows at a time. */
const HEAP = { least: 0.3, grows: 0.06 };

export class levelMap89 extends courseMap {
  /** What comes out of the legs lies here. */
  plate!: Node;
  lid!: Node;
  bowl!: Node;
  /** The first spoonful, seen from near, and what grows dark behind it. */
  bite!: Node;
  dim!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { near: [0.5, 0.5], used: [0.5, 0.5], misuse: 'never', brush: 90 } as const;

  protected override get win(): WinEnding {
    const { bite, dim } = this;
    return {
      scene: [{ does: () => comeNear(this) }, { after: 2.1, fades: dim }, { after: 3.5, does: () => this.eat() }],
      cat: { plays: 'feasts', with: { thing: bite, scale: 0.6 }, at: [170, -290], scale: 1.4, after: 2.1 },
      after: 2.3,
      result: 4,
      // One hears it chew.
      sparkle: null,
      clips: [],
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), curtain: true };
  }

  bringBowl(): void {
    this.bowl.active = true;
    dropIn(this.bowl, 600);
  }

  /** The heap grows with each spoonful, by how much is out of the shell. */
  serveRoe(share: number): void {
    const heap = this.bowl.need('碗1');
    if (!heap.active) Object.assign(heap, { active: true, scale: 0.2 });
    heap.run(to(0.25, { scale: 0.4 + 0.6 * share }, backOut));
    Lite.audio?.playAudio('物品吸附音效');
  }

  clearBowl(): void {
    leave(this.bowl, 'right', { seconds: 0.6 });
  }

  /** So much of the meat is out of its shell, and lies beside it. */
  heapUp(share: number): void {
    const heap = this.roleNode.need('挖出肉').children[0]!;
    const seen = heap.active ? heap.scale : 0;
    const scale = share && HEAP.least + (1 - HEAP.least) * share;
    if (share < 1 && scale - seen < HEAP.grows) return;
    Object.assign(heap, { active: true, scale });
    unfold(heap, seen / scale);
  }

  /** How much of what a step scrapes off is gone, from 0 to 1. */
  scraped(step: Step): number {
    const layers = this.parts.of(step);
    const gone = (layer: Node): number => (this.progress.isFinished(step, layer) ? 100 : wipedShare(layer));
    return layers.reduce((sum, layer) => sum + gone(layer), 0) / layers.length / 100;
  }

  private eat(): void {
    Lite.audio?.playAudio('咀嚼');
    showPicture(this.bite, 'licked');
  }
}
