import type { Node } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap58 } from './map';
import { pieces } from './sizes';

/** From so many on in a pan, a light over it says more than a ring around each. */
const MANY = 3;

const isPiece = ({ name }: Node): boolean => pieces.includes(name);

/** The pieces lie close together, and the last ones on powder of their colour. */
export class Tweezers extends WorkTool<levelMap58> {
  protected override get goals(): readonly Node[] {
    const goals = super.goals;
    if (!goals.every(isPiece)) return goals;
    const pans = this.map.roleNode.children.filter(({ name }) => name === 'pan');
    return pans.flatMap((pan) => {
      const left = goals.filter(({ worldPosition }) => pan.holds(worldPosition));
      return left.length < MANY ? left : [pan];
    });
  }
}
