import type { Place } from '../../../engine';

/** The box of the figure and of all that is done to it; its middle is that of the figure. */
export const size = [380, 480] as const;

/** Figure and board as they lie there, and from near: thumbs are broad, and shoes are small. */
export const views = {
  far: { figure: { x: -110, y: -40, scale: 1.08 }, board: { x: -110, y: -46, scale: 1 } },
  near: { figure: { x: -176, y: -34, scale: 1.42 }, board: { x: -176, y: -40, scale: 1.3 } },
} as const;

const coral = 0xf2675c;
const gold = 0xf7b733;
const teal = 0x3fb3b5;

export interface Ornament {
  name: string;
  shows: string;
  size: Place;
  at: Place;
  flipped?: true;
  /** Sleeves are cut from the same cloth as the gown, and hair is hair. */
  color?: number;
}

/** What the player paints, and out of which pot. */
export const painted = [
  { name: 'ticket2_1', pot: '红', color: coral, shows: 'robePaint', at: [0, -76], size: [284, 216] },
  { name: 'ticket2_2', pot: '黄', color: gold, shows: 'hairPaint', at: [0, 144], size: [224, 136] },
  { name: 'ticket2_3', pot: '青', color: teal, shows: 'shoePaint', at: [0, -210], size: [184, 60] },
] as const;

/** What the figure is dressed with, from behind to before. */
export const ornaments: readonly Ornament[] = [
  { name: '飘带1', shows: 'ribbon', size: [112, 210], at: [-164, 0] },
  { name: '飘带2', shows: 'ribbon', size: [112, 210], at: [164, 0], flipped: true },
  { name: '手臂', shows: 'sleeve', size: [96, 130], at: [-94, -42], color: coral },
  { name: '手臂2', shows: 'sleeve', size: [96, 130], at: [94, -42], flipped: true, color: coral },
  { name: '发髻1', shows: 'bun', size: [86, 84], at: [-76, 188], color: gold },
  { name: '发髻2', shows: 'bun', size: [86, 84], at: [76, 188], flipped: true, color: gold },
  { name: '腮红', shows: 'cheeks', size: [150, 44], at: [0, 62] },
  { name: '领子', shows: 'collar', size: [130, 62], at: [0, 4] },
  { name: '腰带', shows: 'sash', size: [186, 84], at: [0, -70] },
  { name: '花', shows: 'flower', size: [76, 76], at: [46, 160] },
  { name: '灯笼', shows: 'lantern', size: [76, 116], at: [130, -136] },
];
