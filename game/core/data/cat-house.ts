import { CatBuildingCfg, CatStoneCfg, CatToolsCfg } from '../../sheets/cat-cfg';
import { isEmpty } from '../common/values';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { isDay, today } from './day-offer';
import { LevelData } from './levels';

/** The theme that every player has. */
const FREE_THEME = 10001;
const FULL_MOOD = 100;
/** However long the player was away, no more than this many pieces are gone on return. */
const MOST_GONE_AT_ONCE = 4;

/** Furniture, themes and tools of the cat house. */
export abstract class CatHouseData extends LevelData {
  /** Once at each start: on a new day, furniture is gone. */
  isInitCatData(): void {
    const lastDay = this.settings.text('CAT_TIME_B');
    if (lastDay === today()) return;
    if (lastDay === '') this.settings.write('CAT_DATA', {});
    else if (isDay(lastDay)) this.subCatData();
    this.setCatTime();
  }
  setCatTime(): void {
    this.settings.write('CAT_TIME_B', today());
  }

  /** `isOpen` false: the player had the piece, and it is gone. */
  getCatData(): Record<string, { isOpen: boolean }> {
    return this.settings.record<{ isOpen: boolean }>('CAT_DATA', 'object');
  }
  getCatDataItemById(id: number): { isOpen: boolean } | undefined {
    return this.getCatData()[id];
  }
  addCatData(id: number): void {
    const furniture = this.getCatData();
    furniture[id] = { isOpen: true };
    this.settings.write('CAT_DATA', furniture);
    events.send(FrameworkEvent.ADD_CAT_GOODS, id);
  }
  subCatData(): void {
    const furniture = this.getCatData();
    const owned = Object.values(furniture).filter(({ isOpen }) => isOpen);
    for (const piece of owned.slice(0, MOST_GONE_AT_ONCE)) piece.isOpen = false;
    this.settings.write('CAT_DATA', furniture);
  }

  /** While this holds, levels have no countdown. */
  getIsCatMoodMax(): boolean {
    if (Object.values(this.getCatToolsTime()).some((seconds) => seconds > 0)) return true;
    return this.getCatMood() >= FULL_MOOD;
  }
  /** What the furniture that is there makes of the cat: 0 to 100. */
  getCatMood(): number {
    const owned = CatBuildingCfg.getAll().filter(({ ID }) => this.getCatDataItemById(ID)?.isOpen);
    return owned.reduce((mood, { addMoodNum }) => mood + addMoodNum, 0);
  }

  getCurCatStone(): number {
    const theme = this.settings.integer('CUR_CAT_STONE', FREE_THEME);
    return CatStoneCfg.get(theme) ? theme : FREE_THEME;
  }
  setCurCatStone(id: number): void {
    this.settings.write('CUR_CAT_STONE', id);
    events.send(FrameworkEvent.CAT_HOUSE_BG_CHANGE, id);
  }
  /** The videos watched for each theme. */
  getCatStone(): Record<string, { videoNum: number }> {
    const themes = this.settings.record<{ videoNum: number }>('CAT_STONE', 'object');
    if (isEmpty(themes)) {
      themes[FREE_THEME] = { videoNum: 1 };
      this.settings.write('CAT_STONE', themes);
    }
    return themes;
  }
  addCatStoneVideo(id: number): void {
    const themes = this.getCatStone();
    themes[id] = { videoNum: (themes[id]?.videoNum ?? 0) + 1 };
    this.settings.write('CAT_STONE', themes);
  }

  /** How many the player has of each tool that this game knows. */
  getCatTools(): Record<string, number> {
    const known = Object.entries(this.storedTools()).filter(
      ([id, count]) => CatToolsCfg.get(Number(id)) && Number.isInteger(count) && count >= 0,
    );
    return Object.fromEntries(known);
  }
  getCatToolsById(id: number): number | undefined {
    return this.getCatTools()[id];
  }
  addCatTools(id: number): void {
    this.changeCatTools(id, 1);
  }
  subCatTools(id: number): void {
    if ((this.getCatToolsById(id) ?? 0) > 0) this.changeCatTools(id, -1);
  }
  /** With those that a newer game has left: it finds them again. */
  private storedTools(): Record<string, number> {
    return this.settings.record<number>('CAT_TOOLS', 'number');
  }
  private changeCatTools(id: number, change: number): void {
    const tools = this.storedTools();
    tools[id] = (this.getCatToolsById(id) ?? 0) + change;
    this.settings.write('CAT_TOOLS', tools);
    events.send(FrameworkEvent.CAT_TOOLS_CHANGE, id);
  }

  /** The seconds for which each tool still works. */
  getCatToolsTime(): Record<string, number> {
    return this.settings.record<number>('CAT_TOOLS_TIME', 'number');
  }
  getCatToolsTimeById(id: number): number | undefined {
    return this.getCatToolsTime()[id];
  }
  addCatToolsTime(id: number, seconds: number): void {
    const times = this.getCatToolsTime();
    times[id] = Math.max(0, (times[id] ?? 0) + seconds);
    this.settings.write('CAT_TOOLS_TIME', times);
    events.send(FrameworkEvent.CAT_TOOLS_TIME_CHANGE, id);
  }
  subCatToolsTime(id: number): void {
    this.addCatToolsTime(id, -1);
  }

  /** The mark on the button to the cat house. */
  getHasNewCat(): boolean {
    return this.settings.flag('HAS_NEW_CAT', true);
  }
  setHasNewCat(isNew: boolean): void {
    this.settings.write('HAS_NEW_CAT', isNew);
    events.send(FrameworkEvent.HAS_NEW_CAT_CHANGE);
  }
}
