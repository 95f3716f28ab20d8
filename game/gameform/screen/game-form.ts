import { screen, type Label, type Node } from '../../../engine';
import { ttHost } from '../../../host/tt-host';
import { localStore } from '../../../host/store/local-store';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import { deafen, hear, type Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { LevelCfg } from '../../sheets/level-cfg';
import { levelMap, type LevelShowData } from '../level/level-map';
import { Buttons } from './buttons';
import { CatReactions } from './cat-reactions';
import { pulse } from './pulse';

/** After this many seconds in a level, it is noted that the player is still there. */
const STAY_MARKS = [30, 90, 180, 300];
const EXTRA_SECONDS = 60;
/** At this many seconds left the hint button calls attention, then the add-time button, then the clock ticks. */
const ATTENTION = { hint: 60, addTime: 30, tick: 10 };
/** The one level that is shown beside the screen's own layers. */
const LEVEL_ON_MAP_NODE = 34;

/** The screen in which every level is played: its buttons, its countdown and the cat's reactions. */
export class gameForm extends UIForm {
  btnHome!: Node;
  btnTips!: Node;
  btnNext!: Node;
  btnNode!: Node;
  btnAddCountdownTime!: Node;
  labCountdown!: Label;
  countdownNode!: Node;
  /** The cat sleeps where the clock would be. */
  calmNode!: Node;
  tailNode!: Node;
  miaoAnim!: Node;
  emoNode!: Node;
  adFlag!: Node;
  screenFlag!: Node;
  mShowLevelID = 1;
  /** In this level the player had a hint without a video. */
  private hadFreeHint = false;
  private cat!: CatReactions;
  private buttons!: Buttons;

  ShowIconAd(): void {
    Native.ShowIconAd(0.05, (screen.height / 2 + this.adFlag.y) / screen.height, 'game');
  }

  /** Builds the result screen before the first level ends; without data it closes itself at once. */
  override onLoad(): void {
    this.cat = new CatReactions(this.tailNode, this.miaoAnim, this.emoNode);
    this.buttons = new Buttons(this.btnNode, (isOn) => this.listen(isOn));
    BundleMgr.loadEndBundle(() => Lite.ui.pushUIForm(UIForms.EndForm, null, null, Bundles.endform), null, false);
  }

  override willShow(data?: FormData): void {
    super.willShow(data);
    events.on(FrameworkEvent.COUNTDOWN_OVER, this, this.onShowTail);
    events.on(FrameworkEvent.ONLY_SHOW_TAIL, this, this.onOnlyShowTail);
    for (const end of [FrameworkEvent.LEVEL_WON, FrameworkEvent.GAME_LEVEL_END]) events.on(end, this, () => this.buttons.slideOut());
    events.on(FrameworkEvent.LEVEL_WON, this, () => this.cat.lookAway());
    events.on(FrameworkEvent.SHOW_GAME_BTN, this, (isShown) => (isShown ? this.buttons.show() : this.buttons.slideOut()));
    events.on(FrameworkEvent.SHOW_MIAO_ANIM, this, this.onShowMiaoAnim);
    events.on(FrameworkEvent.GAME_STATE_REPLAY, this, this.onGameReplay);
    events.on(FrameworkEvent.SHOW_COUNTDOWN_TIME, this, this.onShowCountdown);
    events.on(FrameworkEvent.SHOW_CAT_EMO, this, this.onShowCatEmo);
  }

  override willHide(): void {
    this.leaveLevel();
    this.buttons.hide();
    super.willHide();
  }

  override onShow(): void {
    this.unscheduleAll();
    this.onShowLevelMap();
    const name = this.levelName;
    for (const seconds of STAY_MARKS) this.scheduleOnce(() => Native.TrackEvent(`${name}_${seconds}s`), seconds);
    this.ShowIconAd();
  }

  /** Marks the buttons that cost a video. */
  setBtnVideoUI(): void {
    const next = this.nextLevel;
    const isNextFree = next !== undefined && next in Lite.data.getUserLevel() && Lite.data.getLevelIsLock(next);
    this.btnNext.child('video')!.active = !isNextFree;
    this.btnTips.child('video')!.active = !Lite.myGame.isFirstCard;
  }

  onBtnHome(): void {
    const leave = () => {
      Native.TrackEvent(`${this.levelName}_中途返回选关页面`);
      Native.ShowInsertAdByGameTime();
      events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
    };
    Lite.ui.pushUIForm('transitionForm', { type: 1, cb: leave }, null, Bundles.homeform);
    Native.HideIconAd();
  }

  override goBack(): boolean {
    if (this.buttons.isShown) this.onBtnHome();
    // From the result that some levels show themselves.
    else if (!Lite.myGame.isPlaying) events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
    return true;
  }

  onBtnTips(): void {
    const video = this.btnTips.child('video')!;
    const showHint = (mark: string) => {
      Native.TrackEvent(this.levelName + mark);
      Lite.data.setUserLevelTips(Lite.myGame.currentLevelId);
      Lite.entity.showEntity('tipsNode', this.node);
    };
    if (!video.active) {
      // The phone app's allowance counts levels, not hints.
      if (!this.hadFreeHint) Lite.myGame.addCloseTishi(-1);
      this.hadFreeHint = true;
      showHint('_提示');
      return;
    }
    const isStillHere = this.presence();
    watchVideo(() => {
      if (!isStillHere()) return;
      video.active = false;
      showHint('_游戏提示视频点');
    });
  }

  /** Skips to the next level. */
  onBtnNext(): void {
    const next = this.nextLevel;
    if (next === undefined) {
      Lite.ui.showToast('暂无更多关卡！');
      return;
    }
    Lite.myGame.loadLevelBundle(next, false);
    if (Lite.data.getPower() <= 0) {
      Lite.entity.showEntity('powerWindow', this.node, { type: 2 });
      return;
    }
    if (!this.btnNext.child('video')!.active) {
      this.skipTo(next);
      return;
    }
    const isStillHere = this.presence();
    watchVideo(() => {
      Native.TrackEvent(`${this.levelName}_游戏中下一关视频点`);
      Lite.data.lockUserLevel(next, true);
      if (!isStillHere()) return;
      // Paid for: should its bundle still load, the next tap is free.
      this.setBtnVideoUI();
      this.skipTo(next);
    });
  }

  /** Starts the current level inside this screen. */
  onShowLevelMap(): void {
    const game = Lite.myGame;
    Native.TrackEvent(`${this.levelName}_进入`);
    localStore.set('游戏次数', String(localStore.getNumber('游戏次数') + 1));
    this.btnNext.active = game.isShowNextBtn;
    this.buttons.hide();
    this.cat.hideAll();
    this.hadFreeHint = false;
    const row = LevelCfg.get(game.currentLevelId);
    this.mShowLevelID = row?.resID ?? game.currentLevelId;
    Lite.audio?.playAudioMusic('bgm');
    this.resetAddTime();
    this.calmNode.active = Boolean(row?.isShowCountdownTime) && !game.isFirstCard && Lite.data.getIsCatMoodMax();
    this.btnTips.active = Boolean(row?.tipsNum);
    this.showMap();
    this.setBtnVideoUI();
    const next = this.nextLevel;
    // Without the overlay: this level is being played while the next one loads.
    if (next !== undefined) game.loadLevelBundle(next, false);
  }

  onOnlyShowTail(_flag?: boolean | void): void {
    this.cat.sweep((Lite.myGame.currentLevelMap as levelMap | null)?.swept ?? 'left');
  }

  onShowTail(keepsButtons?: boolean | void): void {
    if (keepsButtons) return;
    this.buttons.slideOut();
    this.onOnlyShowTail();
  }

  onShowMiaoAnim(): void {
    this.cat.lookIn();
  }

  onGameReplay(): void {
    Lite.entity.hideAllEntity(this.mapName, true);
    this.onShowLevelMap();
  }

  onShowCountdown(seconds: number): void {
    if (!LevelCfg.get(Lite.myGame.currentLevelId)?.isShowCountdownTime) return;
    const { btnAddCountdownTime } = this;
    btnAddCountdownTime.active = true;
    this.calmNode.active = false;
    this.labCountdown.text = Common.secondToDate3(seconds);
    if (seconds <= ATTENTION.tick) {
      Lite.audio?.playAudio('钟表');
      btnAddCountdownTime.stopActions();
      btnAddCountdownTime.run(pulse(1.2, 1));
    }
    if (seconds <= ATTENTION.hint) this.callForHint();
    if (seconds <= ATTENTION.addTime) btnAddCountdownTime.run(pulse(1.4, 2));
  }

  /** Only the light swells: its mark of a video stays as large as it is. */
  private callForHint(): void {
    this.btnTips.run(pulse(1.4, 2));
    this.btnTips.child('video')!.run(pulse(1 / 1.4, 2));
  }

  onAddCountdownTime(): void {
    watchVideo(() => {
      Native.TrackEvent(`${this.levelName}_游戏中加时视频点`);
      events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, EXTRA_SECONDS);
    });
  }

  onShowCatEmo(isHappy = false): void {
    this.cat.showEmotion(isHappy);
  }

  private listen(isOn: boolean): void {
    const presses: readonly Press[] = [
      [this.btnHome, this.onBtnHome, 'touchend'],
      [this.btnTips, this.onBtnTips, 'touchend'],
      [this.btnNext, this.onBtnNext, 'touchend'],
      [this.btnAddCountdownTime, this.onAddCountdownTime],
    ];
    if (isOn) hear(presses, this);
    else deafen(presses, this);
  }

  /** A video may take so long to come that the player has left the level meanwhile. */
  private presence(): () => boolean {
    const level = Lite.myGame.currentLevelId;
    return () => this.node.awake && Lite.myGame.currentLevelId === level;
  }

  private get levelName(): string {
    return Lite.data.getLevelMsg(Lite.myGame.currentLevelId);
  }

  private get mapName(): string {
    return `level${this.mShowLevelID}`;
  }

  private get nextLevel(): number | undefined {
    return Lite.data.getNextLevel(Lite.myGame.currentLevelId);
  }

  private showMap(): void {
    const parent = this.mShowLevelID === LEVEL_ON_MAP_NODE ? this.node.parent!.child('mapNode') : this.node.child('level');
    const data: LevelShowData = { cb: () => this.buttons.show(), resID: this.mShowLevelID };
    const map = Lite.entity.showEntity<levelMap>(this.mapName, parent ?? this.node, data);
    // A level that cannot be shown must not keep the player in an empty screen.
    if (!map) this.scheduleOnce(this.giveUp);
  }

  private readonly giveUp = (): void => {
    Lite.ui.showToast('资源加载中，请稍后...');
    events.send(FrameworkEvent.GAME_STATE_OVER, undefined);
  };

  private resetAddTime(): void {
    const { btnAddCountdownTime: button } = this;
    button.active = false;
    button.stopActions();
    button.scale = 1;
    button.angle = 0;
  }

  private skipTo(next: number): void {
    const game = Lite.myGame;
    if (!game.getLevelBundleLoaded(next)) return;
    Lite.data.subPower(1);
    Native.TrackEvent(`${this.levelName}_跳关`);
    // Nobody plays it any more: won or lost behind the curtain, it would end the next one as well.
    game.isLevelOver = true;
    const change = () => {
      this.leaveLevel();
      game.currentLevelId = next;
      game.isLevelOver = false;
      this.onShowLevelMap();
    };
    Lite.ui.pushUIForm('transitionForm', { type: 2, ID: next, cb: change }, null, Bundles.homeform);
  }

  private leaveLevel(): void {
    Lite.entity.hideAllEntity(this.mapName, true);
    if (!ttHost || Lite.myGame.isOpenMemoryClear) Lite.entity.clearPrefab(this.mapName);
  }
}
