import type { Place } from '../../../engine';

export const size = [330, 590] as const;

type Row = readonly Place[];
const between = ([x, y]: Place, [toX, toY]: Place, count: number): Row =>
  Array.from({ length: count }, (_, index) => [x + ((toX - x) * index) / (count - 1), y + ((toY - y) * index) / (count - 1)]);

/** Cream is piped around the edge, from the camera clockwise back to it: each side has its colour. */
export const piped = {
  黄胶: [...between([12, 238], [108, 238], 3), ...between([108, 190], [108, 94], 3)],
  红胶: between([108, 46], [108, -194], 6),
  棕胶: between([108, -238], [-108, -238], 6),
  红胶1: between([-108, -190], [-108, 66], 4),
  黄胶1: between([-108, -147], [-108, 109], 4),
} satisfies Record<string, Row>;

export const dollops: Row = [[54, 170], [-58, 92], [58, 50], [-58, -24], [58, -70], [-58, -140], [52, -192]]; // prettier-ignore

/** Where something small belongs; the bear has the middle. */
export const spots: Row = [[50, 184], [-52, -40], [0, -62], [52, -40], [-54, -106], [4, -128], [56, -104], [-32, -184], [32, -190]]; // prettier-ignore
export const middle: Place = [6, 60];

/** Round the bracelet, from its knot to the needle: every third one is a charm, which takes more room. */
export const RADIUS = 112;
const order = ['珠子2', '珠子2', '珠子1', '珠子2', '珠子2', '珠子1', '珠子2', '珠子2', '珠子1', '珠子2', '珠子2', '珠子2'] as const;
const roomFor = (bead: string): number => (bead === '珠子1' ? 28 : 21.6);
/** Degrees, from the right. */
const start = 130;
export const threaded = order.map((name, index) => {
  const before = order.slice(0, index).reduce((sum, bead) => sum + roomFor(bead), 0);
  const turn = ((start + before + roomFor(name) / 2) * Math.PI) / 180;
  return { name, at: [Math.cos(turn) * RADIUS, Math.sin(turn) * RADIUS] as Place };
});
