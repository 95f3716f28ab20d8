import type { Place } from '../../../engine';

/** The box that everything lies in, seen from its middle, y up. */
export const size = [660, 470] as const;

/** A piece of a stone: its corners seen from its own middle. */
export interface Rock {
  at: Place;
  size: Place;
  corners: readonly Place[];
}

/** Cuts off all that lies nearer to another middle. */
function nearer(corners: readonly Place[], [x, y]: Place, [otherX, otherY]: Place): Place[] {
  const [dx, dy] = [otherX - x, otherY - y];
  const edge = (dx * (x + otherX) + dy * (y + otherY)) / 2;
  const beyond = ([cornerX, cornerY]: Place): number => cornerX * dx + cornerY * dy - edge;
  return corners.flatMap((corner, index) => {
    const next = corners[(index + 1) % corners.length]!;
    const [here, there] = [beyond(corner), beyond(next)];
    const part = here / (here - there);
    const cut: Place[] =
      here > 0 === there > 0 ? [] : [[corner[0] + (next[0] - corner[0]) * part, corner[1] + (next[1] - corner[1]) * part]];
    return here > 0 ? cut : [corner, ...cut];
  });
}

/** A stone breaks into pieces, one around each of these points. */
function shatter(stone: readonly Place[], middles: readonly Place[]): Rock[] {
  return middles.map((middle) => {
    const corners = middles.reduce<readonly Place[]>((left, other) => (other === middle ? left : nearer(left, middle, other)), stone);
    const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
    const [left, right, low, high] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
    const at = [(left + right) / 2, (low + high) / 2] as const;
    return { at, size: [right - left, high - low], corners: corners.map(([x, y]): Place => [x - at[0], y - at[1]]) };
  });
}

const boulder: readonly Place[] = [
  [-322, -120],
  [-300, 10],
  [-226, 104],
  [-70, 132],
  [96, 124],
  [232, 92],
  [308, -16],
  [326, -140],
  [282, -222],
  [0, -232],
  [-286, -226],
];
/** The first piece has been missing for long: something gleams in there. */
const [, ...shell] = shatter(boulder, [
  [6, -36],
  [-232, 0],
  [-78, 92],
  [112, 86],
  [248, -16],
  [-190, -168],
  [20, -178],
  [214, -166],
]);
export const outer = shell;

export const core: readonly Place[] = [
  [-246, -96],
  [-150, -62],
  [-40, -80],
  [70, -68],
  [170, -86],
  [250, -76],
  [262, -180],
  [236, -226],
  [0, -232],
  [-240, -226],
];
export const inner = shatter(
  core,
  [-205, -123, -41, 41, 123, 205].flatMap((x, index): Place[] => [
    [x, -116 + (index % 2) * 12],
    [x + 14, -192 + (index % 2) * 10],
  ]),
);

/** What has grown onto the stone, so far in that none hangs in the air: where, how it is turned, and whether it sits so tight that it only wobbles at first. */
export const lumps = [
  { at: [-228, -178], angle: 10, isTight: false },
  { at: [-192, -74], angle: 70, isTight: false },
  { at: [-172, 26], angle: 140, isTight: true },
  { at: [-84, 72], angle: 200, isTight: false },
  { at: [84, 70], angle: 20, isTight: false },
  { at: [170, 24], angle: 250, isTight: true },
  { at: [194, -76], angle: 110, isTight: false },
  { at: [226, -180], angle: 300, isTight: false },
  { at: [4, -190], angle: 170, isTight: true },
] as const;
