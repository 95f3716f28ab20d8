import { by, easeIn, forever, hide, to, wait, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { courseMap } from '../../gameform/course/course-map';
import type { Step } from '../../gameform/course/step';
import { gleamOver } from '../../gameform/items/feedback';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal, vanish } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** Where the hood draws. */
const MOUTH = { x: 0, y: -150 };
/** By then a clean part has left the bench. */
const LEAVES = 0.9;

export class levelMap100 extends courseMap {
  lights!: Node;
  smoke!: Node;
  /** All parts that are washed, small, in their order. */
  lineUp!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** There is much to wash, and little time: broad strokes do. */
  protected override readonly ownRules = { brush: 152, cell: 100, shown: 95, left: 5 } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  /** Where parts are washed. */
  get worktop(): Node {
    return this.node.need('worktop');
  }

  protected override get win(): WinEnding {
    const { lights, roleNode } = this;
    return {
      scene: [
        { after: 0.3, shows: lights, clip: '开关' },
        { after: 0.6, does: () => this.draw() },
      ],
      cat: { plays: 'sniffs', at: [-405, -335], after: 1.6 },
      sparkle: { on: roleNode },
      after: 1.4,
      result: 4,
    };
  }

  protected override get loss(): LossEnding {
    return { ...lossWithCurtain(this), sweeps: [this.roleNode, this.showItemNode] };
  }

  protected override begin(step: Step): void {
    super.begin(step);
    const { lineUp, roleNode } = this;
    const at = lineUp.children.findIndex(({ name }) => name === `${roleNode.name} waits`);
    if (at >= 0) this.fetch(at);
    else if (lineUp.active) fade(lineUp, 0.6);
  }

  /** What is still to be washed stands behind the bench, and comes back there clean. */
  private fetch(at: number): void {
    const { lineUp } = this;
    const [next, washed] = [lineUp.children[at]!, lineUp.children[at - 1]];
    if (!next.active) return;
    if (!lineUp.active) reveal(lineUp, 0.6);
    vanish(next);
    if (!washed) return;
    washed.need('dirt').active = false;
    this.scheduleOnce(() => {
      reveal(washed, 0.2);
      gleamOver(washed);
    }, LEAVES);
  }

  /** The wheel turns, and all steam goes where it should. */
  private draw(): void {
    const { roleNode } = this;
    loop(roleNode, '持续转动');
    roleNode.need('风机叶轮').run(forever(by(0.4, { angle: -360 })));
    for (const side of ['left', 'right']) {
      roleNode.need(`stove/${side}Aside`).active = false;
      roleNode.need(`stove/${side}Up`).active = true;
    }
    for (const [index, cloud] of this.smoke.children.entries())
      cloud.run(wait(0.3 + index * 0.12), to(0.8, { ...MOUTH, scaleX: 0.1, scaleY: 0.4, opacity: 60 }, easeIn(2)), hide);
  }
}
