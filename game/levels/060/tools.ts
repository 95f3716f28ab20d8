import { dryer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  洗衣粉: { heldAngle: 145, clip: { name: '毛巾擦' }, effect: { name: 'xiyifen', at: [0, -46], angle: -145, onlyNear: true } },
  刷子: { heldAngle: 180, clip: { name: '清洁刷' }, foam: { name: 'level60Bub', on: 'ticket8' } },
  花洒: {
    reach: [-130, -180],
    clip: { name: '泡沫花洒', fromStart: true },
    effect: { name: 'level60Huasa', at: [50, 80], behind: true },
    feedsWater: true,
  },
  洗衣液: { heldAngle: 145, clip: { name: '洗衣液', staysOn: true }, atRest: ['logoNew'] },
  香皂: { clip: { name: '毛巾擦' } },
  漂白剂: {
    heldAngle: 145,
    reach: [-70, -80],
    clip: { name: '喷雾', fromStart: true, staysOn: true },
    effect: { name: 'ef_001', angle: -90, scale: 0.5, behind: true },
  },
  吹风机: dryer('level60Chuifengji'),
  烫斗: { clip: { name: '熨斗' }, effect: { name: 'yundou_zhengqi', at: [-282, -133], behind: true, onlyNear: true } },
};
