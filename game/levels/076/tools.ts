import { stepItems } from '../../gameform/steps/step-item';
import { StepPut, type StepPutRow } from '../../gameform/steps/step-put';
import { StepTool, type StepToolRow } from '../../gameform/steps/step-tool';

const tools: Record<string, StepToolRow> = {
  唇膏笔: { clip: { name: '刮黑头' } },
  喷雾: {
    passes: '脸',
    along: { 4: ['dew'] },
    reach: [-110, 0],
    clip: { name: '喷雾', fromStart: true, staysOn: true },
    effect: { name: 'ef_001', behind: true },
  },
  粉底刷: { melts: '粉底液滴', clip: { name: '刮黑头' } },
  画眉: { clip: { name: '刮黑头' } },
  眼影: { picks: true, clip: { name: '毛巾擦' } },
  腮红: { picks: true, clip: { name: '毛巾擦' }, goal: { painted: 80 } },
  口红: { clip: { name: '刮黑头' } },
};

const puts: Record<string, StepPutRow> = {
  神仙水: { drips: true, sound: '挤粉底液', held: -35 },
  眼膜: {},
  美瞳: { sound: '戴美瞳' },
  粉底液: { drips: true, sound: '挤粉底液', held: 125, atRest: ['盖子'] },
  睫毛: {},
  耳环: {},
};

export const level76Item1 = stepItems(tools, StepTool);
export const level76ItemPut = stepItems(puts, StepPut);
