import { rubs } from '../../gameform/tools/motions';
import { dryer, sprayer } from '../../gameform/tools/stock';
import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

const gun: ToolRow = { clip: { name: '喷雾', fromStart: true }, effect: { name: 'level110Huasa' } };
const brush: ToolRow = { clip: { name: '清洁刷' }, moves: rubs };

export const tools: ToolRows = {
  铲子: { heldAngle: -30, clip: { name: '铲石头' } },
  洗衣液: { pours: { colour: 0xa98af0, tilt: 75, drop: 60, clip: '倒入' } },
  洗衣粉: { pours: { colour: 0xffffff, flow: 'powder', tilt: 75, drop: 60, clip: '毛巾擦' } },
  刷子: brush,
  打磨机: { clip: { name: '打磨机' }, foam: { name: 'level110Bub', on: 'ticket8' } },
  水枪: gun,
  刷子1: brush,
  刷子2: brush,
  水枪1: gun,
  吹风机: dryer('level110Chuifengji'),
  染剂: sprayer({ mist: 'penwu_926' }),
};
