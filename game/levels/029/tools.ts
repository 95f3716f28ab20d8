import { BladeTool, type BladeRow } from '../../gameform/care/blade-tool';
import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { Swab } from './swab';
import { each } from './wounds';

export const tools: Record<string, ToolRow | BladeRow | PutRow> = {
  毛巾_1: { clip: { name: '毛巾擦' } },
  剃毛刀_2: {
    is: BladeTool,
    heldAngle: -90,
    atRest: ['look'],
    inHand: ['anim'],
    clip: { name: '剃毛', fromStart: true },
    effect: { name: 'mao', onlyNear: true },
    spares: { names: each('伤口'), share: 0.25 },
  },
  棉球_3: { clip: { name: '护脚膏' } },
  药水_4: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'penwu_bai', at: [100, 0] } },
  棉签_5: { is: Swab, heldAngle: 130, clip: { name: '涂抹保湿霜' } },
  创口贴_6: { is: PutTool, leans: true, sound: '创口贴', misuse: 'touched' },
  香波_7: {
    heldAngle: 135,
    turnsOver: true,
    clip: { name: '泡沫清洁' },
    effect: { name: 'paomo', onlyNear: true },
    foam: { name: 'level29Bub', on: 'ticket6' },
  },
  食物_8: { is: PutTool, misuse: 'never' },
};
