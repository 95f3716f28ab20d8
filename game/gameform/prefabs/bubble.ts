import { part, prefab, Sprite } from '../../../engine';
import { bubbleNode } from '../effects/bubble-node';
import { bubbleLooks } from '../tools/level-bub';

const FOAM = 0xffffff;
/** By type: levels ask for 1 to 6 and 11, none for 0. */
const KINDS = [FOAM, FOAM, 'bubble1', 'bubble2', FOAM, 'bubble1', 'bubble3', FOAM, 'bubble1', 'bubble2', FOAM, FOAM];

export const bubblePrefab = prefab('bubbleNode', bubbleNode, bubbleLooks(KINDS), [], { with: [part(Sprite)] });
