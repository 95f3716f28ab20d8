import type { TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { rubs } from '../../gameform/tools/motions';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';

/** It is struck as it is taken. */
class Match extends WorkTool {
  override onTouchStart(event: TouchEvent): void {
    const wasHeld = this.isHeld;
    super.onTouchStart(event);
    if (this.isHeld && !wasHeld) Lite.audio?.playAudio('点火');
  }
}

export const tools: ToolRows = {
  knife: { clip: { name: '刮灰' }, moves: rubs, effect: { name: 'level77Chips', onlyNear: true } },
  shaozi: { clip: { name: '搅拌ban' } },
  gaizi: { clip: { name: '压灰' } },
  chuzi: { clip: { name: '刷灰' }, moves: rubs },
  dayin: {},
  xiao: { pours: { colour: 0x9c5c32, flow: 'powder', tilt: 60, clip: '倒灰' } },
  dao: { clip: { name: '刮灰' } },
  gunzi: { is: Match, clip: { name: '燃烧', fromStart: true, staysOn: true }, inHand: ['flame'] },
  lugai: {},
};
