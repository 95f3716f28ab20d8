import { rubs } from '../../gameform/tools/motions';
import { dryer, sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  刷子: { clip: { name: '清洁刷' }, moves: rubs, effect: { name: 'level118Saohui', onlyNear: true, behind: true } },
  清洁剂: sprayer(),
  小刷子: { clip: { name: '清洁刷' }, moves: rubs },
  花洒: { reach: [-130, -180], clip: { name: '高压水枪', fromStart: true }, effect: { name: 'level118Shui', at: [50, 80], behind: true } },
  吹风机: dryer('level118Feng'),
  电焊: { clip: { name: '电焊' }, effect: { name: 'dianhan', onlyNear: true } },
};
