import type { TouchEvent } from '../../../engine';
import { rubs } from '../../gameform/tools/motions';
import type { RowData } from '../../gameform/tools/row-tool';
import { dryer, sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It is for cloth alone, and must not touch anything else. */
class ClothTool extends WorkTool {
  override setData(data: RowData): void {
    super.setData(data);
    this.rules = { ...this.rules, spares: 'all' };
  }
}

/** … nor even be moved beside it. */
class Detergent extends ClothTool {
  override onTouchStart(event: TouchEvent): void {
    const hasWork = this.steps.some(({ tool }) => tool === this.node.name);
    this.rules = { ...this.rules, misuse: hasWork ? 'touched' : 'moved' };
    super.onTouchStart(event);
  }
}

export const tools: ToolRows = {
  吹风机_1: {
    is: ClothTool,
    ...dryer('chuifengji'),
  },
  清洁液_2: sprayer({ clip: '清洁剂' }),
  海绵擦_3: { clip: { name: '毛巾擦' }, foam: { name: 'bubble83Node', on: 'ticket1' } },
  高压水枪_4: { clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level83Shui' } },
  刷子_5: { is: ClothTool, clip: { name: '清洁刷' }, moves: rubs },
  洗衣液_6: {
    is: Detergent,
    heldAngle: 145,
    clip: { name: '毛巾擦' },
    effect: { name: 'xiyifen', angle: -145, scale: 1.3, onlyNear: true },
  },
  抹布_7: { clip: { name: '毛巾擦' } },
};
