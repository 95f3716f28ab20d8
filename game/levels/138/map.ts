import type { WinEnding } from '../../gameform/level/ending';
import { levelMap76 } from '../076/map';

/** Granny makes up for her golden wedding, and may have this dance. */
export class levelMap138 extends levelMap76 {
  protected override get win(): WinEnding {
    return {
      scene: [{ after: 1, enters: this.view.need('grandpa'), over: 'right' }],
      cat: { plays: 'dances', after: 1.8 },
      result: 4.5,
    };
  }
}
