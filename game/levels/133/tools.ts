import type { ToolRows } from '../../gameform/tools/tool-row';

export const tools: ToolRows = {
  油擦子: { clip: { name: '毛巾擦' } },
  // A ladle full of batter.
  面糊勺: { pours: { colour: 0xfdeccb, tilt: 50, drop: 40, seconds: [0.2, 0.9, 0.2] } },
  // The T of two sticks that spreads it.
  竹蜻蜓: { clip: { name: '推' } },
  鸡蛋: { draws: 'egg' },
  酱勺: { clip: { name: '涂抹保湿霜' } },
  芝麻勺: { heldAngle: 140, clip: { name: '倒粉状' }, effect: { name: 'level133Sesame' } },
  包装纸: {},
  煎饼: {},
};
