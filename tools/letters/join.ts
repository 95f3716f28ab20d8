/** The tables of a TrueType font, by their names. */
type Tables = Record<string, Buffer>;

/** Part of a typeface, and what to take from it. */
export interface Part {
  font: Buffer;
  letters: readonly string[];
}

interface Glyph {
  outline: Buffer;
  measures: Buffer;
}

const CHARACTER_MAP = { format: 4, header: 14, lastLetter: 0xffff };
const WITHOUT_NAMES = 0x00030000;

/** Makes one TrueType font of several that hold parts of the same typeface. */
export function joinFonts(parts: readonly Part[]): Buffer {
  const letters = parts.flatMap(({ font, letters: wanted }) => {
    const tables = tablesOf(font);
    return wanted.map((letter) => ({ code: letter.charCodeAt(0), ...glyphOf(tables, glyphNumber(tables.cmap!, letter.charCodeAt(0))) }));
  });
  letters.sort((one, other) => one.code - other.code);

  const all = parts.map(({ font }) => tablesOf(font));
  const first = all[0]!;
  const glyphs = [glyphOf(first, 0), ...letters];
  let end = 0;
  const ends = glyphs.map(({ outline }) => (end += outline.length));
  return fontOf({
    'OS/2': first['OS/2']!,
    cmap: mapOf(letters.map(({ code }) => code)),
    glyf: Buffer.concat(glyphs.map(({ outline }) => outline)),
    head: changed(first.head!, 50, 1),
    hhea: changed(first.hhea!, 34, glyphs.length),
    hmtx: Buffer.concat(glyphs.map(({ measures }) => measures)),
    loca: numbers(4, [0, ...ends]),
    maxp: changed(largest(all.map(({ maxp }) => maxp!)), 4, glyphs.length),
    name: first.name!,
    post: Buffer.concat([numbers(4, [WITHOUT_NAMES]), Buffer.alloc(28)]),
  });
}

function tablesOf(font: Buffer): Tables {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, index) => font.subarray(12 + index * 16));
  return Object.fromEntries(
    entries.map((entry) => {
      const start = entry.readUInt32BE(8);
      return [entry.toString('latin1', 0, 4), font.subarray(start, start + entry.readUInt32BE(12))];
    }),
  );
}

function glyphOf({ head, loca, glyf, hhea, hmtx }: Tables, id: number): Glyph {
  const isLong = head!.readUInt16BE(50) === 1;
  const startOf = (glyph: number): number => (isLong ? loca!.readUInt32BE(glyph * 4) : loca!.readUInt16BE(glyph * 2) * 2);
  const outline = glyf!.subarray(startOf(id), startOf(id + 1));
  if (outline.length > 0 && outline.readInt16BE(0) < 0) throw new Error('A letter that is made of other letters cannot be taken over');
  // The last width goes for all that follow, which only have their left edge.
  const widths = hhea!.readUInt16BE(34);
  const width = Math.min(id, widths - 1) * 4;
  const edge = id < widths ? width + 2 : widths * 4 + (id - widths) * 2;
  return { outline: padded(outline), measures: Buffer.concat([hmtx!.subarray(width, width + 2), hmtx!.subarray(edge, edge + 2)]) };
}

/** Which glyph shows a letter. Letters stand in runs; each run has its end, its start, a shift, and the way to a list of its own. */
function glyphNumber(cmap: Buffer, code: number): number {
  const maps = Array.from({ length: cmap.readUInt16BE(2) }, (_, index) => cmap.subarray(cmap.readUInt32BE(8 + index * 8)));
  const map = maps.find((one) => one.readUInt16BE(0) === CHARACTER_MAP.format)!;
  const length = map.readUInt16BE(6);
  const { header } = CHARACTER_MAP;
  let run = header;
  while (map.readUInt16BE(run) < code) run += 2;
  const [start, shift, way] = [1, 2, 3].map((column) => run + 2 + column * length) as [number, number, number];
  const isThere = map.readUInt16BE(start) <= code;
  const list = map.readUInt16BE(way);
  const id = list === 0 ? code : map.readUInt16BE(way + list + (code - map.readUInt16BE(start)) * 2);
  if (!isThere || id === 0) throw new Error(`There is no ${String.fromCharCode(code)} in this part of the typeface`);
  return (id + map.readUInt16BE(shift)) & 0xffff;
}

/** The letters' glyphs follow one another, after the one for what is missing. */
function mapOf(codes: readonly number[]): Buffer {
  const { format, header, lastLetter } = CHARACTER_MAP;
  const runs = [...codes, lastLetter];
  const power = Math.floor(Math.log2(runs.length));
  const search = [2 ** (power + 1), power, runs.length * 2 - 2 ** (power + 1)];
  const shifts = runs.map((code, index) => (code === lastLetter ? 1 : (index + 1 - code) & 0xffff));
  const map = [format, header + 2 + runs.length * 8, 0, runs.length * 2, ...search, ...runs, 0, ...runs, ...shifts, ...runs.map(() => 0)];
  return numbers(2, [0, 1, 3, 1, 0, 12, ...map]);
}

/** The limits that a reader of the font has to reckon with. */
function largest(limits: readonly Buffer[]): Buffer {
  const [first] = limits;
  const values = Array.from({ length: first!.length / 2 }, (_, index) => Math.max(...limits.map((one) => one.readUInt16BE(index * 2))));
  return numbers(2, values);
}

function fontOf(tables: Tables): Buffer {
  const names = Object.keys(tables);
  let start = 12 + names.length * 16;
  const entries = names.map((name) => {
    const { length } = tables[name]!;
    const entry = Buffer.concat([Buffer.from(name), numbers(4, [0, start, length])]);
    start += length + (-length & 3);
    return entry;
  });
  return Buffer.concat([numbers(2, [1, 0, names.length, 0, 0, 0]), ...entries, ...names.map((name) => padded(tables[name]!))]);
}

function changed(table: Buffer, at: number, value: number): Buffer {
  const copy = Buffer.from(table);
  copy.writeUInt16BE(value, at);
  return copy;
}

const padded = (data: Buffer): Buffer => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);

function numbers(bytes: 2 | 4, values: readonly number[]): Buffer {
  const data = Buffer.alloc(values.length * bytes);
  values.forEach((value, index) => data.writeUIntBE(value, index * bytes, bytes));
  return data;
}
