import { bezierTo, by, call, sineOut, to, together, wait, type Node, type Point } from '../../../engine';
import { loop, hush } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { becomes, rise } from '../../gameform/level/changes';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal, unroll } from '../../gameform/level/moves';
import { RowTool } from '../../gameform/tools/row-tool';
import { course } from './course';
import { openUp } from './tea';
import { tools } from './tools';

const SECONDS = { dries: 5.5, pours: 1.2 };
/** The sun's way: above the hills, and right below the clock. */
const RISES = { x: -300, y: 222 };
const SKY = [
  { x: -150, y: 244 },
  { x: 150, y: 244 },
  { x: 300, y: 222 },
];
/** How much has been stirred when the fire flares up. */
const FLARES = [0, 0.17, 0.5, 0.83, 0.98] as const;

export class levelMap123 extends courseMap {
  basket!: Node;
  sun!: Node;
  served!: Node;
  glass!: Node;
  kettle!: Node;
  scrolls!: Node;
  private flares = 0;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], misuse: 'never', shown: 90 } as const;

  protected override get win(): WinEnding {
    const { roleNode, scrolls, served } = this;
    const unrolls = scrolls.children.map((scroll, index) => ({ after: 3.2 + index * 0.25, does: () => unroll(scroll, 'top', 0.5) }));
    return {
      scene: [
        { does: () => leave(roleNode, 'left', { seconds: 0.7 }) },
        { after: 0.3, does: () => enter(served, 'right', { seconds: 0.7 }) },
        { after: 1, does: () => this.pour() },
        ...unrolls,
      ],
      cat: { plays: 'dances', at: [390, -320], scale: 1.2, after: 3.7 },
      after: 3.2,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  /** Where the turner is. */
  get lastTip(): Point {
    return this.showItemNode.children
      .concat(this.view.children)
      .find(({ name }) => name === 'tools铲子')!
      .getComponent(RowTool)!.workPoint;
  }

  clearHeap(): void {
    fade(this.roleNode.need('堆'), 0.3);
  }

  /** Nobody has to do anything but the sun. */
  dry(): void {
    const { roleNode, sun } = this;
    this.keepBusy(SECONDS.dries);
    // Over its hills, which stand higher on a narrow screen than the view does.
    sun.moveInto(this.node.need('hills'));
    sun.position = RISES;
    reveal(sun, 0.8);
    loop(sun, '阳光明媚');
    sun.run(together(bezierTo(SECONDS.dries, SKY), by(SECONDS.dries, { angle: 180 })));
    becomes(roleNode.need('晒干前ticket'), roleNode.need('晒干后'), SECONDS.dries - 0.8);
    this.scheduleOnce(() => {
      hush(sun);
      fade(sun, 0.5);
      this.finish('晒干后');
    }, SECONDS.dries);
  }

  warmUp(): void {
    loop(this.roleNode.need('茶节点'), '蒸汽');
  }

  /** The more is stirred, the hotter it gets. */
  flare(share: number): void {
    if (share < (FLARES[this.flares] ?? Infinity)) return;
    if (this.flares === 0) reveal(this.roleNode.need('anim1'), 0.6);
    this.flares += 1;
    Lite.audio?.playAudio('火焰');
  }

  private pour(): void {
    const { glass, kettle } = this;
    const stream = this.served.need('stream');
    const water = glass.need('water');
    const fill = (): void => {
      Lite.audio?.playAudio('倒茶');
      stream.active = true;
      rise(water, SECONDS.pours);
      openUp(glass.need('leaves').children);
    };
    kettle.run(
      to(0.4, { angle: 24 }, sineOut),
      call(fill),
      wait(SECONDS.pours),
      call(() => (stream.active = false)),
      to(0.3, { angle: 0 }),
      by(0.5, { x: 900 }),
    );
    this.scheduleOnce(() => reveal(glass.need('amber'), 1.6), SECONDS.pours + 0.6);
  }
}
