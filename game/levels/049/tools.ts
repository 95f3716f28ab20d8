import type { Node } from '../../../engine';
import { levelStageToolItem } from '../../gameform/stage/stage-tool-item';
import { toolsByName, type ToolRows } from '../../gameform/tools/tools-by-name';
import type { levelMap49 } from './map';

const TAKEN_APART = 3;
/** From the mouth of the water gun to where the water lands. */
export const JET = 64;
const foam = { name: 'bubbleNode', on: 'ticket4', room: 30 };
const spray = { name: 'ef_001', scale: 0.8, onlyNear: true };

/** By step: the fridge (2 to 6), four shelves, two drawers, the box of the door (33 to 35) and the wall. */
const rows: ToolRows = {
  铲子_2: { works: { 2: 'ticket2', 3: 'ticket3', 4: 'ticket3', 10: 'ticket2' }, held: -45, clip: { name: '铲子' } },
  清洁剂_3: {
    works: { 5: 'ticket4', 33: 'ticket4' },
    held: -45,
    clip: { name: '清洁剂' },
    effect: spray,
    foam: { ...foam, on: 'ticket5', room: 44, type: 1, scale: { 5: 0.5, 33: 0.3 } },
  },
  海绵擦_4: {
    works: { 6: 'ticket5', 28: 'ticket4', 31: 'ticket4', 34: 'ticket5' },
    along: { 28: ['ticket7'], 31: ['ticket7'] },
    held: -45,
    clip: { name: '毛巾擦' },
  },
  清洁剂_5: {
    works: { 7: 'ticket7', 12: 'ticket7', 17: 'ticket7', 22: 'ticket7', 27: 'ticket7', 30: 'ticket7' },
    held: -45,
    goal: { cells: 55 },
    clip: { name: '清洁剂' },
    effect: spray,
    foam: { ...foam, type: 1, scale: 0.3 },
  },
  水管_6: {
    works: { 11: 'ticket6', 16: 'ticket6', 21: 'ticket6', 26: 'ticket6', 29: 'ticket6', 32: 'ticket6', 35: 'ticket6' },
    held: -45,
    goal: { cells: 45 },
    clip: { name: '水枪冲洗' },
    reach: [0, JET],
    effect: { name: 'level49Shui', angle: 45, onlyNear: true },
  },
  刷子_7: { works: { 15: 'ticket5', 20: 'ticket5', 25: 'ticket5' }, held: -45, goal: { cells: 55 }, clip: { name: '小刷子' } },
  毛巾_8: { works: { 36: 'ticket8' }, held: -45, clip: { name: '毛巾擦' } },
  清洁刷_9: {
    works: { 8: 'ticket7', 13: 'ticket7', 18: 'ticket7', 23: 'ticket7' },
    held: -90,
    goal: { cells: 55 },
    clip: { name: '清洁刷' },
    effect: { name: 'ef_010', angle: 90, scale: 0.5, behind: true, onlyNear: true },
    foam: { ...foam, type: 4, scale: 0.42 },
  },
  刮水器_10: { works: { 9: 'ticket4', 14: 'ticket4', 19: 'ticket4', 24: 'ticket4' }, held: -90, clip: { name: '刮水器' } },
};

/** The ice lies behind the drawers of the freezer: it is in reach when both are out, and nothing is scraped before. */
abstract class FridgeTool extends levelStageToolItem {
  protected override layersOf(step: number): readonly Node[] {
    return this.isShut(step) ? [] : super.layersOf(step);
  }

  protected override accompany(isNear: boolean): void {
    if (!this.isShut(this.currentStep)) super.accompany(isNear);
  }

  private isShut(step: number): boolean {
    return step === TAKEN_APART && !(this.stageMap as levelMap49).isFreezer;
  }
}

export const level49Item = toolsByName(rows, { goal: { painted: 80, wiped: 8 }, cell: 75 }, FridgeTool);
