import { by, sequence, to, together, type Action } from '../../../engine';
import { ComesOff } from '../../gameform/items/comes-off';

/** Out of its case first, and then away. */
export class Earbud extends ComesOff {
  override by = 'either' as const;
  override goes = 'up' as const;

  protected override flight(): Action {
    return sequence(together(by(0.3, { y: 250 }), to(0.3, { scale: 1.2 })), by(0.5, { x: -1000, y: -250 }));
  }
}
