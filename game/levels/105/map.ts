import { backOut, call, clock, hide, sineInOut, to, type Node } from '../../../engine';
import { courseMap } from '../../gameform/course/course-map';
import { Face } from '../../gameform/care/face';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { course } from './course';
import { tools } from './tools';

const TONGUE = { out: 2, back: 2 };
/** Drawn back, it is as wide and as flat as the one that rests in the mouth, and lies over it. */
const AT_REST = { y: -58, scaleX: 0.82, scaleY: 0.34 };

export class levelMap105 extends courseMap {
  leftovers!: Node;
  pool!: Node;
  tartar!: Node;
  tongue!: Node;
  near!: Node;
  boy!: Node;
  /** On a tooth. */
  flash!: Node;
  rays!: Node;
  /** So many pieces swim already. */
  rinsed = 0;
  /** By then the pool stands still. */
  private stillAt = 0;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never', brush: 110, cell: 110 } as const;

  protected override get win(): WinEnding {
    const { back } = TONGUE;
    return {
      scene: [
        { after: back, does: () => openInto('gleam', this.view, () => this.showFace()) },
        { after: back + 1, does: () => this.shine() },
      ],
      cat: { plays: 'dazzled', after: back + 0.8 },
      after: back + 0.5,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  /** How full the mouth is, from 0 to 1. */
  fill(share: number, seconds: number): void {
    const { pool } = this;
    if (!pool.active) pool.y = -pool.height;
    pool.active = true;
    this.stillAt = clock.now() + seconds * 1000;
    pool.run(to(seconds, { y: (share - 1) * pool.height }, sineInOut), ...(share === 0 ? [hide] : []));
  }

  /** There has to be enough to suck up. */
  letFill(): void {
    this.keepBusy(Math.max(0, this.stillAt - clock.now()) / 1000);
  }

  washAway(): void {
    for (const lump of this.tartar.children) fade(lump, 1);
  }

  stickOut(): void {
    const { tongue } = this;
    const { y } = tongue;
    Object.assign(tongue, AT_REST);
    reveal(tongue, 0.2);
    this.keepBusy(TONGUE.out);
    tongue.run(to(TONGUE.out, { y, scaleX: 1, scaleY: 1 }, backOut));
  }

  drawBack(): void {
    this.tongue.run(
      to(TONGUE.back - 0.3, AT_REST, sineInOut),
      call(() => fade(this.tongue, 0.3)),
    );
  }

  private showFace(): void {
    this.near.active = false;
    this.boy.active = true;
    this.boy.getComponent(Face)!.look('delighted', 3);
  }

  /** Nobody can look at it for long. */
  private shine(): void {
    const { flash, rays } = this;
    for (const [light, scale] of [
      [flash, 1.1],
      [rays, 2.6],
    ] as const) {
      Object.assign(light, { active: true, scale: 0 });
      light.run(to(0.4, { scale, angle: 60 }, backOut), to(1.6, { angle: 110, scale: scale * 0.8 }, sineInOut));
    }
  }
}
