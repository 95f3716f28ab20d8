import type { Node } from '../../../engine';
import { courseMap } from '../course/course-map';
import { toolsFrom } from '../course/step';
import { sweptAside, type LossEnding, type WinEnding } from '../level/ending';
import type { FingerHelp } from '../tools/finger-layer';
import { dropTools, throwOff } from '../tools/tool-change';

/** A level in which pieces are put on, layers painted and drops rubbed in. Its tools lie apart from the tray's panel. */
export abstract class levelStepMap extends courseMap {
  tools!: Node;
  /** What lies beside a tool, by the tool's name: palettes and stands. */
  boxNode!: Node;
  areaNode: Node | null = null;
  /** Shows how the finger rubs. */
  hand: Node | null = null;
  /** Drops that the finger rubs in. */
  protected readonly drops: readonly string[] = [];
  protected override readonly ownRules = { shown: 95, left: 5, near: [0.5, 0.5], used: [0.5, 0.5] } as const;

  protected override get win(): WinEnding {
    return { result: 5 };
  }
  protected override get loss(): LossEnding {
    const { showItemNode, hideItemNode, tools, boxNode, dropItemNode } = this;
    return sweptAside(showItemNode, hideItemNode, tools, boxNode, dropItemNode);
  }

  /** The steps done, and so the number of the one that is due. */
  get step(): number {
    return this.progress.done;
  }

  override get fingerHelp(): FingerHelp {
    return { hand: this.hand, drops: this.named(...this.drops) };
  }

  protected override equip(): void {
    super.equip(this.tools);
  }

  /** Only these tools lie on the tray, and what belongs to them. */
  protected override lay(step: number): void {
    const names = toolsFrom(this.progress.steps, step);
    const all = [...this.tools.children, ...this.boxNode.children];
    const known = all.filter(({ active }) => active);
    const isSeen = this.progress.done > 0;
    if (isSeen) for (const child of known) if (!names.includes(child.name)) throwOff(child);
    for (const child of all) child.active = names.includes(child.name);
    if (isSeen) dropTools(all.filter((child) => child.active && !known.includes(child)));
  }
}
