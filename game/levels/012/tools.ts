import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { Pliers } from './pull';

/** What sprays works to the left of its nozzle. */
const SPRAY = { name: 'ef_penwu', at: [64, 0] } as const;

export const tools: Record<string, ToolRow | PutRow> = {
  水枪_1: { clip: { name: '高压水枪', fromStart: true }, effect: { name: 'level12Shui' } },
  磨砂刀_2: { inHand: ['disc'], clip: { name: '打磨', fromStart: true }, effect: { name: 'ef_shalunji', onlyNear: true } },
  刮刀_3: { melts: '伤口', clip: { name: '修脚刀' }, effect: { name: 'ef_zhijia', onlyNear: true } },
  钳子_4: { is: Pliers },
  消毒液_5: { clip: { name: '喷雾', fromStart: true }, effect: SPRAY },
  药_6: { clip: { name: '喷雾', fromStart: true }, effect: SPRAY, foam: { name: 'bubbleNode', on: 'ticket6' } },
  绑带_7: { is: PutTool, sound: '绷带' },
};
