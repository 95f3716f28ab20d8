import { forever, to } from '../../../engine';
import { Scissors } from '../../gameform/care/scissors';
import { PutTool, type PutRow } from '../../gameform/steps/put-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { TapeTool } from './tape-tool';

const dabs = forever(to(0.2, { scale: 1.1 }), to(0.2, { scale: 1 }), to(0.2, { scale: 0.9 }));

export const tools: Readonly<Record<string, ToolRow | PutRow>> = {
  剪刀: { is: Scissors, atRest: ['look'], inHand: ['anim'], clip: { name: '剪刀' }, sheds: { name: 'toufa', type: 1, at: [0, -30] } },
  推子: {
    heldAngle: -90,
    atRest: ['look'],
    inHand: ['anim'],
    clip: { name: '电动剃须刀', fromStart: true, staysOn: true },
    sheds: { name: 'toufa', type: 2, at: [0, -50] },
  },
  /** A brush for teeth that have known nothing but coconuts. */
  磨牙棒: { clip: { name: '磨砂纸' } },
  擦脸纸: { draws: 'tissue', clip: { name: '毛巾擦' } },
  遮瑕膏: { clip: { name: '刮黑头' } },
  /** Cream in a cushion, and its puff. */
  气垫: { draws: 'puff', moves: dabs, clip: { name: '粉扑' } },
  眉笔: { clip: { name: '涂抹保湿霜' } },
  胶带: { is: TapeTool, draws: 'strip', leans: true, sound: '胶带', lasts: true },
  /** Balm for dry lips. */
  口红: { clip: { name: '涂抹保湿霜' } },
  衣服: { is: PutTool },
  帽子: { is: PutTool },
};
