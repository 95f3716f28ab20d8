import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

const water: ToolRow = { pours: { colour: 0xa9dcf0, tilt: 62, drop: 60, seconds: [0.4, 1.2, 0.3], clip: '倒水' } };

export const tools: ToolRows = {
  tools篮子: { pours: { colour: 0xf0cd78, flow: 'pieces', tilt: 50, drop: 60, seconds: [0.3, 0.7, 0.3], clip: '倒物品' } },
  tools水桶: water,
  tools推子: { clip: { name: '推' } },
  tools锅盖: {},
  tools小麦粉: { turnsOver: true, clip: { name: '倒粉状', fromStart: true }, effect: { name: 'level129Flour' } },
  tools手套: { clip: { name: '翻滚' } },
  tools盐: { pours: { colour: 0xffffff, flow: 'powder', tilt: 120, drop: 60, seconds: [0.3, 1, 0.3], clip: '倒粉状' }, lasts: true },
  tools棍: { clip: { name: '搅拌' } },
  tools篓子: {},
  tools打捞桶: { grips: '水', keepsLoad: true },
};
