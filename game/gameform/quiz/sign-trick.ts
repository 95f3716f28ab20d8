import { random, type Component } from '../../../engine';
import { otherOperator, type Operator, type Problem } from './problem';

/** A change comes at once, or after so many seconds at most. */
const LATEST = 2;
const CHANCE = 0.5;

/** Changes the operator of the question that is due, unless that is answered before. */
export class SignTrick {
  /** After extra time, half of the questions stay as they are. */
  isMild = false;
  /** The operator that counts instead of the written one. */
  operator: Operator | null = null;
  private isLocked = false;

  constructor(
    private readonly owner: Component,
    private readonly tell: (operator: Operator) => void,
  ) {}

  plan(problem: Problem): void {
    this.drop();
    if (this.isMild && random() < CHANCE) return;
    const change = (): void => {
      if (this.isLocked) return;
      this.operator = otherOperator(problem);
      this.tell(this.operator);
    };
    this.change = change;
    const delay = Math.floor(random() * (LATEST + 1));
    if (delay === 0) change();
    else this.owner.scheduleOnce(change, delay);
  }

  /** An answer was complete before the change: the question stays as it is. */
  lock(): void {
    if (this.operator === null) this.isLocked = true;
  }

  /** Another question comes. */
  drop(): void {
    this.owner.unschedule(this.change);
    this.operator = null;
    this.isLocked = false;
  }

  private change = (): void => {};
}
