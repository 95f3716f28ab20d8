import { Armature, backOut, to, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { courseMap } from '../../gameform/course/course-map';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { enter, fade, reveal } from '../../gameform/level/moves';
import type { level50Map2 } from './cooking';
import { course } from './course';
import { tools } from './tools';
import { level50Item4 } from './vein';

/** Seconds from the fire to the table, and until the cat tucks in. */
const SERVING = { table: 1, cat: 1.2 };

export class levelMap50 extends courseMap {
  xiaXianNode!: Node;
  /** The stove, which comes when the crayfish is clean. */
  cooking!: level50Map2;
  catNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 100, cell: 100 } as const;

  protected override get win(): WinEnding {
    return { clips: ['变干净', '收纳成功'], result: 4 };
  }
  protected override get loss(): LossEnding {
    const { tiaoLiaoNode, peiCaiNode, xiaNode } = this.cooking;
    const swept = this.cooking.node.active ? [tiaoLiaoNode, peiCaiNode, xiaNode].filter(({ active }) => active) : [this.showItemNode];
    return { sweeps: swept, towards: 'right', margin: 200 };
  }

  /** The shell is open, and shows what has to come out. */
  bareVein(): void {
    reveal(this.xiaXianNode, 0.4);
    this.xiaXianNode.getComponent(level50Item4)!.setData({ uuid: this.node.uuid });
  }

  onShowMap2(): void {
    fade(this.roleNode, 0.3);
    enter(this.cooking.node, 'bottom');
    this.cooking.begin(this.node.uuid);
  }

  /** Whether it is the turn of something for the wok. If not, that was a mistake, and nothing comes of it. */
  onAddStep(stepName: string): boolean {
    const isDue = this.finish(stepName);
    if (!isDue) events.send(FrameworkEvent.ERROR_GAME_OVER, undefined);
    return isDue;
  }

  /** Dinner is served, and somebody has put on a bib. */
  protected override onAllDone(): void {
    this.decide();
    this.scheduleOnce(() => {
      this.cooking.serve();
      this.catNode.run(to(0.5, { x: -400, y: -250, scale: 0.84 }, backOut));
      this.onGameOver(true);
    }, SERVING.table);
    this.scheduleOnce(() => this.catNode.getComponent(Armature)!.play('feasts'), SERVING.table + SERVING.cat);
  }
}
