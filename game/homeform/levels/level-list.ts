import type { LevelRecord } from '../../core/data/levels';
import { Common } from '../../core/common/common';
import { wasWon } from '../../core/flow/keep-win';
import { Lite } from '../../core/lite';
import { LevelCfg } from '../../sheets/level-cfg';

/** The levels that the sheet offers in a group, in their order. */
export function levelsOfGroup(group: number): LevelRecord[] {
  return Object.values(Common.deepCopy(Lite.data.getUserLevel()))
    .filter(({ prefab }) => {
      const row = LevelCfg.get(prefab);
      return row?.groupType === group && Boolean(row.isOpen);
    })
    .sort((one, other) => one.order - other.order);
}

/** The one that calls the player: the first that is open and was never won. */
export function nextToPlay(levels: readonly number[]): number | undefined {
  const { myGame, data } = Lite;
  return levels.find((level) => myGame.isBuilt(level) && data.getLevelIsLock(level) && !data.getLevelStar(level) && !wasWon(level));
}
