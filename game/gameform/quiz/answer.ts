/** Puts an answer together from the digits that are read. */
export class Answer {
  /** Of the answer that is being written. */
  private first: number | null = null;
  /** The end of a wrong answer: one digit too many must not spoil all that follow it. */
  private last: number | null = null;

  /** The answer, once it has as many digits as the right one; null before. */
  take(digit: number, expected: number): number | null {
    const { first, last } = this;
    this.clear();
    // The operator may have changed after a first digit: then this one counts alone.
    if (expected < 10) return digit;
    if (last !== null && last * 10 + digit === expected) return expected;
    if (first === null) {
      this.first = digit;
      return null;
    }
    this.last = digit;
    return first * 10 + digit;
  }

  clear(): void {
    this.first = null;
    this.last = null;
  }
}
