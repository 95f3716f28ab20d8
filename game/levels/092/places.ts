import type { Place } from '../../../engine';

/** The customer's plate, and its compartments, seen from its middle: each with the room for food in it. */
export const plate = [-246, -80] as const;
export const plateSize = [500, 236] as const;
export const compartments: readonly { at: Place; size: Place }[] = [
  { at: [-158, 50], size: [150, 88] },
  { at: [0, 50], size: [150, 88] },
  { at: [158, 50], size: [150, 88] },
  { at: [-118, -50], size: [230, 92] },
  { at: [118, -50], size: [230, 92] },
];

export const trayAt = (index: number): Place => [(index - 4) * 146, -292];
export const traySize = [136, 150] as const;

/** Where the ladle and the rice paddle lie. */
export const ladleAt = [146, -72] as const;
export const paddleAt = [366, -72] as const;
