import { forever, sineInOut, to, type TouchEvent } from '../../../engine';
import { TowelTool } from '../../gameform/care/towel-tool';
import { refuse } from '../../gameform/items/feedback';
import type { ToolRows } from '../../gameform/tools/tool-row';

class HotTowel extends TowelTool {
  protected override readonly seconds = 2;

  /** Cold by now: nobody can do any harm with it. */
  override onTouchStart(event: TouchEvent): void {
    if (this.due.length > 0) super.onTouchStart(event);
    else refuse(this.node);
  }
}

const kneads = forever(to(0.25, { scaleX: 0.9, scaleY: 1.06 }, sineInOut), to(0.25, { scaleX: 1.06, scaleY: 0.94 }, sineInOut));

export const tools: ToolRows = {
  毛巾: { is: HotTowel, clip: { name: '毛巾热敷' } },
  手套: { clip: { name: '搓泥' }, effect: { name: 'level135Niba', onlyNear: true } },
  软膏: { turnsOver: false, clip: { name: '涂抹保湿霜' } },
  棉签: { clip: { name: '涂抹保湿霜' } },
  喷壶: { clip: { name: '喷雾', fromStart: true }, effect: { name: 'ef_001', at: [76, 0], scale: 0.6 } },
  精油: { pours: { colour: 0xf7b83c, tilt: 0, drop: 40, clip: '滴出精油' } },
  镊子: { clip: { name: '涂抹保湿霜' } },
  手套1: { clip: { name: '推拿' }, moves: kneads },
};
