import type { Node } from '../../../engine';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap58 } from './map';
import { pieces } from './sizes';

const isPiece = ({ name }: Node): boolean => pieces.includes(name);

/** The pieces lie close together: a light over each pan says more than a ring around every one of them. */
export class Tweezers extends WorkTool<levelMap58> {
  protected override get goals(): readonly Node[] {
    const goals = super.goals;
    if (!goals.every(isPiece)) return goals;
    const pans = this.map.roleNode.children.filter(({ name }) => name === 'pan');
    return pans.filter((pan) => goals.some(({ worldPosition }) => pan.holds(worldPosition)));
  }
}
