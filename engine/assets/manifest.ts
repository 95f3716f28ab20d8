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
  /** The same page with half as many pixels each way, for a screen that could not show more. */
  small?: string;
  /** In pixels of the large one: its pictures are there before it is in. */
  size: [width: number, height: number];
  /** 'soon': comes when the screen stands that needs the others. 'asked': only when one of its pictures is asked for. */
  late?: 'soon' | 'asked';
}

/** A canvas so low has at most 900 pixels for the design's 750 units. Two media queries, for the page's preloads as well. */
export const SMALL_SCREEN = '(max-height: 450px), (max-width: 450px)';
export const LARGE_SCREEN = '(min-height: 450.1px) and (min-width: 450.1px)';

/** A tuple, not an object: there are thousands of them, and a phone has to parse them. */
export type Frame = [
  page: number,
  /** The piece on its page, in pixels of the large one. Its transparent border is cut off. */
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
  /** Pixels for each unit. */
  density: number,
];
