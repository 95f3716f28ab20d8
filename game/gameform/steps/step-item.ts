import type { MakeableClass, Node } from '../../../engine';
import { pointOut } from '../tools/guide';
import type { ToolData } from '../tools/level-tool-item';
import { isNear } from '../tools/contact';
import type { ToolRow, ToolRules } from '../tools/tool-row';
import { toolsByName } from '../tools/tools-by-name';
import { WorkTool } from '../tools/work-tool';

export interface StepData extends ToolData {
  /** The one at which it is due. */
  step: number;
  /** The layers that it works, or the places that it fills. */
  targetNodeArr: Node[];
  boxNode: Node;
}

/** A tool's own row; when it is due and on what it works, the level's table says. */
export type StepItemRow = Omit<ToolRow, 'works'>;

const RULES: Partial<ToolRules> = { goal: { painted: 95, wiped: 5 }, near: [0.5, 0.5], used: [0.5, 0.5] };
/** Seconds after which a tool that is held, but not at its work, is shown the way again. */
const REMINDER = 1.4;

/** What tools and things of a level with a step table have in common. */
export abstract class StepItem extends WorkTool<StepData> {
  protected targets: readonly Node[] = [];
  private ownStep = -1;

  override setData(data: StepData): void {
    this.targets = data.targetNodeArr;
    this.ownStep = data.step;
    super.setData(data);
    this.schedule(this.remind, REMINDER);
  }

  /** Where it has to go next. */
  protected get goals(): readonly Node[] {
    return this.layersOf(this.currentStep);
  }

  protected override get isDue(): boolean {
    return this.currentStep === this.ownStep;
  }

  protected override layersOf(step: number): readonly Node[] {
    return step === this.ownStep ? this.targets : [];
  }

  protected override guarded(): readonly Node[] {
    return this.targets;
  }

  protected override showWay(): void {
    for (const goal of this.goals) pointOut(goal);
  }

  protected meets(place: Node): boolean {
    return isNear(this.tip, place, 0.5, 0.5);
  }

  private readonly remind = (): void => {
    if (this.isHeld && this.isDue && !this.goals.some((goal) => this.meets(goal))) this.showWay();
  };
}

/** Like `toolsByName`, for tools whose work stands in the step table. */
export function stepItems(
  rows: Readonly<Record<string, StepItemRow>>,
  base: abstract new () => StepItem,
  rules: Partial<ToolRules> = {},
): MakeableClass<StepItem> {
  const whole = Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, { works: {}, ...row }]));
  return toolsByName(whole, { ...RULES, ...rules }, base) as MakeableClass<WorkTool> as MakeableClass<StepItem>;
}
