import type { Place } from '../../../engine';

/** The toilet, the box in which its bowl lies, and its cistern from near. */
export const toilet = [620, 640] as const;
export const bowl = { at: [0, -2] as Place, size: [300, 196] as Place };
export const inside = [860, 520] as const;

/** What has fallen into the cistern over the years, or was hidden there. */
export const rubbish = [
  ['垃圾1', 'socks', -290, 40, 20],
  ['垃圾2', 'duck', -170, -96, 0],
  ['垃圾3', 'toothbrush', -150, 96, -30],
  ['垃圾4', 'yo-yo', -40, -20, 10],
  ['垃圾5', 'banana', 70, 90, 40],
  ['垃圾6', 'teddy-bear', 150, -96, -16],
  ['垃圾7', 'mobile-phone', 220, 30, 60],
  ['垃圾8', 'key', 290, -104, 0],
] as const;
