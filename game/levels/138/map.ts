import { dressingTableMap } from '../../gameform/care/dressing-table/map';
import type { WinEnding } from '../../gameform/level/ending';

/** Granny makes up for her golden wedding, and may have this dance. */
export class levelMap138 extends dressingTableMap {
  protected override get win(): WinEnding {
    return {
      scene: [{ after: 1, enters: this.view.need('grandpa'), over: 'right' }],
      cat: { plays: 'dances', after: 1.8 },
      result: 5,
    };
  }
}
