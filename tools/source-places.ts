import { SourceMap } from 'node:module';
import { resolve } from 'node:path';

/** Names the lines of the sources in a text that names those of built files, as the stack of an error does. */
export function inSources(text: string, mapOf: (file: string) => string | undefined): string {
  return text.replace(/https?:\/\/[^/\s]+\/([^\s:?]+)[^\s:]*:(\d+):(\d+)/g, (place, file: string, line: string, column: string) => {
    const map = mapOf(file);
    if (!map) return place;
    const found = new SourceMap(JSON.parse(map)).findEntry(Number(line) - 1, Number(column) - 1);
    if (!('originalSource' in found)) return place;
    return `${resolve(found.originalSource.replace(/^(\.\.\/)+/, ''))}:${found.originalLine + 1}:${found.originalColumn + 1}`;
  });
}
