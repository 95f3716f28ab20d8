import { forever, together, to } from '../../../engine';
import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { Razor } from './razor';
import { ShadowBrush } from './shadow-brush';
import { Earrings, Eyewear } from './wear';

const dabs = forever(
  together(to(0.2, { angle: 40 }), to(0.1, { scale: 0.95 })),
  together(to(0.2, { angle: 50 }), to(0.1, { scale: 1.05 })),
);

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  刮刀: { is: Razor, clip: { name: '刮' }, sheds: { name: 'level117Bub', type: 1, at: [0, -30] } },
  /** Rollers for her fringe. */
  刘海卷: { is: PutTool, leans: true },
  梳子: { heldAngle: 45, clip: { name: '梳子' } },
  湿纸巾: { draws: 'tissue', clip: { name: '毛巾擦' } },
  /** A sponge in the shape of an egg. */
  美妆蛋: { moves: dabs, clip: { name: '粉扑' } },
  美瞳: { is: Eyewear, sound: '戴美瞳' },
  画眉: { clip: { name: '刮黑头' } },
  眼影: { is: ShadowBrush, clip: { name: '毛巾擦' } },
  睫毛: { is: Eyewear },
  口红: { clip: { name: '刮黑头' } },
  耳环: { is: Earrings },
};
