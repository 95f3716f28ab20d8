/** What the picture build writes and the game reads. All files lie in one folder, beside index.html. */

/** index.json: the manifest file of each bundle. */
export type BundleIndex = Record<string, string>;

/** <bundle>.<hash>.json: the pages of a bundle, and where each of its pictures lies on them. */
export interface BundleManifest {
  pages: Page[];
  frames: Record<string, Frame>;
}

export interface Page {
  file: string;
  /** Loaded only when one of its pictures is asked for. */
  late?: true;
}

/** A tuple, not an object: there are thousands of them, and a phone has to parse them. */
export type Frame = [
  page: number,
  /** The piece on its page, in texture pixels. Its transparent border is cut off. */
  x: number,
  y: number,
  w: number,
  h: number,
  /** Where the piece lies in the whole picture, in units from the upper left. */
  offsetX: number,
  offsetY: number,
  /** The whole picture, in units. */
  width: number,
  height: number,
  /** Texture pixels for each unit. */
  density: number,
];
