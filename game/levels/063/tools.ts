import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  清洁剂: { reach: [-70, 0], clip: { name: '喷雾', fromStart: true, staysOn: true }, effect: { name: 'ef_001', scale: 0.5 } },
  海绵擦: { clip: { name: '毛巾擦' } },
  刷子: { heldAngle: -45, clip: { name: '清洁刷' }, effect: { name: 'saohui', onlyNear: true, behind: true } },
  蓝光: { heldAngle: -45, clip: { name: '电焊' }, effect: { name: 'dianhan', onlyNear: true } },
};
