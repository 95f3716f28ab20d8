import { call, to, wait, type Node, type Point } from '../../../engine';
import { gleamOver } from '../items/feedback';
import { hurry } from '../tools/flood';
import { complete, fillUp, isLayer, isPaintedOn, paintOn, setPixelsLen, startAfresh, wipeOff } from '../tools/layer';
import type { ToolRules } from '../tools/tool-row';
import type { BrushSize } from '../wipe/wipe-layer';
import type { Parts } from './parts';
import type { Progress } from './progress';
import type { Step } from './step';

/** A layer is out of sight by then, below one that shows whole. */
const COVERED_AFTER = 0.5;
/** … but for its rim. */
const FADES = 0.3;

/**
 * What happens to layers along a course: each begins as its first step needs it, is done as its step says, and begins
 * anew when a later step works on it again.
 */
export class LayerPlan {
  /** Done by some step. What was painted shows whole then, ready to be wiped. */
  private readonly worn = new Map<Node, 'painted' | 'wiped'>();
  private readonly prepared = new Set<Node>();

  constructor(
    private readonly progress: Progress,
    private readonly parts: Parts,
    private readonly rules: ToolRules,
  ) {}

  /**
   * A thing comes before the player for the first time. Its layers are measured whole where a step goes by what is to be
   * seen of them, or foams.
   */
  prepare(thing: Node): void {
    if (this.prepared.has(thing)) return;
    this.prepared.add(thing);
    const { cell, brush } = this.rules;
    // Those inside of others are no children of the thing.
    const layers = new Set(thing.children.filter(isLayer));
    const measured = new Set<Node>();
    for (const step of this.progress.steps.filter((one) => this.parts.thingOf(one) === thing).reverse()) {
      for (const layer of this.parts.of(step).filter(isLayer)) {
        giveKind(layer, step);
        layers.add(layer);
        if (step.cells === undefined || step.foam !== undefined) measured.add(layer);
      }
    }
    for (const layer of layers) {
      if (measured.has(layer)) setPixelsLen(layer, cell, brush);
      else startAfresh(layer, cell, brush);
    }
  }

  /** A step begins: what was done before begins anew, and what it works on with a brush of its own. */
  ready(step: Step, foamed: readonly Node[]): void {
    const worked = this.parts.of(step).filter(isLayer);
    const { brush = this.rules.brush, cell = step.brush ?? this.rules.cell, stamp = null } = step;
    const hasOwn = Boolean(step.brush ?? step.cell ?? stamp);
    for (const layer of worked) {
      const state = this.worn.get(layer);
      const isReady = !state || (state === 'painted' && !isPaintedBy(step, layer));
      if (isReady && !hasOwn) continue;
      hurry(layer);
      giveKind(layer, step);
      this.renew(layer, cell, brush, stamp);
    }
    for (const layer of [...this.parts.along(step), ...foamed]) {
      if (this.worn.has(layer)) this.renew(layer, this.rules.cell, this.rules.brush);
    }
  }

  private renew(layer: Node, cell: number, brush: number, stamp: BrushSize | null = null): void {
    hurry(layer);
    this.worn.delete(layer);
    layer.active = true;
    startAfresh(layer, cell, brush, stamp);
  }

  /** Dirty again, before a step asks for it. */
  soil(layer: Node): void {
    hurry(layer);
    wipeOff(layer);
    this.renew(layer, this.rules.cell, this.rules.brush);
  }

  /** What follows for a finished layer spreads from where its tool was. */
  finish(step: Step, layer: Node, workedAt: Point): void {
    this.progress.finish(step, layer);
    const isPainted = isPaintedOn(layer);
    this.worn.set(layer, isPainted && step.ends !== 'stays' ? 'painted' : 'wiped');
    if (typeof step.ends === 'function') step.ends(layer, workedAt);
    else if (step.ends !== 'stays') complete(layer, workedAt, () => (isPainted ? showWhole(layer, this.rules) : (layer.active = false)));
  }

  /** The step is done: what was wiped along goes, however much is left of it, and what lies below. */
  close(step: Step, workedAt: Point): void {
    for (const layer of this.parts.along(step)) {
      if (isPaintedOn(layer)) continue;
      this.worn.set(layer, 'wiped');
      complete(layer, workedAt, () => (layer.active = false));
    }
    for (const layer of this.parts.named(step, step.covers)) {
      const { opacity } = layer;
      const gone = call(() => Object.assign(layer, { active: false, opacity }));
      layer.run(wait(COVERED_AFTER), to(FADES, { opacity: 0 }), gone);
    }
  }
}

const last = (path: string): string => path.split('/').at(-1)!;

const isPaintedBy = ({ paints = [] }: Step, layer: Node): boolean => [paints].flat().some((path) => last(path) === layer.name);

const giveKind = (layer: Node, step: Step): void => (isPaintedBy(step, layer) ? paintOn : wipeOff)(layer);

function showWhole(layer: Node, { cell, brush }: ToolRules): void {
  fillUp(layer, cell, brush);
  const [picture] = layer.need('ticket_mask').children;
  if (picture) gleamOver(picture);
}
