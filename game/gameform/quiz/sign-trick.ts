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
  private problem: Problem | null = null;

  constructor(
    private readonly owner: Component,
    private readonly tell: (operator: Operator) => void,
  ) {}

  plan(problem: Problem): void {
    this.drop();
    if (this.isMild && random() < CHANCE) return;
    this.problem = problem;
    const delay = Math.floor(random() * (LATEST + 1));
    if (delay === 0) this.change();
    else this.owner.scheduleOnce(this.change, delay);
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

  private readonly change = (): void => {
    if (this.isLocked || !this.problem) return;
    this.operator = otherOperator(this.problem);
    this.tell(this.operator);
  };
}
