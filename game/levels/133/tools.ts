import type { ToolRows } from '../../gameform/tools/tool-row';
import { Eggs } from './eggs';
import { Spreader } from './spreader';

/** Whatever is spread on a hot griddle. */
const steams = { name: 'level133Steam', onlyNear: true, behind: true } as const;

export const tools: ToolRows = {
  油擦子: { clip: { name: '毛巾擦' } },
  // A ladle full of batter.
  面糊勺: { pours: { colour: 0xfdeccb, tilt: 50, drop: 40, seconds: [0.2, 0.6, 0.15] } },
  // A flat stick on a peg, like a propeller. It is there only when it is due, and so are papers and pancake.
  竹蜻蜓: { is: Spreader, clip: { name: '推' }, effect: steams, misuse: 'never' },
  鸡蛋: { is: Eggs, draws: 'egg' },
  酱勺: { clip: { name: '涂抹保湿霜' }, effect: steams },
  芝麻勺: { heldAngle: 140, clip: { name: '倒粉状' }, effect: { name: 'level133Sesame' } },
  包装纸: { misuse: 'never' },
  煎饼: { misuse: 'never' },
};
