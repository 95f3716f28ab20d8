/** What goes wrong between the game and the backend. */
export class Exception extends Error {
  override toString(): string {
    return this.message;
  }
}
