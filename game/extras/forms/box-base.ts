import { Sprite, type Node, type SpriteFrame } from '../../../engine';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { promotionHost } from '../promotion-host';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    PRIZE_KEY_CHANGE: void;
    PRIZE_BOX_UNLOCAK: void;
  }
}

const KEYS = 3;
const ITEM = 'boxItem';

/** Nine boxes in any order, three keys, and more for a video. */
export class boxBase extends UIForm<{ callback?: () => void }> {
  override isMask = true;
  checked!: Sprite;
  unchecked!: Sprite;
  noKey!: SpriteFrame;
  hasKey!: SpriteFrame;
  boxContainer!: Node;
  noKeyContainer!: Node;
  /** The children of its first child are the keys. */
  keysContainer!: Node;
  checkContainer!: Node;
  btnReceive!: Node;
  btnClose!: Node;
  readonly maxBoxNum = 9;
  boxList: readonly object[] = [];

  override willShow(data?: FormData): void {
    super.willShow(data);
    const { prizeBoxes } = promotionHost;
    this.boxList = Common.getRandomArrayElements(prizeBoxes, prizeBoxes.length);
    promotionHost.clearPrizeKey();
    promotionHost.clearPrizeBox();
    promotionHost.addPrizeKey(KEYS);
    this.tick(true);
    this.checkContainer.active = true;
    this.initBox();
    events.on('PRIZE_KEY_CHANGE', this, () => this.onPrizeKeyChanged());
    events.on('PRIZE_BOX_UNLOCAK', this, () => this.onPrizeBoxUnLock());
  }

  protected override presses(): readonly Press[] {
    return [
      [this.unchecked.node, this.checkboxChange, 'touchend'],
      [this.btnReceive, this.onVideo, 'touchend'],
      [this.btnClose, this.onCloseBox, 'touchend'],
    ];
  }

  initBox(): void {
    BundleMgr.loadBoxBundle(() => {
      Lite.entity.hideAllEntity(ITEM);
      this.boxContainer.destroyChildren();
      for (const row of this.boxList) Lite.entity.showEntity(ITEM, this.boxContainer, row);
    });
    this.updateKeyNum();
  }

  getOpenNum(): number {
    return Object.keys(promotionHost.getPrizeBox()).length;
  }

  updateKeyNum(): void {
    const keys = promotionHost.getPrizeKey();
    const isAllOpen = this.getOpenNum() >= this.maxBoxNum;
    const hasKeys = !isAllOpen && keys > 0;
    this.noKeyContainer.active = !hasKeys;
    this.keysContainer.active = hasKeys;
    if (isAllOpen) this.checkboxChange();
    const icons = hasKeys ? this.keysContainer.children[0]!.children : [];
    for (const [index, icon] of icons.entries()) icon.getComponent(Sprite)!.frame = index < keys ? this.hasKey : this.noKey;
  }

  onPrizeKeyChanged(): void {
    this.updateKeyNum();
  }

  onPrizeBoxUnLock(): void {}

  /** With all boxes open there is nothing to get any more. */
  checkboxChange(): void {
    const isAllOpen = this.getOpenNum() >= this.maxBoxNum;
    if (isAllOpen) this.checkContainer.active = false;
    this.tick(!isAllOpen && !this.checked.node.active);
  }

  onVideo(): void {
    watchVideo(() => {
      Native.TrackEvent('奖励盒子视频点');
      promotionHost.addPrizeKey(KEYS);
    });
  }

  /** What follows may be another form of that name. */
  onCloseBox(): void {
    Lite.ui.hideUIForm(UIForms.BoxForm);
    this.FormData?.callback?.();
  }

  private tick(isTicked: boolean): void {
    this.checked.node.active = isTicked;
    this.btnReceive.active = isTicked;
    this.btnClose.active = !isTicked;
  }
}
