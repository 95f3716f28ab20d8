import type { Step } from '../../course/step';
import type { WorkTool } from '../work-tool';
import { Carry } from './carry';
import { Fill } from './fill';
import type { Hand } from './hand';
import { Scoop } from './scoop';
import { Stir } from './stir';

/** Who does what a step asks for. Layers are rubbed and spots touched by the tool itself. */
export function handFor(step: Step): (new (tool: WorkTool) => Hand) | null {
  if (step.takes) return Carry;
  if (step.scoops) return Scoop;
  if (step.stirs) return Stir;
  return step.fills || step.at ? Fill : null;
}
