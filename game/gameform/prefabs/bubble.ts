import { frame, part, prefab, Sprite } from '../../../engine';
import { bubbleNode } from '../effects/bubble-node';

/** Foam puffs by type: levels ask for types 1 to 6 and 11, none for 0. */
const PUFFS = ['foam', 'foam', 'bubble1', 'bubble2', 'foam', 'bubble1', 'bubble3', 'foam', 'bubble1', 'bubble2', 'foam', 'foam'];

export const bubblePrefab = prefab('bubbleNode', bubbleNode, { spriteF: PUFFS.map(frame) }, [], { with: [part(Sprite)] });
