import type { Label, Node } from '../../../engine';
import { localStore } from '../../../host/store/local-store';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { popOut } from '../../core/windows/pop';

interface OfferWindow {
  levelType: number;
  targetVideoNum: number;
  readonly curLevelList: readonly { prefab: number }[];
  btnUnlockAll: Node;
  btnUnlockNewLevel: Node;
  unlockAllPanel: Node;
  one: Node;
  two: Node;
  videoNum: Label;
}

const countKey = (group: number): string => `看视频解锁模式${group}的次数`;
const doneKey = (group: number): string => `模式${group}全部解锁关卡`;
const watched = (group: number): number => localStore.getNumber(countKey(group));
const track = (group: number, event: string): void => Native.TrackEvent(`${Lite.data.getModelName(group)}模式_${event}`);

/** Rewarded videos that unlock every level of a list at once. */
export class UnlockOffer {
  constructor(private readonly window: OfferWindow) {}

  open(videos: number): void {
    const { window } = this;
    window.one.active = true;
    window.two.active = videos > 1;
    window.targetVideoNum = videos;
    window.unlockAllPanel.active = true;
    this.setUnlockBtn();
  }

  close(): void {
    const { unlockAllPanel } = this.window;
    popOut(unlockAllPanel, () => (unlockAllPanel.active = false));
  }

  setUnlockBtn(): void {
    const { btnUnlockAll, videoNum, levelType, targetVideoNum } = this.window;
    btnUnlockAll.active = localStore.get(doneKey(levelType)) !== 'true';
    videoNum.text = `(${watched(levelType)}/${targetVideoNum})`;
  }

  watch(): void {
    // It may take seconds to come, and the window may show another list by then.
    const { levelType: group, curLevelList: levels, targetVideoNum: videos } = this.window;
    watchVideo(() => {
      track(group, '关卡全解锁视频点');
      localStore.set(countKey(group), String(watched(group) + 1));
      this.setUnlockBtn();
      if (watched(group) < videos) return;
      this.unlock(group, levels);
      this.window.btnUnlockAll.active = false;
    });
  }

  /** A single video unlocks the list, whatever was counted before. */
  watchOnce(): void {
    const { levelType: group, curLevelList: levels } = this.window;
    watchVideo(() => {
      track(group, '关卡全解锁视频点');
      this.unlock(group, levels);
      this.window.btnUnlockNewLevel.active = false;
    });
  }

  private unlock(group: number, levels: OfferWindow['curLevelList']): void {
    localStore.set(doneKey(group), 'true');
    track(group, '关卡全解锁');
    for (const { prefab } of levels) Lite.data.lockUserLevel(prefab, true);
    this.close();
  }
}
