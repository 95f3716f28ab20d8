import { BladeTool, type BladeRow } from '../../gameform/care/blade-tool';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { Scissors } from '../../gameform/care/scissors';

/** Slender tools lie the other way round: in the hand their tips point to the left. */
const heldAngle = 130;

export const tools: Record<string, ToolRow | BladeRow> = {
  剪刀_10: { is: Scissors, atRest: ['look'], inHand: ['anim'], clip: { name: '剪刀' }, sheds: { name: 'beard', type: 1, at: [0, -30] } },
  电动剃须刀_5: {
    heldAngle: -90,
    atRest: ['look'],
    inHand: ['anim'],
    clip: { name: '电动剃须刀' },
    sheds: { name: 'beard', type: 2, at: [0, -50] },
  },
  剃须泡沫_6: { atRest: ['盖子'], clip: { name: '泡沫清洁' }, effect: { name: 'ef_010', onlyNear: true } },
  剃须刀_4: { is: BladeTool, clip: { name: '刮' }, spares: { names: ['脸部'], share: 0.5, butOn: 'ticket1' } },
  挤痘针_1: { heldAngle },
  挤痘器_2: { heldAngle, clip: { name: '刮黑头' } },
  面签棒_3: { heldAngle, clip: { name: '涂抹保湿霜' } },
  洗面奶_9: { clip: { name: '涂洗面奶' }, effect: { name: 'ef_004', onlyNear: true } },
  毛巾_8: { clip: { name: '擦脸' } },
  爽肤水_7: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'ef_penwu', at: [110, 0] } },
};
