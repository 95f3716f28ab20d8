import type { Label, Node } from '../../../engine';
import { localStore } from '../../../host/store/local-store';
import { Lite } from '../../script/lite';
import { Native } from '../../script/native/native';
import { watchVideo } from '../../script/video';

interface OfferWindow {
  levelType: number;
  targetVideoNum: number;
  readonly curLevelList: readonly { prefab: number }[];
  btnUnlockAll: Node;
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
    this.refresh();
  }

  close(): void {
    this.window.unlockAllPanel.active = false;
  }

  refresh(): void {
    this.window.btnUnlockAll.active = localStore.get(this.doneKey) !== 'true';
    this.window.videoNum.text = `(${this.watched}/${this.window.targetVideoNum})`;
  }

  watch(): void {
    const title = Lite.data.getModelName(this.window.levelType);
    watchVideo(() => {
      Native.TrackEvent(`${title}模式_关卡全解锁视频点`);
      localStore.set(this.countKey, String(this.watched + 1));
      this.refresh();
      if (this.watched < this.window.targetVideoNum) return;
      localStore.set(this.doneKey, 'true');
      Native.TrackEvent(`${title}模式_关卡全解锁`);
      for (const { prefab } of this.window.curLevelList) Lite.data.lockUserLevel(prefab, true);
      this.window.btnUnlockAll.active = false;
      this.close();
    });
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
