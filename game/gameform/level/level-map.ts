import { backOut, call, screen, to, touches, type Node } from '../../../engine';
import { platform } from '../../../host/platform';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import type { ItemCount } from '../../core/event/payloads';
import { Lite } from '../../core/lite';
import { UIForms } from '../../core/ui/ui-forms';
import { LevelCfg } from '../../sheets/level-cfg';
import { hop } from '../items/feedback';
import { keepInReach, thingsWithin } from '../items/reach';
import { playLoss, playWin, usualLoss, usualWin, type LossEnding, type WinEnding } from './ending';

export interface LevelShowData {
  /** Runs when the intro ends: the game screen shows its buttons then. */
  cb?: () => void;
  resID?: number;
}

/** Where it begins in most rooms, from the middle of the screen. */
const FLOOR = -228;
/** The last seconds, in which the cat looks in. */
const HURRY_SECONDS = 5;

/**
 * The root of a level: its time, its wrong actions, the count of what is done, and how it ends. Every level has a
 * subclass of it on its prefab's root.
 */
export class levelMap extends EntityLogic<LevelShowData> {
  /** Target slots, each named after the thing that fits it. */
  hideItemNode: Node | null = null;
  /** The things that lie about. */
  showItemNode!: Node;
  /** Things to be thrown off the screen. */
  dropItemNode: Node | null = null;
  view!: Node;
  /** How many may play at once. */
  protected readonly fingers: number = 1;

  countdownNum = 53;
  itemNumCur = 0;
  /** This many placements win. */
  itemNumTotal = 0;
  errorStep = 0;
  /** The visible countdown runs. */
  openCountdown = false;
  /** Won or lost already, though the ending still plays: see `decide`. */
  isDecided = false;
  /** Somebody still explains what is wrong: nothing can be taken yet. */
  isGreeting = false;
  private endStepPending = false;
  /** The view's scale on a window of the design's shape. */
  private ownScale = 0;
  private unfollow = (): void => {};

  override willShow(data?: EntityData): void {
    super.willShow(data);
    Lite.myGame.currentLevelMap = this;
    touches.fingers = this.fingers;
    events.on(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, this, this.onChangeItemNum);
    events.on(FrameworkEvent.ERROR_GAME_OVER, this, this.onErrorGameOver);
    events.on(FrameworkEvent.GAME_ADD_TIME_OVER, this, this.onAddTimeGameOver);
    events.on(FrameworkEvent.ADD_COUNTDOWN_TIME, this, this.onAddCountdownTime);
    events.on(FrameworkEvent.GAME_TO_PAUSE, this, this.stopTicks);
    events.on(FrameworkEvent.GAME_TO_START, this, this.resumeTicks);
  }

  override willHide(_data?: EntityData): void {
    // The next one may be there already.
    if (Lite.myGame.currentLevelMap === this) {
      Lite.myGame.currentLevelMap = null;
      touches.fingers = 1;
    }
    this.onCloseCountdown();
    this.closeOffers();
    events.offAll(this);
  }

  override onDisable(): void {
    this.unfollow();
  }

  override onShow(_data?: EntityData): void {
    this.onCloseCountdown();
    for (const holder of [this.showItemNode, this.dropItemNode]) if (holder) holder.x = 0;
    this.scaleView();
    let { width } = screen;
    this.unfollow = screen.onResize(() => {
      const things = thingsWithin(width, this.node);
      width = screen.width;
      this.scaleView();
      this.view.y = this.restsAtHeight;
      for (const thing of things) keepInReach(thing, this.view);
    });
    this.onShowLevelAnim();
    this.onShowCountdown();
    this.errorStep = 0;
  }

  /** The level rises from below the screen. */
  onShowLevelAnim(): void {
    const { view } = this;
    view.opacity = 0;
    this.scheduleOnce(() => {
      view.opacity = 255;
      view.y = -screen.height / 2 - this.node.height / 2;
      view.run(
        to(1, { y: this.restsAtHeight }, backOut),
        call(() => this.LogicData?.cb?.()),
      );
    });
  }

  /** Narrow windows show the whole level, smaller. */
  scaleView(): void {
    this.ownScale ||= this.view.scale;
    this.view.scale = this.ownScale * screen.narrowness;
    Lite.myGame.view_scale = this.view.scale;
  }

  /** Things stand on the room's floor: also in a narrow window, where the view is smaller and the room is not. */
  protected get restsAtHeight(): number {
    return FLOOR * (1 - screen.narrowness);
  }

  onShowCountdown(): void {
    const seconds = this.row?.countdownTime ?? 0;
    this.countdownNum = seconds;
    Lite.myGame.starCountdownTime = seconds;
    if (Lite.myGame.isFirstCard) return;
    this.startStarTick();
    this.openVisibleCountdown();
  }

  onChangeCountdown(): void {
    if (Lite.myGame.isLevelOver) return;
    this.countdownNum -= 1;
    events.send(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    if (this.countdownNum === HURRY_SECONDS) this.callCat();
    if (this.countdownNum <= 0) this.offerTime();
  }

  onStarCountdown(): void {
    if (!Lite.myGame.isLevelOver) Lite.myGame.starCountdownTime -= 1;
  }

  onAddCountdownTime(seconds = 0): void {
    if (this.isSettled) return;
    this.countdownNum += seconds;
    Lite.myGame.starCountdownTime += seconds;
    Lite.entity.hideAllEntity('addTimeWindow');
    this.startStarTick();
    this.openVisibleCountdown();
  }

  /** One wrong action. */
  onErrorGameOver(payload?: { isNoShow?: boolean } | void): void {
    if (this.isSettled) return;
    const lose = () => this.lose(payload?.isNoShow ?? false);
    const forgiven = this.row?.isAllowError;
    if (!forgiven) {
      lose();
      return;
    }
    if (this.errorStep >= forgiven) this.scheduleEndStep(lose);
    this.errorStep += 1;
    events.send(FrameworkEvent.SHOW_CAT_EMO, false);
  }

  /** The time ran out, and the player declined more of it. */
  onAddTimeGameOver(): void {
    if (!this.isSettled) this.lose();
  }

  onChangeItemNum(payload: ItemCount): void {
    if (!this.isOwnCount(payload)) return;
    this.itemNumCur += payload.isAdd ? 1 : -1;
    console.log('itemNumCur', this.itemNumCur);
    if (this.itemNumCur === this.itemNumTotal) this.onAllDone();
  }

  /** It is won, unless something else has to be done or seen first. */
  protected onAllDone(): void {
    this.onGameOver(true);
  }

  onGameOver(isWin: boolean): void {
    if (!this.beginEnd(isWin)) return;
    if (isWin) playWin(this, this.win);
    else this.sweepAll();
  }

  onRespawn(): void {}

  onCloseCountdown(): void {
    this.openCountdown = false;
    this.stopTicks();
  }

  /** It is lost, and only has to show how: nobody should watch a video for it now. */
  endOffers(): void {
    this.onCloseCountdown();
    events.send(FrameworkEvent.SHOW_GAME_BTN, false);
  }

  /**
   * Settles the outcome before its ending has played: a win is the player's from here on, whatever is pressed meanwhile.
   * Levels whose win takes a few seconds to show call it with their last step.
   */
  decide(isWin = true): void {
    if (this.isDecided) return;
    this.settle();
    if (isWin) events.send(FrameworkEvent.LEVEL_WON, undefined);
    else this.endOffers();
  }

  /** From here on no timer, wrong action or new drag can change anything. */
  settle(): void {
    this.isDecided = true;
    Lite.audio?.endScale();
    this.onCloseCountdown();
    this.closeOffers();
  }

  /** The step that is due, for levels whose tools take turns. */
  get currentStep(): number {
    return this.itemNumCur;
  }

  /** Nothing that the player does counts any more. */
  get isSettled(): boolean {
    return this.isDecided || Lite.myGame.isLevelOver;
  }

  /** How it ends: any level may do it in its own way. */
  protected get win(): WinEnding {
    return usualWin;
  }
  protected get loss(): LossEnding {
    return usualLoss(this);
  }

  /** Where things go when it is lost. */
  get swept(): 'left' | 'right' {
    return this.loss.towards;
  }

  get row(): LevelCfg | undefined {
    return LevelCfg.get(Lite.myGame.currentLevelId);
  }

  protected isOwnCount({ uuid }: ItemCount): boolean {
    return !this.isSettled && this.isValid && uuid === this.node.uuid;
  }

  /** What every ending begins with. False when the level has ended already. */
  protected beginEnd(isWin: boolean): boolean {
    if (Lite.myGame.isLevelOver || !this.isValid) return false;
    this.decide(isWin);
    Lite.myGame.isLevelOver = true;
    events.send(FrameworkEvent.GAME_LEVEL_END, isWin);
    return true;
  }

  /** It is swept off as well when the level is lost, whatever `loss` says. */
  protected get strewn(): readonly Node[] {
    return [];
  }

  private sweepAll(): void {
    const { loss, strewn } = this;
    const isSwept = (thing: Node): boolean => loss.sweeps.some((one) => one && (one === thing || one.isBelow(thing) || thing.isBelow(one)));
    playLoss(this, { ...loss, sweeps: [...loss.sweeps, ...strewn.filter((thing) => !isSwept(thing))] });
  }

  protected lose(keepsButtons?: boolean): void {
    events.send(FrameworkEvent.COUNTDOWN_OVER, keepsButtons);
    this.onGameOver(false);
  }

  /** Windows over the level hang on it. */
  private get screenNode(): Node | undefined {
    return Lite.ui.getUIForm(UIForms.GameForm)?.node;
  }

  /** The cat looks in from above. One that can't leave its place calls from there. */
  protected callCat(): void {
    const { busyCat } = this;
    if (!busyCat) {
      events.send(FrameworkEvent.SHOW_MIAO_ANIM);
      return;
    }
    Lite.audio?.playAudio('喵');
    hop(busyCat, 40);
  }

  /** The level's own cat, while it has to stay. */
  protected get busyCat(): Node | null {
    return null;
  }

  protected offerTime(): void {
    this.onCloseCountdown();
    const { screenNode } = this;
    if (screenNode) Lite.entity.showEntity('addTimeWindow', screenNode);
    else this.onAddTimeGameOver();
  }

  /** They mean nothing any more once the level is decided or left, and would lie over the next one. */
  private closeOffers(): void {
    if (this.screenNode) Lite.entity.closePopUps(this.screenNode);
  }

  /** One offer at a time, and none for a level that was decided meanwhile. */
  private scheduleEndStep(lose: () => void): void {
    if (this.endStepPending) return;
    this.endStepPending = true;
    this.scheduleOnce(() => {
      this.endStepPending = false;
      if (this.isSettled) return;
      const { screenNode } = this;
      if (!Lite.myGame.isOpenRespawn || !screenNode) {
        lose();
        return;
      }
      this.closeOffers();
      Lite.entity.showEntity('respawnWindow', screenNode, { closeCb: lose });
      this.onCloseCountdown();
    }, 1);
  }

  private openVisibleCountdown(): void {
    if (!this.row?.isShowCountdownTime || Lite.data.getIsCatMoodMax()) return;
    // A revive brings no time: where none is left, that is asked for next.
    if (this.countdownNum <= 0) {
      this.offerTime();
      return;
    }
    this.openCountdown = true;
    events.send(FrameworkEvent.SHOW_COUNTDOWN_TIME, this.countdownNum);
    this.schedule(this.countdownTick, 1);
  }

  private startStarTick(): void {
    this.schedule(this.starTick, 1);
  }

  private stopTicks(): void {
    this.unschedule(this.countdownTick);
    this.unschedule(this.starTick);
  }

  private resumeTicks(): void {
    if (Lite.myGame.isFirstCard || this.isSettled) return;
    this.startStarTick();
    if (this.openCountdown) this.schedule(this.countdownTick, 1);
  }

  // Subclasses replace the methods, so the timers go through these.
  private readonly countdownTick = (): void => {
    if (!platform.isVideoPlaying) this.onChangeCountdown();
  };
  private readonly starTick = (): void => {
    if (!platform.isVideoPlaying) this.onStarCountdown();
  };
}
