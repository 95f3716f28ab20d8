import type { MakeableClass } from '../../../engine';
import { USUAL_RULES, type ToolRow, type ToolRules } from './tool-row';
import { WorkTool } from './work-tool';

export type ToolRows = Readonly<Record<string, ToolRow>>;

const IDLE: ToolRow = { works: {} };

/** A level's tools as one class: what each does goes by its node's name. Tests find the rows on the class. */
export function toolsByName(
  rows: ToolRows,
  rules: Partial<ToolRules> = {},
  base: abstract new () => WorkTool = WorkTool,
): MakeableClass<WorkTool> & { rows: ToolRows } {
  return class extends base {
    static readonly rows = rows;
    protected override readonly rules = { ...USUAL_RULES, ...rules };
    protected override get row(): ToolRow {
      return rows[this.node.name] ?? IDLE;
    }
  };
}
