import { toAndFro, type TouchEvent } from '../../../engine';
import { TowelTool } from '../../gameform/care/towel-tool';
import { refuse } from '../../gameform/items/feedback';
import { sprayer } from '../../gameform/tools/stock';
import type { ToolRows } from '../../gameform/tools/tool-row';

class HotTowel extends TowelTool {
  protected override readonly seconds = 2;

  /** Cold by now: nobody can do any harm with it. */
  override onTouchStart(event: TouchEvent): void {
    if (this.due.length > 0) super.onTouchStart(event);
    else refuse(this.node);
  }
}

const kneads = toAndFro(0.25, { scaleX: 0.9, scaleY: 1.06 }, { scaleX: 1.06, scaleY: 0.94 });

export const tools: ToolRows = {
  毛巾: { is: HotTowel, clip: { name: '毛巾热敷' } },
  手套: { clip: { name: '搓泥' }, effect: { name: 'level135Niba', onlyNear: true } },
  软膏: { turnsOver: false, clip: { name: '涂抹膏体' } },
  棉签: { clip: { name: '涂抹液体' } },
  喷壶: sprayer(),
  精油: { pours: { colour: 0xf7b83c, tilt: 0, drop: 40, clip: '滴出精油' } },
  镊子: { clip: { name: '橄榄油' } },
  手套1: { clip: { name: '推拿' }, moves: kneads },
};
