import type { Thing } from '../../gameform/storage/things';

/** Three shelves of cosmetics; what lies about is on the table to the right. */
const shelf = { top: 176, middle: 18, bottom: -140 };

export const things: readonly Thing[] = [
  { shows: 'mirror', place: [-470, shelf.top], lies: [330, 170], leans: 18 },
  { shows: 'perfume', place: [-340, shelf.top], lies: [560, 40], leans: -25 },
  { shows: 'lotion', place: [-215, shelf.top], lies: [180, -190], leans: 40 },
  { shows: 'foundation', place: [-95, shelf.top], lies: [420, -40], leans: -60 },
  { shows: 'lipstick', place: [-470, shelf.middle], lies: [250, 40], leans: 30 },
  { shows: 'mascara', place: [-350, shelf.middle], lies: [520, 190], leans: -20 },
  { shows: 'creamJar', place: [-225, shelf.middle], lies: [330, -220], leans: 10 },
  { shows: 'blush', place: [-95, shelf.middle], lies: [570, -190], leans: -15 },
  { shows: 'comb', place: [-470, shelf.bottom], lies: [440, 110], leans: 70 },
  { shows: 'brushBig', place: [-340, shelf.bottom], lies: [200, 210], leans: 20 },
  { shows: 'eyeshadow', place: [-205, shelf.bottom], lies: [460, -150], leans: 12 },
  { shows: 'ribbon', place: [-80, shelf.bottom], lies: [220, -80], leans: -12 },
];
