import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  酒精棉_1: { draws: 'pad', clip: { name: '毛巾擦' } },
  小刷子_2: { clip: { name: '小刷子' }, moves: rubs, stain: 'crumbs' },
  牙线_3: { clip: { name: '抠' }, moves: rubs },
  清洁液_4: { clip: { name: '挤水' } },
  毛巾_5: { clip: { name: '毛巾擦', staysOn: true } },
  刷子_6: { clip: { name: '清洁刷' }, moves: rubs },
  吹风机_7: { clip: { name: '烘干机', fromStart: true }, effect: { name: 'level99Air' } },
};
