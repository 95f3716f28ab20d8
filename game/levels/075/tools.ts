import { rubs } from '../../gameform/tools/motions';
import { dryer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { HairDryer } from './hair-dryer';

export const tools: ToolRows = {
  镊子_2: { grips: '镊子夹' },
  梳子_3: { clip: { name: '刷头发' } },
  /** Shampoo. */
  洗发水_4: { grips: '挤沐浴露' },
  刷子_5: { clip: { name: '毛巾擦' }, moves: rubs, foam: { name: 'level75Bub', on: 'lather' } },
  花洒_6: { reach: [-100, -130], clip: { name: '泡沫花洒', fromStart: true }, effect: { name: 'huasa', at: [50, 80], behind: true } },
  毛巾_7: { clip: { name: '毛巾擦' }, moves: rubs },
  吹风机_8: {
    is: HairDryer,
    ...dryer('chuifengji'),
  },
};
