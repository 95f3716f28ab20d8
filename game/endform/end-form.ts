import { Armature, call, HIGHEST_Z, to, touches, type Label, type Node } from '../../engine';
import { events } from '../core/event/events';
import { FrameworkEvent } from '../core/event/framework-event';
import { Lite } from '../core/lite';
import { Native } from '../core/native/native';
import { Bundles } from '../core/resource/bundle-names';
import type { Press } from '../core/ui/presses';
import { hop } from '../gameform/items/feedback';
import { UIForm, type FormData } from '../core/ui/ui-form';
import { UIForms } from '../core/ui/ui-forms';
import { watchVideo } from '../core/video';
import { LevelCfg } from '../sheets/level-cfg';
import { starsFor } from '../sheets/stars';
import { StarCount } from './star-count';

const COLOURS = { win: 0xfce0a6, loss: 0x6c8393 };
const FADE_SECONDS = 0.25;
const HOP = { star: 34, lastStar: 60 };
/** Room for the video mark beside the button's text. */
const NEXT_TEXT_X = { plain: 0, besideMark: 40 };

/** The result of a level: its stars, and the way on. */
export class endForm extends UIForm<{ isWin: boolean }> {
  view!: Node;
  bg!: Node;
  win!: Node;
  failNode!: Node;
  btnHome!: Node;
  btnShare!: Node;
  btnNext!: Node;
  btnReplay!: Node;
  winMiao!: Node;
  failMiao!: Node;
  starLevelNode!: Node;
  starNode!: Node;
  timeNode!: Node;
  labTimeStar!: Label;
  lifeNode!: Node;
  confetti!: Node;
  private stars!: StarCount;

  override onLoad(): void {
    this.stars = new StarCount(this);
  }

  override willShow(data?: FormData): void {
    super.willShow(data);
    this.node.stopActions();
    this.node.opacity = 255;
  }

  /** It fades from what follows, which has taken its place below. */
  override hideAnim(done: () => void): void {
    if (!this.FormData) {
      done();
      return;
    }
    this.node.zIndex = HIGHEST_Z;
    this.node.run(to(FADE_SECONDS, { opacity: 0 }), call(done));
  }

  override willHide(): void {
    super.willHide();
    this.unscheduleAll();
    this.stars.stop();
  }

  override onShow(): void {
    const result = this.FormData;
    if (!result) {
      this.close();
      return;
    }
    const { isWin } = result;
    // A thumb may still rest on what lies below.
    touches.cancelAll();
    Lite.audio?.playAudioMusic('bgm');
    for (const node of [this.win, this.btnNext, this.starLevelNode]) node.active = isWin;
    for (const node of [this.failNode, this.btnReplay]) node.active = !isWin;
    this.confetti.active = false;
    this.btnHome.active = true;
    this.btnShare.active = false;
    this.bg.color = isWin ? COLOURS.win : COLOURS.loss;
    if (isWin) this.showWin();
    else this.onFailMiao();
    Native.ShowInsertAdByGameTime();
  }

  override update(dt: number): void {
    this.stars.update(dt);
  }

  onBtnHome(): void {
    Lite.ui.hideUIForm(UIForms.GameForm);
    Lite.ui.pushUIForm(UIForms.HomeForm, undefined, () => Lite.myGame.followTTCount(), Bundles.homeform);
    this.close();
  }

  override goBack(): boolean {
    if (this.btnHome.awake) this.onBtnHome();
    return true;
  }

  onBtnShare(): void {
    Lite.myGame.share(() => {});
  }

  onBtnNext(): void {
    if (this.isOutOfPower()) return;
    const next = Lite.data.getNextLevel(Lite.myGame.currentLevelId);
    if (!next) {
      this.onBtnHome();
      Lite.ui.showToast('已全部通关！！');
    } else if (Lite.data.getLevelIsLock(next)) this.startNext(next);
    else if (this.videoMark.active) {
      watchVideo(() => {
        Native.TrackEvent('结算页下一关视频点');
        this.markNext(true);
        Lite.data.lockUserLevel(next, true);
        this.startNext(next);
      });
    }
  }

  onBtnReplay(): void {
    const { currentLevelId } = Lite.myGame;
    if (this.isOutOfPower() || !Lite.myGame.getLevelBundleLoaded(currentLevelId)) return;
    events.send(FrameworkEvent.GAME_STATE_REPLAY, currentLevelId);
    this.close();
  }

  onRespawn(): void {
    events.send(FrameworkEvent.GAME_STATE_RESPAWN, { addTime: 60 });
    this.close();
  }

  onWinMiao(): void {
    this.winMiao.findComponent(Armature)?.play('newAnimation', 1);
    Lite.audio?.playAudio('胜利喵');
  }

  /** Each star is a moment of its own; the party comes with the last one. */
  cheer(isLast: boolean): void {
    hop(this.winMiao, isLast ? HOP.lastStar : HOP.star);
    this.confetti.active = isLast;
  }

  onFailMiao(): void {
    this.failMiao.findComponent(Armature)?.play('newAnimation', 1);
  }

  protected override presses(): readonly Press[] {
    return [
      [this.btnHome, this.onBtnHome],
      [this.btnNext, this.onBtnNext],
      [this.btnReplay, this.onBtnReplay],
      [this.btnShare, this.onBtnShare, 'touchend'],
      [this.winMiao, this.onWinMiao],
      [this.failMiao, this.onFailMiao],
    ];
  }

  close(): void {
    Lite.ui.hideInstance(this);
  }

  private showWin(): void {
    const { currentLevelId, starCountdownTime } = Lite.myGame;
    this.onWinMiao();
    const next = Lite.data.getNextLevel(currentLevelId);
    this.markNext(!next || Lite.data.getLevelIsLock(next));
    const { starType, countdownTime } = LevelCfg.get(currentLevelId)!;
    if (starType === 1) this.stars.onSetTimeStar(starCountdownTime, starsFor(starCountdownTime / countdownTime));
    else this.stars.onSetLifeStar(Lite.data.getLevelStar(currentLevelId) ?? 1);
  }

  private get videoMark(): Node {
    return this.btnNext.child('imgVideo')!;
  }

  private markNext(isFree: boolean): void {
    this.videoMark.active = !isFree;
    this.btnNext.child('imgNext')!.x = isFree ? NEXT_TEXT_X.plain : NEXT_TEXT_X.besideMark;
  }

  private startNext(next: number): void {
    const again = () => {
      if (this.node.awake) this.startNext(next);
    };
    if (!Lite.myGame.getLevelBundleLoaded(next, again)) return;
    events.send(FrameworkEvent.GAME_STATE_START, next);
    this.close();
  }

  private isOutOfPower(): boolean {
    if (Lite.data.getPower() > 0) return false;
    Lite.entity.showEntity('powerWindow', this.node, { type: 2 });
    return true;
  }
}
