import { dressingTableMap } from '../../gameform/care/dressing-table/map';
import type { WinEnding } from '../../gameform/level/ending';

export class levelMap76 extends dressingTableMap {
  /** Somebody wants a picture of this. */
  protected override get win(): WinEnding {
    return { cat: { plays: 'photographs', after: 1.2 }, result: 5 };
  }
}
