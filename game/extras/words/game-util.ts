import { clock, random, screen, Sprite, type Point, type Prefab } from '../../../engine';
import { ArrayUtil } from '../../core/common/array-util';
import { formatNumber } from '../../core/common/time-texts';
import { Lite } from '../../core/lite';
import { pictureAt } from '../pieces/picture-at';

interface Size {
  width: number;
  height: number;
}

/** Milliseconds: whoever has not answered by then won't. */
const PATIENCE = 20_000;
/** Two taps within so many milliseconds are one. */
const APART = 100;
/** Beside a corner, up to so many units away. */
const BESIDE = 50;

/** Of a grid of letters: each is asked whether the finger means it, and all words are found. */
export const GameEventName = { LEVEL13_SELECT: 'level13_select', GAME_OVER97: 'gameover97' } as const;

/** What word games need beside the common helpers. */
export class GameUtil {
  /** When somebody last asked `btXinZhi`. */
  static endtime = 0;

  /** Its edges belong to it. */
  static pointInPolygon({ x, y }: Point, area: Record<'xMin' | 'xMax' | 'yMin' | 'yMax', number>): boolean {
    return x >= area.xMin && x <= area.xMax && y >= area.yMin && y <= area.yMax;
  }

  /** From the smaller to the larger, which never comes. */
  static limit(a: number, b: number): number {
    return Math.min(a, b) + random() * Math.abs(b - a);
  }

  static limitInteger(a: number, b: number): number {
    return Math.floor(GameUtil.limit(a, b + 1));
  }

  static getRandom(min: number, max: number): number {
    if (!Number.isFinite(min) || !Number.isFinite(max)) return 0;
    return min >= max ? min : Math.min(max, Math.floor(random() * (max - min + 1) + min));
  }

  /** In place. */
  static randomSelect<Item>(list: Item[]): Item[] {
    return new ArrayUtil().shuffle(list);
  }

  /** As 01:2:05, or with type 2 as 01小时2分05秒; without hours as 2:05. */
  static getFormatBySecond(seconds = 0, type = 1): string {
    if (seconds <= 0) return '00:00:00';
    const [hours, minutes] = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60)];
    const [hour, minute, second] = [formatNumber(hours), minutes ? String(minutes) : '00', formatNumber(Math.floor(seconds % 60))];
    if (type === 2) return `${hours ? `${hour}小时` : ''}${minute}分${second}秒`;
    if (!hours) return `${minute}:${second}`;
    return `${hour}:${minute}:${second}`;
  }

  static gameboudelImg(sprite: Sprite, path: string, bundleName = 'game'): void {
    Lite.resource.loadBundleAsset(bundleName, path, 'picture', (_, picture) => {
      if (picture && sprite.isValid) sprite.frame = picture;
    });
  }

  static careteSeverImgae(sprite: Sprite, url: string): void {
    pictureAt(url).then(
      (picture) => sprite.isValid && (sprite.frame = picture),
      (error) => console.warn(`"${url}" did not load`, error),
    );
  }

  static loadPrefab(path: string, bundleName: string, callback: (prefab: Prefab) => void): void {
    Lite.resource.loadBundleAsset(bundleName, path, 'prefab', (_, prefab) => prefab && callback(prefab));
  }

  /** -1 for every answer that is none. */
  static requestData(callback: (answer: unknown) => void, url: string): void {
    const read = async (): Promise<unknown> => {
      const answer = await fetch(url, { method: 'POST', signal: AbortSignal.timeout(PATIENCE) });
      if (answer.status !== 200) return -1;
      const data: unknown = await answer.json();
      console.log('数据', data);
      return data;
    };
    void read()
      .catch(() => -1)
      .then(callback);
  }

  /** How much higher a screen is than the usual one; 1 for all that are wide enough. */
  static get getIpadBiLi(): number {
    return screen.width / screen.height < 1334 / 750 ? screen.height / screen.width : 1;
  }

  static isIphoneX(): boolean {
    return screen.width / screen.height >= 2;
  }

  static getServerTime(): Date {
    return clock.date();
  }

  static replaceChar(pattern: string | RegExp, replacement: string, text: string): string {
    return text.replace(pattern, () => replacement);
  }

  /** A place for something of that size just outside the lower left or the upper right corner. */
  static judeLoca({ x, y, width, height }: Point & Size, size: Size): Point {
    const side = random() < 0.5 ? -1 : 1;
    const near = (place: number): number =>
      random() < 0.5 ? GameUtil.limitInteger(place, place - BESIDE) : GameUtil.limitInteger(place + BESIDE, place);
    return { x: near(x + (side * (width + size.width)) / 2), y: near(y + (side * (height + size.height)) / 2) };
  }

  /** False for whoever asks again at once. */
  static get btXinZhi(): boolean {
    const isNew = clock.now() - GameUtil.endtime >= APART;
    GameUtil.endtime = clock.now();
    return isNew;
  }

  /** Whether the clock stands between two times of the day, such as 20:00-22:30. Without them it always does. */
  static judgeTime(window?: string | null): boolean {
    if (!window?.includes('-')) return true;
    const now = clock.date();
    const minutes = now.getHours() * 60 + now.getMinutes() + now.getSeconds() / 60;
    const [one = 0, other = 0] = window.split('-').map((time) => {
      const [hour = 0, minute = 0] = time.split(':').map(Number);
      return hour * 60 + minute;
    });
    return minutes >= Math.min(one, other) && minutes <= Math.max(one, other);
  }
}
