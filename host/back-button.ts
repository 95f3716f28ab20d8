/** Kept in the browser's history entries, where no full or forbidden storage can lose it. */
export interface PageState {
  isGuard?: boolean;
  /** What the page was loaded anew for. */
  restartedFor?: readonly string[];
}

export const pageState = (): PageState => (globalThis.history?.state as PageState | null) ?? {};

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
    if (!pageState().isGuard) globalThis.history?.pushState({ ...pageState(), isGuard: true }, '');
  },
};
