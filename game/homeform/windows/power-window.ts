import { call, Label, to, wait, type Node } from '../../../engine';
import { localStore } from '../../../host/store/local-store';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { watchVideo } from '../../core/video';
import { Words } from '../../core/widgets/words';
import { VideoWindow } from '../../core/windows/video-window';

const SINGLE = 1;
const INFINITE = 2;
const VIDEOS_OF_A_DAY = 3;
/** What a single video brings grows with how many were watched before. */
const REWARDS = [2, 3, 5, 10, 999];
const WATCHED = '看视频获得体力的次数';

/** Power for rewarded videos: three in a day free the rest of it, and one gives a fixed amount. */
export class powerWindow extends VideoWindow<{ type: number; closeCb?: () => void }> {
  view!: Node;
  title!: Node;
  labNum!: Label;

  override willShow(data?: EntityData): void {
    // A copy: the window changes its type, and callers may hand the same record again.
    super.willShow({ ...(data as { type: number }) });
    events.on(FrameworkEvent.InfinitePowerVideoNumChange, this, this.onShowVideoNum);
  }

  override onShow(): void {
    this.setUI();
    Native.HideIconAd();
  }

  setUI(): void {
    if (Lite.data.getInfinitePowerVideoTime()) this.offerType = SINGLE;
    const isSingle = this.offerType === SINGLE;
    for (const holder of [this.title, this.view]) {
      holder.child('power1')!.active = isSingle;
      holder.child('power2')!.active = !isSingle;
    }
    this.view.child('des1')!.active = isSingle;
    this.view.child('des2')!.active = !isSingle;
    this.sayOffer(isSingle ? 'des1' : 'des2', isSingle ? 'ask-power-one' : 'ask-power-endless');
    this.labNum.text = isSingle ? 'X1' : 'X999';
    this.videoNum.active = !isSingle;
    this.onShowVideoNum();
  }

  onShowVideoNum(): void {
    this.videoNum.getComponent(Label)!.text = `（${Lite.data.getInfinitePowerVideoNum()}/${VIDEOS_OF_A_DAY}）`;
  }

  getAddPowerNum(): number {
    return REWARDS[Math.min(localStore.getNumber(WATCHED), REWARDS.length - 1)]!;
  }

  onVideo(): void {
    // It may take seconds to come, and the window may offer something else by then.
    const { offerType } = this;
    watchVideo(() => (offerType === SINGLE ? this.rewardSingle() : this.rewardInfinite()));
  }

  /** The infinite offer turns into the single one; closing that ends it. */
  override onClose(): void {
    if (this.offerType === SINGLE || Lite.data.getInfinitePowerVideoTime()) {
      this.hide();
      this.LogicData?.closeCb?.();
      return;
    }
    const change = () => {
      this.offerType = SINGLE;
      this.setUI();
    };
    const { view } = this;
    view.stopActions();
    view.run(to(0.1, { scale: 0 }), wait(0.1), call(change), to(0.1, { scale: 0.5 }), to(0.1, { scale: 1.1 }), to(0.1, { scale: 1 }));
  }

  /** Whoever tapped a level should know why this came instead. */
  private sayOffer(holder: string, offer: string): void {
    const words = this.view.child(holder)!.findComponent(Words)!;
    words.show(Lite.data.getPower() > 0 ? offer : `${offer}-out`);
  }

  private rewardSingle(): void {
    const power = this.getAddPowerNum();
    Lite.data.addPower(power, true);
    Native.TrackEvent(`获得${power}个体力视频点`);
    Lite.ui.showToast(`恭喜获得体力+${power}！！`);
    localStore.set(WATCHED, String(localStore.getNumber(WATCHED) + 1));
    if (power === 999) Native.TenjinTrackEvent('login');
    this.onClose();
  }

  private rewardInfinite(): void {
    Native.TrackEvent('获得无限体力视频点');
    if (Lite.data.getInfinitePowerVideoNum() >= VIDEOS_OF_A_DAY) {
      Lite.ui.showToast('今日已获取无限体力！');
      return;
    }
    Lite.data.addInfinitePowerVideoNum();
    if (Lite.data.getInfinitePowerVideoNum() < VIDEOS_OF_A_DAY) return;
    Native.TrackEvent('看完三次视频获得无限体力');
    Native.TenjinTrackEvent('login');
    Lite.data.setInfinitePowerVideoTime();
    Lite.data.addPower(999, true);
    Lite.ui.showToast('恭喜获得无限体力！！');
    this.onClose();
  }

  private get offerType(): number {
    return this.LogicData?.type ?? INFINITE;
  }
  private set offerType(type: number) {
    this.LogicData = { ...this.LogicData, type };
  }

  private get videoNum(): Node {
    return this.btnVideo.child('labVideoNum')!;
  }
}
