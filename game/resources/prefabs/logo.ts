import { picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { words } from '../../core/windows/parts';

/** The game's name on its plaque, in the player's language. */
export const logo = (options: NodeOptions): NodeSpec => picture('logo', options, [words('game-name', { id: 'game-name', at: [-2, -18] })]);
