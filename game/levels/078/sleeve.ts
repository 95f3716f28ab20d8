import { by, sineInOut, to, together, type Action, type Point } from '../../../engine';
import { ComesOff } from '../../gameform/items/comes-off';

/** A soft mould sits tight: it only gives way upwards, and what was cast in it comes to light from below. */
export class Sleeve extends ComesOff {
  override way = 90;
  override goes = 'up' as const;
  override clip = '戴美瞳';

  protected override lengthOf({ y }: Point): number {
    return y;
  }

  protected override follow({ y }: Point): void {
    this.node.position = { x: this.home.x, y: this.home.y + Math.max(0, y) };
  }

  /** It stays as high as it was pulled, and shows where it does give way. */
  protected override stay(): void {
    const { node, home } = this;
    this.way -= node.y - home.y;
    this.home = node.position;
    this.scheduleOnce(() => !this.isOff && this.beckon(), 0.3);
  }

  protected override flight(): Action {
    return together(by(0.9, { y: 190 }, sineInOut), to(0.9, { opacity: 0 }, sineInOut));
  }
}
