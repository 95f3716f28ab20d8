import type { EntityLogic } from '../entity/entity-logic';
import { bundles, frames, type camera } from '../../../engine';
import { backButton } from '../../../host/back-button';
import { platform } from '../../../host/platform';
import { ttHost } from '../../../host/tt-host';
import { BaseModule } from '../base-module';
import { events } from '../event/events';
import { FrameworkEvent } from '../event/framework-event';
import { Lite } from '../lite';
import { Native } from '../native/native';
import { BundleMgr } from '../resource/bundle-mgr';
import { Bundles, FIRST_SCRIPT_LEVEL, levelBundle } from '../resource/bundle-names';
import { UIForms } from '../ui/ui-forms';
import { CatToolClock } from './cat-tool-clock';
import { keepWin } from './keep-win';
import { PowerClock } from './power-clock';
import { Recorder } from './recorder';
import { TtAccount } from './tt-account';
import { goBack } from './way-back';

/** So many that were asked for last stay loaded. */
const KEPT_LEVELS = 3;
/** Its text stays clear of the paws that hop in the middle while something loads. */
const ABOVE_PAWS = 90;
const LOADING = '资源加载中，请稍后...';

/** What the running level's root shows of itself to everyone; the level framework knows it whole. */
export interface RunningLevel extends EntityLogic {
  itemNumCur: number;
  /** So many things done win. */
  itemNumTotal: number;
  /** Nothing that the player does counts any more. */
  readonly isSettled: boolean;
}

/**
 * The flow of the game: which level runs, whether it is decided, and what follows. It starts and ends levels on the
 * game-flow events and lives as long as the app.
 */
export class GameState extends BaseModule {
  gamePause = false;
  /** A level runs. */
  isPlaying = false;
  /** The running level is won or lost: its items and timers stop. */
  isLevelOver = false;
  currentLevelId = 1;
  mainCamera: typeof camera | null = null;
  /** The scale of the level's view after fitting it to the screen. */
  view_scale = 0.9;
  currentLevelMap: RunningLevel | null = null;
  /** The result form tells the end of the level, or is about to: it has the way home. */
  private hasResult = false;
  /** Seconds of level time left for the stars. */
  starCountdownTime = 0;
  /** The level last started from the first card of a list. */
  level1NoVideoLevel = 0;
  readonly remote_level_open = FIRST_SCRIPT_LEVEL;

  // Switches that a remote file may replace.
  isOpenTTWwitch = false;
  isOpenType2 = false;
  isShowNextBtn = false;
  isOpenAllLevelLock = false;
  isOpenLevelLockWindow = false;
  isOpenRespawn = true;
  isOpenMemoryClear = false;
  isOpenLevel1NoVideo = true;

  WHITE_NAME_NO_VIDEO = false;
  /** The player has opened the profile of the game's account in this run. */
  isHasFollowTT = false;
  closetishi = 999;
  lastReviewWindowTime1 = 0;
  lastReviewWindowTime2 = 0;
  /** The levels whose bundles were asked for in this run, the latest last. */
  loadResLevelArr: number[] = [];
  curLoadResLevel = 0;
  /** What the player wants to do with it, once it is in. */
  private awaited: (() => void) | null = null;
  private endAnnouncement = (): void => {};

  readonly power = new PowerClock(this);
  readonly catTools = new CatToolClock(this);
  readonly recorder = new Recorder();
  readonly account = new TtAccount(this);

  override start(): void {
    Lite.myGame = this;
    Lite.data.flow = this;
    this.power.start();
    this.initRecoder();
    this.catTools.onUseCatTools();
    this.listen();
    this.schedule(() => console.log('当前资源总数:', frames.count), 1);
    ttHost?.onMemoryWarning(() => {
      console.warn('内存警告');
      if (!this.isOpenMemoryClear) this.onMemoryClear();
    });
    for (const seconds of [120, 300, 600]) this.scheduleOnce(() => Native.TrackEvent(`单次进入游戏游玩${seconds}s`), seconds);
    Native.getConfig((config) => {
      const { closetishi } = config;
      if (typeof closetishi !== 'number') return;
      this.closetishi = closetishi;
      console.log('closetishi', closetishi);
    });
  }

  /** The level started from a list's first card runs without time and with free hints. */
  get isFirstCard(): boolean {
    return this.isOpenLevel1NoVideo && this.level1NoVideoLevel === this.currentLevelId;
  }

  isBuilt(level: number): boolean {
    return bundles.has(levelBundle(level));
  }

  addCloseTishi(change: number): void {
    this.closetishi += change;
  }

  onGameStart(level: number): void {
    if (this.isPlaying) return;
    const start = () => {
      // A download may have failed.
      if ([Bundles.gameform, levelBundle(level)].every((bundle) => BundleMgr.isLoaded(bundle))) this.startLevel(level);
      else {
        this.isPlaying = false;
        this.showLoadingToast();
      }
    };
    this.beginPlay();
    BundleMgr.loadGameBundle(() => BundleMgr.loadBundleOnce(levelBundle(level), null, start));
  }

  replay(): void {
    this.recorder.start();
    Lite.data.subPower(1);
    this.beginPlay();
  }

  respawn({ addTime }: { addTime: number }): void {
    this.beginPlay();
    events.send(FrameworkEvent.ADD_COUNTDOWN_TIME, addTime);
    this.resumeGame();
  }

  onGameStateOver(result: { isWin: boolean } | void): void {
    if (!this.isPlaying) {
      if (!result && this.isOnOwnPanel) this.backToHome();
      return;
    }
    this.isPlaying = false;
    this.recorder.stop();
    if (result) this.showEndForm(result.isWin);
    else this.backToHome();
  }

  nextLevel(): void {
    const { currentLevelId } = this;
    if (Lite.data.getPower() <= 0) {
      const screen = Lite.ui.getUIForm(UIForms.GameForm);
      const closeCb = () => {
        if (Lite.data.getPower() <= 0) this.onGameStateOver();
      };
      Lite.entity.showEntity('powerWindow', screen?.node ?? this.node, { type: 2, closeCb });
      return;
    }
    const next = Lite.data.getNextLevel(currentLevelId);
    if (next && Lite.data.getLevelIsLock(next)) {
      const again = () => {
        if (this.isOnOwnPanel) this.nextLevel();
      };
      if (this.getLevelBundleLoaded(next, again)) events.send(FrameworkEvent.GAME_STATE_START, next);
      return;
    }
    this.pushHome();
    Lite.ui.hideUIForm(UIForms.GameForm);
    Lite.ui.showToast('已全部通关！！');
  }

  pauseGame(data?: { isRecord: boolean } | void): void {
    this.gamePause = true;
    Lite.entity.pause();
    if (data?.isRecord) this.recorder.pause();
  }

  resumeGame(data?: { isRecord: boolean } | void): void {
    this.gamePause = false;
    Lite.entity.resume();
    if (data?.isRecord) this.recorder.resume();
  }

  /**
   * False, with a toast, while the level's bundles are not in; asking starts their load. Once they are in, `again` does
   * what the player wanted, unless they have asked for another level meanwhile.
   */
  getLevelBundleLoaded(level: number, again: (() => void) | null = null): boolean {
    this.curLoadResLevel = level;
    this.awaited = null;
    this.endAnnouncement();
    if (BundleMgr.isLoaded(levelBundle(level))) {
      this.noteLoad(level);
      return true;
    }
    this.awaited = again;
    this.endAnnouncement = Lite.ui.announce(LOADING, ABOVE_PAWS);
    this.loadLevelBundle(level, true, () => this.goOnWith(level));
    return false;
  }

  loadLevelBundle(level: number, showOverlay = true, onDone?: () => void): void {
    this.noteLoad(level);
    if (level >= this.remote_level_open) BundleMgr.loadRemoteLevelBundle(level, showOverlay, onDone);
    else BundleMgr.loadBundleOnce(levelBundle(level), null, onDone, undefined, showOverlay);
  }

  onMemoryClear(): void {
    this.clearLevels(this.loadResLevelArr);
  }

  // Others call these for the tt host.
  initRecoder = (): void => this.recorder.init();
  startRecoder = (): void => this.recorder.start();
  stopRecoder = (): void => this.recorder.stop();
  pauseRecord = (): void => this.recorder.pause();
  resumeRecord = (): void => this.recorder.resume();
  share = (answer: (success: boolean) => void): void => this.recorder.share(answer);
  followTTCount = (): void => this.account.follow();
  onCollection = (answer: (isFavorited: boolean) => void): void => this.account.favourite(answer);
  addToZM = (): void => this.account.addShortcut();

  /** Some levels clear `isPlaying` themselves and show their result in the level. */
  private get isOnOwnPanel(): boolean {
    return !this.isPlaying && !this.hasResult && Lite.ui.hasUIForm(UIForms.GameForm);
  }

  private listen(): void {
    events.on(FrameworkEvent.GAME_STATE_START, this, this.onGameStart);
    events.on(FrameworkEvent.LEVEL_WON, this, () => keepWin(this.currentLevelId, this.starCountdownTime));
    events.on(FrameworkEvent.GAME_STATE_OVER, this, this.onGameStateOver);
    events.on(FrameworkEvent.GAME_STATE_RESPAWN, this, this.respawn);
    events.on(FrameworkEvent.GAME_STATE_RESUME, this, this.resumeGame);
    events.on(FrameworkEvent.GAME_STATE_PAUSE, this, this.pauseGame);
    events.on(FrameworkEvent.GAME_STATE_NEXT, this, this.nextLevel);
    events.on(FrameworkEvent.GAME_STATE_REPLAY, this, this.replay);
    events.on(FrameworkEvent.USE_CAT_TOOLS, this, () => this.catTools.onUseCatTools());
    events.on(FrameworkEvent.POWER_CHANGE, this, () => this.power.onPowerChange());
    backButton.onBack(goBack);
    platform.onHide(() => {
      console.log('游戏切到后台');
      Lite.audio?.pauseMusic();
    });
    platform.onShow(() => {
      console.log('游戏回到前台');
      if (!platform.isVideoPlaying) Lite.audio?.resumeMusic();
    });
  }

  private beginPlay(): void {
    this.isPlaying = true;
    this.isLevelOver = false;
    this.hasResult = false;
  }

  private startLevel(level: number): void {
    this.recorder.start();
    this.currentLevelId = level;
    Lite.data.subPower(1);
    const { ui } = Lite;
    if (ui.hasUIForm(UIForms.HomeForm)) {
      ui.hideUIForm(UIForms.HomeForm, null, () => {
        if (!ui.hasUIForm(UIForms.GameForm)) this.pushGame();
      });
      return;
    }
    if (ui.hasUIForm(UIForms.GameForm)) ui.hideUIForm(UIForms.GameForm);
    this.pushGame();
  }

  private pushGame(): void {
    backButton.guard();
    Lite.ui.pushUIForm(UIForms.GameForm, {}, null, Bundles.gameform);
  }

  private pushHome(): void {
    Lite.ui.pushUIForm(UIForms.HomeForm, undefined, () => this.followTTCount(), Bundles.homeform);
  }

  private showEndForm(isWin: boolean): void {
    this.hasResult = true;
    const show = () => {
      if (BundleMgr.isLoaded(Bundles.endform)) {
        Lite.ui.pushUIForm(UIForms.EndForm, { isWin }, null, Bundles.endform);
        return;
      }
      // Without a line there is no result, but there must be a way on.
      this.showLoadingToast();
      this.backToHome();
    };
    BundleMgr.loadEndBundle(show, null, false);
  }

  private backToHome(): void {
    Lite.ui.hideUIForm(UIForms.GameForm);
    this.pushHome();
  }

  private goOnWith(level: number): void {
    if (this.curLoadResLevel !== level || !BundleMgr.isLoaded(levelBundle(level))) return;
    const { awaited } = this;
    this.awaited = null;
    if (awaited) this.endAnnouncement();
    awaited?.();
  }

  private clearLevels(levels: readonly number[]): void {
    for (const level of levels) {
      if (level !== this.currentLevelId && level !== this.curLoadResLevel) Lite.entity.clearPrefab(`level${level}`);
    }
  }

  /** Levels are fetched ahead, and many of them are never played: a phone has no room for all. */
  private noteLoad(level: number): void {
    this.loadResLevelArr = [...this.loadResLevelArr.filter((other) => other !== level), level];
    if (!ttHost) this.clearLevels(this.loadResLevelArr.slice(0, -KEPT_LEVELS));
  }

  private showLoadingToast(): void {
    Lite.ui.showToast(LOADING, 1, ABOVE_PAWS);
  }
}
