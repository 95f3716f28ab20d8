import { oneByOne, type Course } from '../../gameform/course/step';
import type { levelMap55 } from './map';
import { FIRST_OUT } from './things';

/** A large brush for a large wall. */
const stamp = { width: 150, height: 200 };

/** The wall is cleaned, the kitchen is fitted, and then everything finds its place in it. */
export const course: Course<levelMap55> = [
  ...oneByOne<levelMap55>(
    { tool: '清洁剂_3', wipes: 'wallclear', stamp, foam: { type: 1, scale: 0.8 } },
    { tool: '海绵擦_4', wipes: 'wall', along: 'wall5', stamp, after: (map) => map.moveIn() },
  ),
  { times: FIRST_OUT.length, lays: [], after: (map) => map.bringRest() },
  { timesIn: ({ hideItemNode }) => hideItemNode.children.length - FIRST_OUT.length },
];
