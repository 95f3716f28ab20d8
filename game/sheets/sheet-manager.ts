import { fetchJson } from '../../host/http';
import { jsonAssets } from '../../host/json-assets';

/** Positions in the dictionary of the file. -1: the row has no value there. */
type Cells = number[];
export type TableName = 'LevelCfg' | 'CatStoneCfg' | 'CatActionCfg' | 'CatBuildingCfg' | 'CatMoodCfg' | 'CatToolsCfg';
export type Table = { keys: Cells } & Record<string, Cells | Cells[]>;
export type SheetFile = { dic: unknown[] } & Partial<Record<TableName, Table>>;
export type RowClass<Row extends object> = new () => Row;

/** Reads the tables of the config file. */
export class SheetManager {
  private static file: SheetFile = { dic: [] };
  /** The rows that were built, by their class and id. */
  private static rows = new Map<RowClass<object>, Map<string, object>>();

  /** A path with "http" is a remote file, any other an asset of the resources bundle. */
  static loadDB(path: string, onDone: () => void, onFailed?: () => void): void {
    const loading = path.includes('http') ? fetchJson(path) : jsonAssets.load(path.replace(/\.json$/, ''));
    loading.then(
      (file) => {
        console.log('load db', path);
        SheetManager.use(file as SheetFile);
        onDone();
      },
      (error: unknown) => {
        console.warn('loadDB err', error);
        onFailed?.();
      },
    );
  }

  static use(file: SheetFile): void {
    SheetManager.file = file;
    SheetManager.rows.clear();
  }

  /** The one row object of that id, shared by everyone: it is not to be changed. */
  static row<Row extends object>(table: TableName, id: number | string, rowClass: RowClass<Row>): Row | undefined {
    return (SheetManager.rows.get(rowClass)?.get(String(id)) as Row) ?? SheetManager.get(table, id, rowClass);
  }

  /** Builds the row anew. */
  static get<Row extends object>(table: TableName, id: number | string, rowClass: RowClass<Row>): Row | undefined {
    const cells = SheetManager.memberOf(table, id) as Cells | undefined;
    if (!cells) return undefined;
    const row = SheetManager.decode(table, cells, rowClass);
    if (!SheetManager.rows.has(rowClass)) SheetManager.rows.set(rowClass, new Map());
    SheetManager.rows.get(rowClass)!.set(String(id), row);
    return row;
  }

  static getAllSheets<Row extends object>(table: TableName, rowClass: RowClass<Row>): Row[] {
    return SheetManager.idsOf(table).map((id) => SheetManager.get(table, id, rowClass)!);
  }

  /** For a table whose members are lists of rows. */
  static getComplex<Row extends object>(table: TableName, id: number | string, rowClass: RowClass<Row>): Row[] {
    const rows = (SheetManager.memberOf(table, id) ?? []) as Cells[];
    return rows.map((cells) => SheetManager.decode(table, cells, rowClass));
  }

  static getComplexLength(table: TableName, id: number | string): number {
    return SheetManager.memberOf(table, id)?.length ?? 0;
  }

  static getKeys(positions: Cells): string[] {
    return positions.map((position) => String(SheetManager.file.dic[position]));
  }

  static getList(table: TableName): Table | undefined {
    return SheetManager.file[table];
  }

  static getTableLength(table: TableName): number {
    return SheetManager.idsOf(table).length;
  }

  /** In stored order, which is ascending. */
  static idsOf(table: TableName): string[] {
    return Object.keys(SheetManager.getList(table) ?? {}).filter((name) => name !== 'keys');
  }

  private static memberOf(table: TableName, id: number | string): Cells | Cells[] | undefined {
    return SheetManager.getList(table)?.[id];
  }

  private static decode<Row extends object>(table: TableName, cells: Cells, rowClass: RowClass<Row>): Row {
    const row = new rowClass();
    SheetManager.getKeys(SheetManager.getList(table)!.keys).forEach((column, i) => {
      const position = cells[i]!;
      if (position === -1) return;
      const value = SheetManager.file.dic[position];
      (row as Record<string, unknown>)[column] = value === 'null' ? null : value;
    });
    return row;
  }
}
