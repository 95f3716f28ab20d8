import { DipTool } from '../../steps/dip-tool';
import { PutTool, type PutRow } from '../../steps/put-tool';
import type { ToolRow } from '../../tools/tool-row';
import type { dressingTableMap } from './map';

/** Until it is where it belongs. */
const LANDS = 0.3;

/** Whoever gets something into the eye blinks. */
class Lens extends PutTool<dressingTableMap> {
  protected override fill(...lens: Parameters<PutTool['fill']>): void {
    super.fill(...lens);
    const { map } = this;
    map.scheduleOnce(() => map.face.lids.blink(), LANDS);
  }
}

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  神仙水: { is: PutTool, drips: true, sound: '挤粉底液', heldAngle: -35 },
  眼膜: { is: PutTool },
  唇膏笔: { clip: { name: '刮黑头' } },
  喷雾: { reach: [-110, 0], clip: { name: '喷雾', fromStart: true, staysOn: true }, effect: { name: 'ef_001', behind: true } },
  美瞳: { is: Lens, sound: '戴美瞳' },
  粉底液: { is: PutTool, drips: true, sound: '挤粉底液', heldAngle: 125, atRest: ['盖子'] },
  粉底刷: { melts: '粉底液滴', clip: { name: '刮黑头' } },
  画眉: { clip: { name: '刮黑头' } },
  眼影: { is: DipTool, clip: { name: '毛巾擦' } },
  睫毛: { is: PutTool },
  腮红: { is: DipTool, clip: { name: '毛巾擦' } },
  口红: { clip: { name: '刮黑头' } },
  耳环: { is: PutTool },
};
