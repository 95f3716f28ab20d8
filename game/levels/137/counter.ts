const HUNDRED_MILLION = 100_000_000;
/** Nobody taps so often: whoever goes on is carried along. */
const LEAPS: ReadonlyMap<number, number> = new Map([[200, 20_000_000], [20_000_200, 80_000_000]]); // prettier-ignore
const GIVES_IN = 80_000_200;

/** What the title asks for. As soon as that is done, it asks for more. */
export class Counter {
  count = 0;
  goal = 50;
  isDone = false;

  get isEndless(): boolean {
    return this.goal === HUNDRED_MILLION;
  }

  /** One more puff has arrived. */
  add(): void {
    if (this.isDone) return;
    this.count += 1;
    if (this.isEndless) this.count = LEAPS.get(this.count) ?? this.count;
    if (this.isEndless && this.count === GIVES_IN) this.askForOne();
    else if (this.count === this.goal) this.reach();
  }

  askForOne(): void {
    this.goal = 1;
    this.count = 0;
  }

  private reach(): void {
    if (this.goal === 1) this.isDone = true;
    else this.goal = HUNDRED_MILLION;
  }
}
