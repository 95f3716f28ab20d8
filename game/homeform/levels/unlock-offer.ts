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
    this.window.btnUnlockAll.active = localStore.get(this.doneKey) !== 'true';
    this.window.videoNum.text = `(${this.watched}/${this.window.targetVideoNum})`;
  }

  watch(): void {
    watchVideo(() => {
      this.track('关卡全解锁视频点');
      localStore.set(this.countKey, String(this.watched + 1));
      this.setUnlockBtn();
      if (this.watched < this.window.targetVideoNum) return;
      this.unlockList();
      this.window.btnUnlockAll.active = false;
    });
  }

  /** A single video unlocks the list, whatever was counted before. */
  watchOnce(): void {
    watchVideo(() => {
      this.track('关卡全解锁视频点');
      this.unlockList();
      this.window.btnUnlockNewLevel.active = false;
    });
  }

  private unlockList(): void {
    localStore.set(this.doneKey, 'true');
    this.track('关卡全解锁');
    for (const { prefab } of this.window.curLevelList) Lite.data.lockUserLevel(prefab, true);
    this.close();
  }

  private track(event: string): void {
    Native.TrackEvent(`${Lite.data.getModelName(this.window.levelType)}模式_${event}`);
  }

  private get watched(): number {
    return localStore.getNumber(this.countKey);
  }

  private get countKey(): string {
    return `看视频解锁模式${this.window.levelType}的次数`;
  }

  private get doneKey(): string {
    return `模式${this.window.levelType}全部解锁关卡`;
  }
}
