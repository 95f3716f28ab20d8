import type { Step } from '../../course/step';
import type { WorkTool } from '../work-tool';
import { Carry } from './carry';
import { Fill } from './fill';
import type { Hand } from './hand';
import { Scoop } from './scoop';
import { Stir } from './stir';

type Kind = new (tool: WorkTool) => Hand;

function kindFor(step: Step): Kind | null {
  if (step.takes) return Carry;
  if (step.scoops) return Scoop;
  if (step.stirs) return Stir;
  return step.fills || step.at ? Fill : null;
}

/** A tool's ways to work that are more than rubbing and touching. */
export class Hands {
  private readonly known = new Map<Kind, Hand>();

  constructor(private readonly tool: WorkTool) {}

  /** Who does what a step asks for. Layers are rubbed and spots touched by the tool itself. */
  for(step: Step): Hand | null {
    const kind = kindFor(step);
    if (!kind) return null;
    const hand = this.known.get(kind) ?? new kind(this.tool);
    this.known.set(kind, hand);
    return hand;
  }

  /** One does the rest by itself, and heeds no finger. */
  get areBusy(): boolean {
    for (const hand of this.known.values()) if (hand.isBusy) return true;
    return false;
  }

  /** What they hold goes back to where it was taken. */
  empty(): void {
    for (const hand of this.known.values()) if (!hand.isBusy) hand.stop?.();
  }

  /** The level is over. */
  stop(): void {
    for (const hand of this.known.values()) hand.stop?.();
  }
}
