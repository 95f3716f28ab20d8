/** Work that pauses after every small piece, so that it can be spread over frames. */
export type Work<Result = void> = Generator<void, Result>;

export function finish<Result>(work: Work<Result>): Result {
  for (;;) {
    const step = work.next();
    if (step.done) return step.value;
  }
}
