import type { Label, Node, ProgressBar } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { watchVideo } from '../../core/video';
import { SheetManager } from '../../sheets/sheet-manager';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    ROLE_HP_CHANGED: { hp: number; max: number };
  }
}

/** The screen around a level, with a health bar and a way back to life. Levels count from 0. */
export class gameBase extends UIForm<{ level: number }> {
  btnReplay!: Node;
  btnPause!: Node;
  txtLevel!: Label;
  mapNode!: Node;
  bgNode!: Node;
  hpBar!: ProgressBar;
  hpTxt!: Label;
  mCurrentLevel = 0;
  mGameLevel = 0;

  // The game fills these.
  loadLevel(): void {}
  onPause(): void {}
  /** Nothing is told when the player leaves for home. */
  onGameOver(_result?: { isWin: boolean } | void): void {}

  override willShow(data?: FormData): void {
    super.willShow(data);
    events.on(FrameworkEvent.GAME_STATE_OVER, this, (result) => this.onGameOver(result));
    events.on('ROLE_HP_CHANGED', this, (health) => this.onChangeHP(health));
    const { myGame } = Lite;
    const last = SheetManager.getTableLength('LevelCfg');
    myGame.currentLevelId = myGame.currentLevelId > last ? last : (this.FormData?.level ?? 0);
    this.btnPause.active = true;
  }

  override onShow(): void {
    this.loadLevel();
    this.displayLevel();
    this.scheduleOnce(() => BundleMgr.loadEndBundle());
  }

  protected override presses(): readonly Press[] {
    return [
      [this.btnPause, this.onPause, 'touchend'],
      [this.btnReplay, this.onReplay, 'touchend'],
    ];
  }

  displayLevel(): void {
    this.txtLevel.text = `第${Lite.myGame.currentLevelId + 1}关`;
  }

  onChangeHP({ hp, max }: { hp: number; max: number }): void {
    this.hpBar.progress = hp / max;
    this.hpTxt.text = `${hp}/${max}`;
  }

  /** Whoever comes back to life has won. */
  onReplay(): void {
    watchVideo(() => {
      Native.TrackEvent('复活视频点');
      const result = { isWin: true, level: this.mCurrentLevel };
      events.send(FrameworkEvent.GAME_STATE_OVER, result);
    });
  }

  failGame(): void {
    events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: false });
  }

  endGame(): void {
    events.send(FrameworkEvent.GAME_STATE_OVER, { isWin: true });
  }
}
