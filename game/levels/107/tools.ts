import type { TouchEvent } from '../../../engine';
import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { Step } from '../../gameform/course/step';
import type { levelMap107 } from './map';
import { cubes, recipes } from './recipes';

/** Every seal is made at the same places: wrong there is only what this one has no use for. */
class DeskTool extends WorkTool<levelMap107> {
  /** Each cube goes in once: who brings it again doesn't go on with something. */
  override onTouchStart(event: TouchEvent): void {
    if (this.map.lastTool === this.node.name) this.map.lastTool = '';
    super.onTouchStart(event);
  }

  override get steps(): readonly Step[] {
    const isFree = this.due.length > 0 || !this.map.minds(this.node.name);
    return isFree ? [] : super.steps;
  }
}

const all = (name: string, count: number, row: ToolRow): ToolRows =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`${name}${index + 1}`, { is: DeskTool, ...row }]));

export const tools: ToolRows = {
  // Over the spoon or the wax one may still think better of it.
  ...all('方块', cubes.length, { draws: 'cube', misuse: 'laid' }),
  ...all('印章', recipes.length, { misuse: 'laid' }),
  ...all('笔', 2, { clip: { name: '铅笔涂' } }),
  // Nothing comes out of it before all of it has melted.
  勺子: { misuse: 'never', waits: true },
  封蜡: {},
};
