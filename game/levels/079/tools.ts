import { rubs } from '../../gameform/tools/motions';
import type { RowData } from '../../gameform/tools/row-tool';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import { WaterGun } from './water-gun';

/** It can spoil nothing but screws. */
class Screwdriver extends WorkTool {
  override setData(data: RowData): void {
    super.setData(data);
    this.rules = { ...this.rules, spares: 'own' };
  }
}

export const tools: ToolRows = {
  清洁剂: sprayer(),
  刷子: { clip: { name: '清洁刷' }, moves: rubs },
  水枪: { is: WaterGun, clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level79Shui' } },
  螺丝刀: { is: Screwdriver, heldAngle: 0 },
  洗衣液: { turnsOver: true, clip: { name: '倒溶液' } },
  圆刷子: { clip: { name: '清洁刷' }, moves: rubs },
  海绵擦: { clip: { name: '毛巾擦' } },
};
