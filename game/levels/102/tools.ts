import type { ToolRow, ToolRows } from '../../gameform/tools/tool-row';

const shaken = (effect: string): ToolRow => ({
  turnsOver: true,
  reach: [0, -90],
  clip: { name: '倒粉状', fromStart: true },
  effect: { name: effect, scale: -1 },
});

export const tools: ToolRows = {
  刀: {},
  夹子: { keepsLoad: true },
  洗衣粉: shaken('level102Yan'),
  水管: { reach: [-96, -130], clip: { name: '水枪冲洗', fromStart: true }, effect: { name: 'level102Shui' } },
  火柴: { grips: '火柴摩擦' },
  孜然: shaken('level102Ziran'),
  辣椒: shaken('level102Lajiao'),
};
