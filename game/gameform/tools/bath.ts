import { clock, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../course/step';
import { callOut } from '../items/feedback';
import { farFrom, nearestTo } from './contact';
import type { WorkTool } from './work-tool';

/** Seconds for which a brush that has a colour has to rest in another, within so many units: the pots lie on its way to the work. */
const DIP = { seconds: 0.12, within: 40 };
/** Bristles beside a pot don't lie in it: a finger on one pot has them near the next. */
const IN = [0.5, 0.5] as const;

/** The pots that a tool is dipped into, and what it has from there: a colour, or some of what is in them. */
export class Bath<Tool extends WorkTool = WorkTool> {
  /** The pot that it was last dipped into. */
  taken: Node | null = null;
  /** The one that its tip is in. */
  private pot: Node | null = null;
  private since = 0;
  /** Where the finger was then. */
  private from: Point = { x: 0, y: 0 };

  constructor(protected readonly tool: Tool) {}

  /** It moves. Dry at its work it does nothing, and its pot calls, unless that is a mistake. */
  pass(due: readonly Step[]): void {
    const { tool } = this;
    if (!due.some(({ dips }) => dips)) return;
    this.soak();
    // Strokes go beyond their work, and that of another colour may lie right beside it.
    const here = due.filter((step) => tool.isAt([step], tool.rules.used));
    const pot = here.every((step) => this.neededFor(step)) && here.length > 0 ? this.neededFor(here[0]!) : null;
    if (pot && tool.row.needsColour) tool.err();
    else if (pot && tool.isTimely()) callOut(pot);
  }

  /** Also while it is held still. */
  soak(): void {
    const { taken, pot: last, since, from, meant: pot } = this;
    const { finger } = this.tool;
    const now = clock.now();
    if (pot !== last || Math.hypot(finger.x - from.x, finger.y - from.y) > DIP.within)
      Object.assign(this, { pot, since: now, from: finger });
    if (!taken || this.isCalledFor(pot)) this.take(pot);
    else if (now - since >= DIP.seconds * 1000) this.take(last);
  }

  /** It is let go: where it lies in a pot, it is dipped there. */
  leave(): void {
    const { pot } = this;
    this.pot = null;
    this.take(pot);
  }

  /** The pot that it has to be dipped into before it can do anything for a step. */
  neededFor(step: Step): Node | null {
    const [pot] = this.tool.map.parts.pots(step);
    return pot && pot !== this.taken ? pot : null;
  }

  /** Any that it is ever dipped into colours it, also the wrong one. */
  get pots(): readonly Node[] {
    return this.tool.ownSteps.flatMap((step) => this.tool.map.parts.pots(step));
  }

  /**
   * The tip is held beside the finger: some aim with the one, some with the other, and then the tip may lie in the next pot.
   * What lies nearer to the middle of a pot has been aimed.
   */
  private get meant(): Node | null {
    const { tool, pots } = this;
    const { finger } = tool;
    const tip = tool.tip.worldPosition;
    const soaking = nearestTo(
      tip,
      pots.filter((one) => this.isIn(one)),
    );
    const touched = tool.isAt(tool.due, tool.rules.used) ? null : pots.find((one) => one.awake && one.holds(finger));
    if (!soaking || !touched) return soaking ?? touched ?? null;
    return farFrom(finger, touched) < farFrom(tip, soaking) ? touched : soaking;
  }

  /** The colour that it has is used up, and this is the next one: however quickly it comes by, it has come for that. */
  private isCalledFor(pot: Node | null): boolean {
    const { tool, taken } = this;
    const wanted = tool.due.flatMap((step) => tool.map.parts.pots(step));
    return pot !== null && wanted.includes(pot) && !wanted.includes(taken!);
  }

  protected isIn(pot: Node): boolean {
    return pot.awake && this.tool.meets(pot, IN);
  }

  /** Shows what it has taken, and is heard. */
  protected wear({ name }: Node): void {
    const { tool } = this;
    if (tool.isTimely()) Lite.audio?.playAudio(tool.row.grips ?? '刮黑头');
    const load = tool.node.child('load');
    if (load) load.active = true;
    for (const one of load?.children ?? []) one.active = one.name === name;
  }

  private take(pot: Node | null): void {
    if (!pot || pot === this.taken) return;
    this.taken = pot;
    this.wear(pot);
    this.tool.showWay();
  }
}
