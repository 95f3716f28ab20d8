import type { SheetFile, Table, TableName } from '../../game/sheets/sheet-manager';

type Row = { ID: number };

/**
 * Every distinct value is stored once, in the dictionary, and cells hold its position: the same few values fill most
 * of the sheets. An undefined value becomes -1.
 */
export function encode(tables: Partial<Record<TableName, readonly Row[]>>): SheetFile {
  const dic: unknown[] = [];
  const positions = new Map<string, number>();

  function positionOf(value: unknown): number {
    if (value === undefined) return -1;
    const text = JSON.stringify(value);
    if (!positions.has(text)) positions.set(text, dic.push(value) - 1);
    return positions.get(text)!;
  }

  function encodeTable(rows: readonly Row[]): Table {
    const columns = Object.keys(rows[0]!);
    const keys = columns.map(positionOf);
    const cells = rows.map((row) => [row.ID, columns.map((column) => positionOf(row[column as keyof Row]))] as const);
    return { ...Object.fromEntries(cells), keys };
  }

  const encoded = Object.entries(tables).map(([name, rows]) => [name, encodeTable(rows)] as const);
  return { ...Object.fromEntries(encoded), dic };
}
