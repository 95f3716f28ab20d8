import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { courseMap } from '../course/course-map';
import { usualLoss, usualWin, type LossEnding, type WinEnding } from '../level/ending';
import { drain, rise } from '../tools/dirty-water';
import type { ToolRules } from '../tools/tool-row';
import { carpetTools } from './carpet-tools';

/** One stroke reaches far: there is much to do. */
export const washRules = { cell: 200, brush: 200, misuse: 'never' } as const;

/** A carpet or a pool is washed, one layer of dirt after the other, with one tool at a time. No tool can be the wrong one. */
export abstract class carpetMap extends courseMap {
  /** Runs out of it. */
  water!: Node;
  /** How much the water shows. */
  murk = 255;
  /** The pool's size at first. */
  protected readonly poolSize: number = 0.7;
  override readonly toolRows = carpetTools;
  protected override readonly ownRules: Partial<ToolRules> = washRules;

  protected override get win(): WinEnding {
    return { ...usualWin, sparkle: {} };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_LEVEL11_WATER, this, ({ progerss }) => this.onRinse(progerss));
    events.on(FrameworkEvent.HIDE_LEVEL11_WATER, this, () => this.onRinsed());
  }

  protected onRinse(percent: number): void {
    rise(this.water, percent, { opacity: this.murk, smallest: this.poolSize });
  }

  protected onRinsed(): void {
    drain(this.water);
  }

  /** What is worked on. */
  get carpetNode(): Node {
    return this.roleNode;
  }
}
