import { picture, type NodeOptions, type NodeSpec } from '../../../engine';
import { words } from '../../core/windows/parts';

/** The game's name in the player's language, with the tail of a cat, and its ears on one of the letters. */
export const logo = (options: NodeOptions): NodeSpec =>
  picture('logo', options, [words('logo-ears', { id: 'logo-ears', at: [78, 76] }), words('game-name', { id: 'game-name', at: [0, -6] })]);
