import { clock, screen, ScrollView, Sprite, type Label, type Node } from '../../../engine';
import { localStore } from '../../../host/store/local-store';
import { Common } from '../../core/common/common';
import type { LevelRecord } from '../../core/data/levels';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { Bundles } from '../../core/resource/bundle-names';
import { levelsOfGroup, nextToPlay } from './level-list';
import { ListScreen } from './list-screen';
import { LongRow } from './long-row';
import { UnlockOffer } from './unlock-offer';

interface ListData {
  type: number;
  /** Goes straight on to the new levels. */
  isNew?: boolean;
}

/** The list that a player meets first; the others are reached through it. */
const FIRST_GROUP = 1;
const NEW_GROUP = 2;
const MARK_WIDTH = 85;
/** Seconds until it has opened again. */
const CURTAIN = 0.6;
/** `reach`: from its middle to its edge, with a little room. */
const CARD = { width: 246, gap: 70, reach: 165 };

/** The level list of one group: a row of cards, a row of marks, and the offer to unlock them all. */
export class levelWindow extends ListScreen<ListData> {
  bg!: Node;
  scroll!: Node;
  levelLayout!: Node;
  selectLayout!: Node;
  btnUnlockAll!: Node;
  btnUnlockNewLevel!: Node;
  unlockAllPanel!: Node;
  one!: Node;
  two!: Node;
  videoNum!: Label;
  btnVideo!: Node;
  btnNo!: Node;
  btnNewLevel!: Node;
  lblNewCountDown!: Label;
  adFlag!: Node;

  levelType = 0;
  curLevelList: LevelRecord[] = [];
  targetVideoNum = 2;
  mFirst = true;
  /** The new levels open this long after the first launch. */
  readonly maxNewLeveLTime = 60_000;
  private readonly offer = new UnlockOffer(this);

  protected presses() {
    return [
      [this.btnClose, this.onClose],
      [this.btnCatHouse, this.onShowCatHouse],
      [this.btnVideo, this.onClickVideoUnlock],
      [this.btnNo, this.onClickNo],
      [this.btnNewLevel, this.onClickNewLevel],
      [this.btnUnlockAll, this.onShowUnlockNewPanel],
      [this.btnUnlockNewLevel, this.onShowUnlockNewPanel],
      [this.btnAddPower, this.onAddPower, 'touchend'],
    ] as const;
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHOW_VIDEO_LOCK_LEVEL, this, this.onShowVideoLockLevel);
    events.on(FrameworkEvent.GAME_STATE_START, this, this.saveListPos);
    events.on(FrameworkEvent.UNLOCK_LEVELS, this, this.onShowUnlockNewPanel);
    this.showNewLevelFace();
    if (this.timeToNewLevels > 0) this.schedule(this.showCountDown, 1);
  }

  override willHide(): void {
    super.willHide();
    this.unschedule(this.showCountDown);
    this.hideCards();
    Lite.entity.hideAllEntity('starWindow');
  }

  override onShow(data?: EntityData): void {
    const { type, isNew } = data as ListData;
    this.levelType = type;
    this.hideCards();
    this.showBackground();
    this.curLevelList = levelsOfGroup(type);
    this.scroll.child('scrollBar')!.width = MARK_WIDTH * (this.curLevelList.length + 1);
    this.showCards();
    this.scrollToSaved();
    this.startLampAndCat();
    this.onShowNewCat();
    Lite.data.getOpenAllLevelVideoTime();
    this.offer.setUnlockBtn();
    this.showBtn();
    // The curtain before them hangs already.
    if (isNew && this.areNewLevelsOpen()) this.onShow({ type: NEW_GROUP });
    this.ShowIconAd();
    this.scheduleOnce(this.fetchNext, CURTAIN);
  }

  onShowUnlockNewPanel(): void {
    this.offer.open(1);
  }

  onShowUnlockAllPanel(): void {
    this.offer.open(2);
  }

  onClickVideoUnlock(): void {
    this.offer.watch();
  }

  onUnlockNewPanel(): void {
    this.offer.watchOnce();
  }

  onClickNo(): void {
    this.offer.close();
  }

  override goBack(): void {
    if (this.unlockAllPanel.active) this.onClickNo();
    else super.goBack();
  }

  onShowVideoLockLevel(level: number): void {
    Lite.entity.showEntity('videoLockLevelWindow', this.node, { ID: level });
  }

  /** Most players tap the card that calls them: its level is on its way before they do. */
  private readonly fetchNext = (): void => {
    const next = nextToPlay(this.curLevelList.filter(({ isOpen }) => isOpen).map(({ prefab }) => prefab));
    if (next) Lite.myGame.loadLevelBundle(next, false);
  };

  onClickNewLevel(): void {
    if (this.areNewLevelsOpen()) this.behindCurtain(() => this.onShow({ type: NEW_GROUP }));
  }

  /** Says when they will be, otherwise. */
  private areNewLevelsOpen(): boolean {
    const isLocked = this.btnNewLevel.child('lock')!.active;
    if (isLocked) Lite.ui.showToast('倒计时结束后自动解锁');
    return !isLocked;
  }

  onClose(): void {
    Native.HideIconAd();
    if (this.levelType === NEW_GROUP) {
      this.behindCurtain(() => this.onShow({ type: FIRST_GROUP }));
      return;
    }
    this.behindCurtain(() => this.hide());
    events.send(FrameworkEvent.SHOW_HOME_ICON, {});
  }

  saveListPos(level: number): void {
    const index = Math.max(
      0,
      this.curLevelList.findIndex(({ prefab }) => prefab === level),
    );
    if (this.levelType === FIRST_GROUP) Lite.data.setCurrentOrder(index);
    else Lite.data.setNewCurrentOrder(index);
  }

  readonly showCountDown = (): void => {
    this.showNewLevelFace();
    if (this.timeToNewLevels <= 0) this.unschedule(this.showCountDown);
  };

  ShowIconAd(): void {
    const { x, y } = this.adFlag;
    Native.ShowIconAd((screen.width / 2 + x) / screen.width, (screen.height / 2 + y) / screen.height, 'level');
  }

  private get timeToNewLevels(): number {
    return this.maxNewLeveLTime - (clock.now() - localStore.getNumber('首次启动时间'));
  }

  private showNewLevelFace(): void {
    const left = this.timeToNewLevels;
    this.btnNewLevel.child('lock')!.active = left > 0;
    this.btnNewLevel.child('icon')!.active = left <= 0;
    if (left > 0) this.lblNewCountDown.text = Common.secondToDate1(left / 1000);
  }

  private showBtn(): void {
    const isLocked = this.curLevelList.some(({ prefab }) => !Lite.data.getLevelIsLock(prefab));
    this.btnUnlockAll.active = this.levelType === FIRST_GROUP && isLocked;
    this.btnNewLevel.active = this.levelType === FIRST_GROUP;
    this.btnUnlockNewLevel.active = false;
  }

  private showBackground(): void {
    const { levelType } = this;
    Lite.resource.loadBundleAsset(Bundles.homeform, `texture/bigImg/levelBg${levelType}`, 'picture', (_error, picture) => {
      // The list may have changed meanwhile.
      if (picture && this.isValid && levelType === this.levelType) this.bg.getComponent(Sprite)!.frame = picture;
    });
  }

  /** Closed levels have no card. The first card is always playable, the last one stands for what is to come. */
  private showCards(): void {
    const shown = this.curLevelList.filter(({ isOpen }) => isOpen);
    if (shown[0] && !shown[0].isLock) Lite.data.lockUserLevel(shown[0].prefab, true);
    const list = [...shown.map(({ prefab }) => prefab), 0];
    const cards = list.map((ID, place) => ({ ID, index: place + 1, list }));
    for (const row of this.rows) row.fill(cards);
  }

  private hideCards(): void {
    for (const row of this.rows) row.clear();
  }

  private get rows(): LongRow[] {
    return [this.levelLayout, this.selectLayout].map((row) => row.getComponent(LongRow)!);
  }

  /** Near the end of a long list that place is a little off: the row then moves on until the whole card is in sight. */
  private scrollToSaved(): void {
    const { levelLayout, scroll, curLevelList } = this;
    const place = this.levelType === FIRST_GROUP ? Lite.data.getCurrentOrder() : Lite.data.getNewCurrentOrder();
    const isAtStart = this.mFirst || place === 1;
    this.mFirst = false;
    const spare = levelLayout.width - scroll.width;
    let x = 0;
    if (!isAtStart && spare > 0) {
      const cardsBefore = curLevelList.slice(0, place).filter(({ isOpen }) => isOpen).length;
      const card = levelLayout.getComponent(LongRow)!.middleOf(cardsBefore);
      x = ((CARD.width * place + CARD.gap * (place + 1)) / levelLayout.width) * spare;
      x = Math.min(Math.max(x, card + CARD.reach - scroll.width), card - CARD.reach);
    }
    scroll.getComponent(ScrollView)!.fraction = x / spare || 0;
  }
}
