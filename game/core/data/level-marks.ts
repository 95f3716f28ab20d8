import { LevelCfg } from '../../sheets/level-cfg';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { PowerData } from './power';

const hotLevelList = [4, 6, 11, 15, 19, 20, 33, 45];

/** The titles of the level groups in tracking events. They stay as they are, or the numbers could not be compared. */
const groupTitles: Record<number, string> = { 1: 'Quorvale', 2: 'Pellomy', 3: '烧脑谜题', 4: '心灵手巧', 5: '热门专区' };

/** What the lists of levels remember: groups with new levels, and places while the app runs. */
export abstract class LevelMarks extends PowerData {
  private mCurrentLevel = 1;
  private mCurrentOrder = 0;
  private mNewCurrentOrder = 0;

  getHasNewLevel(): Record<string, boolean> {
    return this.settings.record<boolean>('HAS_NEW_LEVEL', 'boolean');
  }
  setHasNewLevel(group: number, isNew: boolean): void {
    const marks = this.getHasNewLevel();
    marks[group] = isNew;
    this.settings.write('HAS_NEW_LEVEL', marks);
    events.send(FrameworkEvent.NEW_LEVEL_CHANGE);
  }
  getHasNewLevelByType(group: number): boolean | undefined {
    return this.getHasNewLevel()[group];
  }

  /** The furthest level that the player may play. */
  getCurrentLevel(): number {
    return this.mCurrentLevel;
  }
  setCurrentLevel(id: number): void {
    this.mCurrentLevel = id;
  }
  addCurrentLevel(count = 1): void {
    this.mCurrentLevel += count;
    events.send(FrameworkEvent.LEVEL_CHANGED, this.mCurrentLevel);
  }

  /** Where the list of group 1 was left. */
  getCurrentOrder(): number {
    return this.mCurrentOrder || 1;
  }
  setCurrentOrder(index: number): void {
    this.mCurrentOrder = index;
  }
  /** Where the lists of all other groups were left. */
  getNewCurrentOrder(): number {
    return this.mNewCurrentOrder || 1;
  }
  setNewCurrentOrder(index: number): void {
    this.mNewCurrentOrder = index;
  }

  /** The beginning of a level's tracking events. */
  getLevelMsg(id: number): string {
    return LevelCfg.get(id)?.name ?? '';
  }
  getModelName(group: number): string {
    return groupTitles[group] ?? groupTitles[2]!;
  }
  isHotLevel(id: number): boolean {
    return hotLevelList.includes(id);
  }
}
