import type { Node } from '../../../../engine';
import type { Step } from '../../course/step';

/** A way to work with a tool, for the steps that ask for it: `WorkTool` says when. */
export interface Hand {
  /** It does the rest by itself, and heeds no finger. */
  readonly isBusy?: boolean;
  /** Where it has to go now. */
  goals(step: Step): readonly Node[];
  /** At every move, and every moment in which it is held. */
  work(step: Step): void;
  /** It is let go. */
  judge(step: Step): void;
  /** Whatever it was doing ends. */
  stop?(): void;
}
