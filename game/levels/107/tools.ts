import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { Step } from '../../gameform/course/step';
import type { levelMap107 } from './map';
import { cubes, recipes } from './recipes';

/** Every seal is made at the same places: wrong there is only what this one has no use for, once it is let go. */
class DeskTool extends WorkTool<levelMap107> {
  override get steps(): readonly Step[] {
    const isFree = this.due.length > 0 || !this.map.minds(this.node.name);
    return isFree ? [] : super.steps;
  }
}

const all = (name: string, count: number, row: ToolRow): ToolRows =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${name}${index + 1}`, { is: DeskTool, misuse: 'laid', ...row }]));

export const tools: ToolRows = {
  ...all('方块', cubes.length, { draws: 'cube' }),
  ...all('印章', recipes.length, {}),
  ...all('笔', 2, { clip: { name: '铅笔涂' } }),
  勺子: { is: DeskTool },
  封蜡: { is: DeskTool },
};
