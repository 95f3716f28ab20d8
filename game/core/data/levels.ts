import { LevelCfg, LeveL_Group_Type } from '../../sheets/level-cfg';
import { isEmpty } from '../common/values';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { DayOffer } from './day-offer';
import { LevelMarks } from './level-marks';

export interface LevelRecord {
  /** The level's id. */
  prefab: number;
  /** True: unlocked, the level may be played. */
  isLock: boolean;
  order: number;
  /** As in the sheet, or false while the remote file closes the level. */
  isOpen: 1 | null | false;
  /** The best so far, 1 to 3. */
  star?: number;
  /** The hint was opened. */
  videoTips?: boolean;
}

const OPEN_GROUP = LeveL_Group_Type['收纳'];

/** The levels as the player has them. */
export abstract class LevelData extends LevelMarks {
  private readonly openAll = new DayOffer(this.settings, {
    count: 'OPEN_ALL_LEVEL_NUM',
    day: 'OPEN_ALL_LEVEL_TIME',
    onCount: () => events.send(FrameworkEvent.OPEN_ALL_LEVEL_VideoNumChange),
    onEnd: () => this.initOpenAllLevelVideoNum(),
  });

  /** The live table: whoever sorts or filters it takes a copy. */
  getUserLevel(): Record<string, LevelRecord> {
    return this.settings.record<LevelRecord>('USER_LEVEL', 'object');
  }

  /** Makes the table, or brings it into step with the sheet. */
  initUserLevel(): void {
    const levels = this.getUserLevel();
    if (isEmpty(levels)) this.makeLevels(levels);
    else this.updateLevels(levels);
    this.settings.write('USER_LEVEL', levels);
  }

  private makeLevels(levels: Record<string, LevelRecord>): void {
    for (const { ID, order, isOpen, groupType } of LevelCfg.getAll()) {
      levels[ID] = { prefab: ID, isLock: order === 1 || groupType === OPEN_GROUP, order, isOpen };
      if (order === 1) this.setCurrentLevel(ID);
    }
  }

  private updateLevels(levels: Record<string, LevelRecord>): void {
    for (const { ID, order, isOpen, groupType } of LevelCfg.getAll()) {
      const record = (levels[ID] ??= { prefab: ID, isLock: false, order, isOpen: null });
      if (isOpen && isOpen !== record.isOpen && groupType !== undefined) this.setHasNewLevel(groupType, true);
      Object.assign(record, { prefab: ID, order, isOpen });
      if (order === 1) record.isLock = true;
    }
  }

  lockUserLevel(id: number, force = false): void {
    const record = this.getUserLevel()[id];
    if (!record) return;
    const isKeptForVideo = LevelCfg.get(id)?.groupType === LeveL_Group_Type.VIP && this.flow.isOpenType2;
    if (force || !isKeptForVideo) {
      this.changeLevel(id, { isLock: true });
      events.send(FrameworkEvent.LEVEL_CHANGED, id);
    }
    this.moveCurrentLevel();
  }

  private moveCurrentLevel(): void {
    const levels = this.getUserLevel();
    for (const { prefab, order, isLock, isOpen } of Object.values(levels)) {
      if (isLock && isOpen && order > (levels[this.getCurrentLevel()]?.order ?? 0)) this.setCurrentLevel(prefab);
    }
  }

  /** True when the level may be played. */
  getLevelIsLock(id: number): boolean {
    return this.getOpenAllLevelVideoTime() || this.getUserLevel()[id]?.isLock === true;
  }

  /** The next open level of the same group that there is, locked or not. */
  getNextLevel(id: number): number | undefined {
    return this.getLevelsAfter(id).find((level) => this.flow.isBuilt(level));
  }

  /** Opens the next level, and those on the way to it that are still to come: nobody should have to win twice for them. */
  openNextLevel(id: number): void {
    const after = this.getLevelsAfter(id);
    const next = after.findIndex((level) => this.flow.isBuilt(level));
    for (const level of after.slice(0, Math.max(next, 0) + 1)) this.lockUserLevel(level);
  }

  private getLevelsAfter(id: number): number[] {
    const levels = this.getUserLevel();
    const group = LevelCfg.get(id)?.groupType;
    const order = levels[id]?.order ?? Infinity;
    const later = Object.values(levels).filter((record) => record.isOpen && record.order > order);
    const inGroup = later.filter(({ prefab }) => {
      const row = LevelCfg.get(prefab);
      return row && row.groupType === group;
    });
    return inGroup.sort((one, other) => one.order - other.order).map(({ prefab }) => prefab);
  }

  /** 0 for an unknown level, nothing for one without stars. */
  getLevelStar(id: number): number | undefined {
    const record = this.getUserLevel()[id];
    return record ? record.star : 0;
  }
  /** Keeps the best. */
  setLevelStar(id: number, stars: number): void {
    this.changeLevel(id, { star: Math.max(this.getLevelStar(id) ?? 0, stars) });
  }
  setUserLevelTips(id: number): void {
    this.changeLevel(id, { videoTips: true });
  }
  /** Lasts until the next start, when the sheet decides again. */
  setLevelIsOpen(id: number, isOpen: boolean): void {
    this.changeLevel(id, { isOpen: isOpen && 1 });
  }

  private changeLevel(id: number, change: Partial<LevelRecord>): void {
    const levels = this.getUserLevel();
    if (!levels[id]) return;
    Object.assign(levels[id], change);
    this.settings.write('USER_LEVEL', levels);
  }

  getMaxLevel(): number {
    return Math.max(0, ...Object.keys(this.getUserLevel()).map(Number));
  }
  getMaxLevelOrder(): number {
    const open = Object.values(this.getUserLevel()).filter(({ isOpen }) => isOpen);
    return Math.max(0, ...open.map(({ order }) => order));
  }

  getOpenAllLevelVideoNum(): number {
    return this.openAll.videos;
  }
  addOpenAllLevelVideoNum(): void {
    this.openAll.videos += 1;
  }
  initOpenAllLevelVideoNum(): void {
    this.openAll.videos = 0;
  }
  /** Whether today is a day on which every level may be played. */
  getOpenAllLevelVideoTime(): boolean {
    return this.openAll.isOn();
  }
  setOpenAllLevelVideoTime(): void {
    this.openAll.begin();
  }
}
