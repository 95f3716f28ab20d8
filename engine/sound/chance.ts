/** The chance inside a sound. It is fixed by its seed and apart from the game's, so a clip always sounds the same. */
export class Chance {
  constructor(private state: number) {
    this.state = (Math.imul(state + 1, 0x9e3779b1) ^ 0x5bd1e995) | 1;
  }

  /** Between -1 and 1, as loud as white noise gets. */
  next(): number {
    this.state ^= this.state << 13;
    this.state ^= this.state >>> 17;
    this.state ^= this.state << 5;
    return this.state / 2147483648;
  }
}
