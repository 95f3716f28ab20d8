import { SheetManager, type RowClass, type TableName } from './sheet-manager';

type SheetClass<Row extends object> = RowClass<Row> & { readonly table: TableName };

/** What every sheet class can do. Its columns are only declared: a column without a value must leave no field. */
class Sheet {
  static get<Row extends object>(this: SheetClass<Row>, id: number | string): Row | undefined {
    return SheetManager.row(this.table, id, this);
  }

  static getAll<Row extends object>(this: SheetClass<Row>): Row[] {
    return SheetManager.idsOf(this.table).map((id) => SheetManager.row(this.table, id, this)!);
  }
}

export class LevelCfgBase extends Sheet {
  static readonly table = 'LevelCfg';
}
export class CatStoneCfgBase extends Sheet {
  static readonly table = 'CatStoneCfg';
}
export class CatActionCfgBase extends Sheet {
  static readonly table = 'CatActionCfg';
}
export class CatBuildingCfgBase extends Sheet {
  static readonly table = 'CatBuildingCfg';
}
export class CatMoodCfgBase extends Sheet {
  static readonly table = 'CatMoodCfg';
}
export class CatToolsCfgBase extends Sheet {
  static readonly table = 'CatToolsCfg';
}
