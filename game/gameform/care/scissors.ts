import { Armature, puppet } from '../../../engine';
import { WorkTool } from '../tools/work-tool';

const OPEN = 15;
/** Where its blades are joined, from the middle of the picture. */
const rivet = [-6, 6] as const;
const snip = (angle: number) =>
  ({
    angle: [
      [0, 0],
      [0.1, angle],
      [0.2, 0],
      [0.3, 0],
    ],
  }) as const;

export const blades = puppet({
  bones: {
    剪刀1: { pivot: rivet, shows: '剪刀1', middle: [0, 0] },
    剪刀2: { pivot: rivet, shows: '剪刀2', middle: [0, 0] },
  },
  animations: {
    still: { seconds: 1, bones: {} },
    snips: { seconds: 0.3, bones: { 剪刀1: snip(OPEN), 剪刀2: snip(-OPEN) } },
  },
});

/** They snip as long as there is hair between them. */
export class Scissors extends WorkTool {
  private isSnipping = false;

  protected override accompany(isNear: boolean): void {
    super.accompany(isNear);
    this.snip(isNear);
  }

  protected override rest(): void {
    super.rest();
    this.snip(false);
  }

  private snip(isSnipping: boolean): void {
    if (this.isSnipping === isSnipping) return;
    this.isSnipping = isSnipping;
    this.node
      .need('anim')
      .getComponent(Armature)!
      .play(isSnipping ? 'snips' : 'still');
  }
}
