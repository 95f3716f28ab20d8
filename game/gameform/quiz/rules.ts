/** What one quiz does in its own way. */
export interface QuizRules {
  /** A watched video gives this much more time. */
  extraSeconds: 30 | 60;
  /** The operator of a question may change after it has come up. */
  changesSigns: boolean;
  /** What stands at the end of the result: the time it took, or points out of a hundred. */
  score: 'time' | 'points';
}
