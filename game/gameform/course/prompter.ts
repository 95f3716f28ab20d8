import { clock, touches, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut, gleamOver, hop, throb } from '../items/feedback';
import { removable } from './by-hand';
import type { courseMap } from './course-map';
import { layersIn, type Step } from './step';

/**
 * Seconds without a touch after which what is due is shown: sooner where the first mistake is the last, at the very
 * beginning for whoever has never won the level, and where no tool says what comes next.
 */
const PATIENCE = { usual: 10, strict: 2, newcomer: 4, bareHands: 4 };
/** What is due hops once as its step begins, and again for whoever hesitates. */
const CALL = { opening: 1.6, first: 0.9, every: 2.5, height: 14 };

/** Shows what is due to whoever begins, hesitates, or has done something else. */
export class Prompter {
  /** Its tool was let go before it was done. */
  leftUndone: Step | null = null;
  private hasErred = false;
  private touchesSeen = 0;
  private lastTouch = 0;

  constructor(private readonly map: courseMap) {}

  listen(): void {
    this.lastTouch = clock.now();
    this.map.schedule(this.wonder, CALL.every);
  }

  begin(step: Step): void {
    this.map.scheduleOnce(() => this.callFor(step), this.map.progress.done === 0 ? CALL.opening : CALL.first);
  }

  /** Something is done: what went wrong before no longer counts. */
  forget(): void {
    this.hasErred = false;
  }

  /** It costs nothing, but whoever took the wrong tool sees the right one in its light. */
  pointOut(): void {
    this.hasErred = true;
    this.callForDue();
  }

  /** Whoever has done something else sees what was due. */
  callForDue(): void {
    for (const step of this.map.dueHere) {
      const beckon = step.beckons ?? callOut;
      for (const thing of this.map.calling(step)) beckon(thing);
    }
  }

  /** The next tool is only shown to somebody who has erred or hesitates, or who thinks that its work is done. */
  get isWanted(): boolean {
    const { map } = this;
    const due = map.dueHere.filter((step) => !map.holdsUp(step));
    const now = clock.now();
    if (touches.count !== this.touchesSeen) {
      this.touchesSeen = touches.count;
      this.lastTouch = now;
    }
    if (map.isWaiting && due.length === 0) return false;
    if (this.leftUndone && due.includes(this.leftUndone)) return true;
    if (due.some(({ tool, lit = Boolean(tool) && map.rules.lit }) => lit)) return true;
    return this.hasErred || now - this.lastTouch > this.patience * 1000;
  }

  private get patience(): number {
    const { row, dueHere, progress } = this.map;
    if (!row?.isAllowError) return PATIENCE.strict;
    if (dueHere.every(({ tool }) => !tool)) return PATIENCE.bareHands;
    const isNew = progress.done === 0 && !Lite.data.getLevelStar(Lite.myGame.currentLevelId);
    return isNew ? PATIENCE.newcomer : PATIENCE.usual;
  }

  private readonly wonder = (): void => {
    const { map } = this;
    if (!map.isSettled && !map.isWaiting && this.isWanted) map.remind();
  };

  callFor(step: Step): void {
    const { map } = this;
    if (map.isSettled || !map.dueHere.includes(step)) return;
    for (const thing of map.calling(step)) {
      // Of what no tool does, a small movement alone tells too little.
      if (!step.tool && !step.beckons) gleamOver(thing);
      if (step.beckons) step.beckons(thing);
      else if (step.off) removable(thing).beckon();
      else if (step.taps) throb(thing);
      else hop(thing, CALL.height);
    }
  }

  /** What can show that a step is due: its tool, or what has to be tapped, taken off or put away. */
  thingsFor(step: Step): readonly Node[] {
    const { node, byHand, showItemNode, fingerHelp } = this.map;
    const name = step.calls ?? step.placed ?? step.done;
    const thing = name && !step.tool ? node.find(name) : null;
    if (thing) return thing.awake ? [thing] : [];
    if (!step.tool && layersIn(step).length > 0) return (fingerHelp.drops ?? []).filter(({ awake }) => awake);
    if (!step.tool) return byHand.next(step);
    return showItemNode.children.filter(({ name, active }) => active && name === step.tool);
  }
}
