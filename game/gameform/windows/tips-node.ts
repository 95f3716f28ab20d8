import { Sprite, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { LanguageMgr } from '../../core/language/language-mgr';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';
import { PopUp } from '../../core/windows/pop-up';
import { LevelCfg } from '../../sheets/level-cfg';

/** Seconds until a page that the line has lost is asked for again. */
const RETRY = 2;

/** The hint: pictures of how the level is done. The level's time stands still meanwhile. */
export class tipsNode extends PopUp {
  imgTips!: Node;
  viewNode!: Node;
  btnLeft!: Node;
  btnRight!: Node;
  mIsClose = false;
  mIsMorePage = false;
  mCurPageIndex = 1;
  mMaxPageIndex = 1;

  protected presses() {
    return [
      [this.btnClose, this.onClose, 'touchend'],
      [this.btnLeft, this.onLeft],
      [this.btnRight, this.onRight],
    ] as const;
  }

  override onShow(): void {
    this.mCurPageIndex = 1;
    this.mMaxPageIndex = LevelCfg.get(Lite.myGame.currentLevelId)?.tipsNum ?? 1;
    this.mIsMorePage = this.mMaxPageIndex > 1;
    this.mIsClose = false;
    this.onSetSprite();
    events.send(FrameworkEvent.GAME_TO_PAUSE);
  }

  onLeft(): void {
    this.mCurPageIndex -= 1;
    this.onSetSprite();
  }

  onRight(): void {
    this.mCurPageIndex += 1;
    this.onSetSprite();
  }

  onSetSprite(): void {
    this.btnLeft.active = this.mCurPageIndex > 1;
    this.btnRight.active = this.mCurPageIndex < this.mMaxPageIndex;
    this.unscheduleAll();
    this.loadPage(this.mCurPageIndex);
  }

  private loadPage(page: number): void {
    const level = Lite.myGame.currentLevelId;
    const path = `texture_${LanguageMgr.languageType}/bigImg/level${level}Tips${this.mIsMorePage ? page : ''}`;
    const endAnnouncement = Lite.ui.announce('资源加载中，请稍后...');
    Lite.resource.loadBundleAsset(levelBundle(level), path, 'picture', (_error, picture) => {
      // Pages may arrive in another order than they were turned.
      const isAwaited = this.isValid && page === this.mCurPageIndex;
      if (picture || !isAwaited) endAnnouncement();
      if (!isAwaited) return;
      if (picture) this.imgTips.getComponent(Sprite)!.frame = picture;
      else this.scheduleOnce(() => this.loadPage(page), RETRY);
    });
  }

  onClose(): void {
    if (this.mIsClose) return;
    this.mIsClose = true;
    events.send(FrameworkEvent.GAME_TO_START);
    this.hide(true);
  }
}
