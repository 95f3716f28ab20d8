declare module 'subset-font' {
  interface Options {
    targetFormat: 'woff2' | 'truetype';
    preserveNameIds: readonly number[];
    keepFeatures: readonly string[];
    noHinting: boolean;
    variationAxes?: Record<string, number>;
  }
  export default function subsetFont(font: Buffer, text: string, options: Options): Promise<Buffer>;
}
/** The game's Chinese letters, cut while it is built: addresses of two fonts. */
declare module 'chinese-letters' {
  /** What home says at first sight. */
  export const first: string;
  export const others: string;
}
