const GUARD = 'guard';

/** The browser's "back" leaves the page. A guard, one more entry in its history, is used up first. */
export const backButton = {
  /** Runs when the guard was used up. When the answer is false, the page is left after all. */
  onBack(answer: () => boolean): void {
    globalThis.addEventListener?.('popstate', () => {
      if (answer()) backButton.guard();
      else history.back();
    });
  },

  guard(): void {
    const { history } = globalThis;
    if (history && history.state !== GUARD) history.pushState(GUARD, '');
  },
};
