import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import { dryer } from '../../gameform/tools/stock';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { Bottle, type BottleRow } from './bottle';
import { Duck } from './duck';

/** They stand in a wet place. */
const atRest = ['水渍'];
const bottle = { is: Bottle, atRest, turnsOver: true } as const;

export const tools: Record<string, ToolRow | BottleRow | PutRow> = {
  鸭子_1: { is: Duck, atRest },
  刷子_2: { atRest, clip: { name: '刷猫' }, effect: { name: 'ef_008', onlyNear: true } },
  泡沫液_3: { ...bottle, shows: ['texture/沐浴露按下', 'texture/沐浴露'], drop: 1 },
  护毛素_4: { ...bottle, shows: ['texture/护毛素按下', 'texture/护毛素'], drop: 0 },
  花洒_5: {
    atRest,
    reach: [-130, -180],
    clip: { name: '泡沫花洒', fromStart: true, staysOn: true },
    effect: { name: 'huasa', at: [50, 80], behind: true },
  },
  // One of the pile, spread out.
  毛巾_6: { atRest: [...atRest, 'look'], inHand: ['spread'], clip: { name: '擦干' } },
  吹风机_7: {
    atRest: [...atRest, 'look'],
    inHand: ['logo1'],
    ...dryer('chuifengji'),
  },
  衣服1_8: { is: PutTool },
  衣服2_8: { is: PutTool },
};
