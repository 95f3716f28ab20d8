import type { Thing } from '../../gameform/storage/things';

/** Upper sides of what things stand on. */
const top = 87;
const bottom = -77;
const step = -70;

/** Bottles above, pots below, and what is long in front of the mirror. The rest of the table is a mess. */
export const things: readonly Thing[] = [
  { shows: 'perfume', place: [-550, top + 66], lies: [-560, -190], leans: -24 },
  { shows: 'lotion', place: [-440, top + 66], lies: [396, -292], leans: 62 },
  { shows: 'foundation', place: [-345, top + 64], lies: [-92, -300], leans: 74 },
  { shows: 'creamJar', place: [-520, bottom + 49], lies: [250, -170], leans: -8 },
  { shows: 'blush', place: [-370, bottom + 61], lies: [-386, -282], leans: 16 },

  { shows: 'handMirror', place: [-158, step + 81], lies: [90, -250], leans: -58 },
  { shows: 'brushBig', place: [-66, step + 86], lies: [-230, -178], leans: 66 },
  { shows: 'brushSmall', place: [-4, step + 80], lies: [520, -176], leans: -70 },
  { shows: 'mascara', place: [46, step + 84], lies: [-470, -330], leans: 96 },
  { shows: 'curler', place: [102, step + 98], lies: [-20, -170], leans: -84 },
  { shows: 'comb', place: [168, step + 71], lies: [240, -310], leans: 100 },

  { shows: 'nailPolish', place: [340, top + 56], lies: [-260, -300], leans: -38 },
  { shows: 'lipstickRed', name: 'lipstick', place: [440, top + 61], lies: [380, -180], leans: 50 },
  { shows: 'lipstickPlum', name: 'lipstick', place: [540, top + 61], lies: [-380, -170], leans: -48 },
  { shows: 'eyeshadow', place: [365, bottom + 44], lies: [540, -290], leans: 12 },
  { shows: 'ribbon', place: [525, bottom + 53], lies: [-580, -310], leans: 14 },
];
