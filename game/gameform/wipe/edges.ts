import type { MaskEdge } from '../../../engine';

/**
 * How the border of a layer looks where a tool has been, by what the layer is made of. The first five lie on the thing;
 * `clean` is the thing itself, seen anew where the dirt on it was washed off.
 */
export const EDGES = {
  /** Thick and crumbly. */
  mud: { rough: 10, thick: 0.8 },
  /** Strands that stand out. */
  hair: { rough: 16, bay: [9, 46], thick: 0.7 },
  /** Foam and thick cream: round, soft and high. */
  foam: { rough: 12, bay: 26, soft: 6, thick: 1 },
  /** Dust, fog, grease, a wash of colour: no thickness, a soft end. */
  film: { rough: 9, soft: 14 },
  /** Make-up and polish, put on with care. */
  paint: { rough: 2.5, bay: 12, soft: 5 },
  clean: { rough: 12, thick: -0.8 },
} satisfies Record<string, MaskEdge>;

export type EdgeKind = keyof typeof EDGES;

/** The same on screen, whatever the scale of the layer. */
export function edgeOf(kind: EdgeKind, scale = 1): MaskEdge {
  const { rough, soft, bay, thick }: MaskEdge = EDGES[kind];
  const shrink = (length: number | undefined) => (length === undefined ? undefined : length / scale);
  return { rough: shrink(rough), soft: shrink(soft), thick, bay: typeof bay === 'object' ? [bay[0] / scale, bay[1] / scale] : shrink(bay) };
}
