import * as catHouse from '../../game/sheets/cat-house';
import type { LevelCfg } from '../../game/sheets/level-cfg';
import { levels, type LevelLine } from '../../game/sheets/levels';

export const tables = {
  LevelCfg: levels.map(levelRow),
  CatStoneCfg: catHouse.themes,
  CatActionCfg: catHouse.actions,
  CatBuildingCfg: catHouse.furniture,
  CatMoodCfg: catHouse.moods,
  CatToolsCfg: catHouse.tools,
};

function levelRow({ hints = 1, forgives = 0, ...line }: LevelLine): LevelCfg {
  return {
    ID: line.id,
    countdownTime: line.seconds,
    name: line.name,
    resID: line.id,
    isOpen: line.closed ? null : 1,
    order: line.order,
    groupType: line.group,
    isShowCountdownTime: line.countdown === 'hidden' ? null : 1,
    starType: line.stars === 'lives' ? 2 : 1,
    tipsNum: hints || null,
    isAllowError: forgives || null,
  };
}
