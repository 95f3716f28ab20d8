import type { Node } from '../../../engine';
import type { Progress } from './progress';
import { partsIn, type Names, type Step } from './step';

/** All of that name on a thing: its children, or else those that lie on them, as lashes do on its eyes. */
export function namedIn(thing: Node, name: string): readonly Node[] {
  for (let level = thing.children; level.length > 0; level = level.flatMap(({ children }) => children)) {
    const found = level.filter((part) => part.name === name);
    if (found.length > 0) return found;
  }
  return [];
}

/** Finds what the steps of a course work on: each thing, layer, spot and place is looked for once. */
export class Parts {
  private readonly things = new Map<Step, Node>();
  private readonly byStep = new Map<Step, readonly Node[]>();
  private readonly alongStep = new Map<Step, readonly Node[]>();
  private readonly potsByStep = new Map<Step, readonly Node[]>();

  /** The first thing is there from the start; steps name the others, which lie anywhere in the view. */
  constructor(progress: Progress, first: Node, view: Node) {
    let thing: Node | null = first;
    for (const step of progress.steps) {
      if (step.on) thing = view.find(step.on);
      if (!thing) throw new Error(`there is no "${step.on}" to work on`);
      this.things.set(step, thing);
    }
  }

  /** The thing that a step works on. */
  thingOf(step: Step): Node {
    return this.things.get(step)!;
  }

  /** The layers, spots, places or things that it asks for. */
  of(step: Step): readonly Node[] {
    return once(this.byStep, step, () => this.named(step, partsIn(step)));
  }

  /** Where its tool has to be, and must not be out of its turn. */
  placesOf(step: Step): readonly Node[] {
    return step.guards ? this.named(step, step.guards) : this.of(step);
  }

  /** Layers that are worked along. */
  along(step: Step): readonly Node[] {
    return once(this.alongStep, step, () => this.named(step, step.along));
  }

  /** Pots into which its tool has to be dipped first. */
  pots(step: Step): readonly Node[] {
    return once(this.potsByStep, step, () => this.named(step, step.dips));
  }

  /** What lies on a step's thing, or where a path leads to from there: "../foam" lies beside it. */
  named(step: Step, names: Names = []): readonly Node[] {
    const thing = this.thingOf(step);
    return [names].flat().flatMap((name) => foundFrom(thing, name));
  }
}

function foundFrom(thing: Node, name: string): readonly Node[] {
  if (name.startsWith('../')) return [thing.parent!.need(name.slice(3))];
  return name.includes('/') ? [thing.need(name)] : namedIn(thing, name);
}

function once<Key, Value>(known: Map<Key, Value>, key: Key, find: () => Value): Value {
  const value = known.get(key) ?? find();
  known.set(key, value);
  return value;
}
