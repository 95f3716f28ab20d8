declare module 'subset-font' {
  interface Options {
    targetFormat: 'woff2';
    preserveNameIds: readonly number[];
    keepFeatures: readonly string[];
    noHinting: boolean;
  }
  export default function subsetFont(font: Buffer, text: string, options: Options): Promise<Buffer>;
}
