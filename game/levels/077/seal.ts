type Spot = readonly [x: number, y: number];

/** The bed of ash, seen a little from above. */
export const bed = { width: 420, height: 300 } as const;
/** The burner's mould and lid, as they lie on the tray. */
export const SMALL = 0.26;
/** Flat on the table, the seal would be a circle. */
const [across, up] = [1.28, 0.92];

const face: readonly Spot[] = [
  [12, -94], [58, -90], [98, -64], [117, -20], [114, 30], [110, 84], [98, 116], [70, 98], [40, 78], [0, 72],
]; // prettier-ignore
const inner: readonly Spot[] = [[24, -62], [54, -56], [78, -32], [86, 2], [80, 42], [68, 62], [44, 50], [0, 44]]; // prettier-ignore
const mirrored = (half: readonly Spot[]): Spot[] => half.map(([x, y]) => [-x, y] as const).reverse();

/** A cat's face in one line, from its chin round to its nose, as incense burns along it: y up, from the middle of the bed. */
export const seal: readonly Spot[] = [
  ...mirrored(face.slice(0, -1)).reverse(),
  ...face.slice().reverse(),
  ...inner,
  ...mirrored(inner.slice(0, -1)),
  [0, -46],
  [0, -26],
].map(([x, y]) => [x! * across, y! * up] as const);
/** Two eyes and a nose, a pinch of powder each. */
export const dots: readonly Spot[] = [[-38, 10], [38, 10], [0, -18]].map(([x, y]) => [x! * across, y! * up] as const); // prettier-ignore
