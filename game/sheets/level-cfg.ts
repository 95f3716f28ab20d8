import { LevelCfgBase } from './sheets';

/** Both ways: name to number and number to name. */
export enum LeveL_Group_Type {
  解压 = 1,
  收纳,
  烧脑,
  手作,
  VIP,
  新关,
}

/** One level. */
export class LevelCfg extends LevelCfgBase {
  declare readonly ID: number;
  /** Seconds. */
  declare readonly countdownTime: number;
  /** Chinese, and the beginning of the level's tracking events. */
  declare readonly name: string;
  /** Its prefab is "level" and this number. */
  declare readonly resID: number;
  /** null: in no list. */
  declare readonly isOpen: 1 | null;
  /** The level's place in its group. */
  declare readonly order: number;
  /** Absent: in no group, so no list and no other level leads to it. */
  declare readonly groupType?: LeveL_Group_Type;
  /** null: the countdown does not run, and stars are not kept. */
  declare readonly isShowCountdownTime: 1 | null;
  /** 1: stars by the time left; 2: by lives. */
  declare readonly starType: 1 | 2;
  /** Hint pages; null: no hint button. */
  declare readonly tipsNum: number | null;
  /** Wrong actions forgiven; null: none. */
  declare readonly isAllowError: number | null;
}
