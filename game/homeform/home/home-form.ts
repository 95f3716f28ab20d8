import { backOut, clock, display, hide, Label, screen, to, type Node, type TouchEvent } from '../../../engine';
import { backButton } from '../../../host/back-button';
import { localStore } from '../../../host/store/local-store';
import { platform } from '../../../host/platform';
import { Common } from '../../core/common/common';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { bringNameOfChinese } from '../../core/language/chinese-letters';
import { LanguageMgr } from '../../core/language/language-mgr';
import type { Language } from '../../core/language/languages';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { NetMgr } from '../../core/net/net-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import type { Press } from '../../core/ui/presses';
import { UIForm, type FormData } from '../../core/ui/ui-form';
import { fetchCatHouse, openCatHouse } from './cat-house-door';
import { showCatDialog } from './cat-dialog';
import { offerHostExtras } from './host-extras';
import { bobLamp, LAMP_Y } from './lamp';
import { MusicSwitch } from './music-switch';

const FULL_POWER = 3;
const REVIEW_PAUSE_MS = 120_000;
/** After this long on the home screen, nothing else is waiting to be loaded. */
const QUIET_SECONDS = 3;

/** The home screen: power, play, the level groups, settings, language and the way to the cat house. */
export class homeForm extends UIForm {
  view!: Node;
  labPower!: Label;
  btnAddPower!: Node;
  btnAddPowerOne!: Node;
  lampNode!: Node;
  btnPlayGame!: Node;
  /** Holds a button for each group, named by its number. */
  btnLevel!: Node;
  btnMusic!: Node;
  btnSetting!: Node;
  btnCatHouse!: Node;
  imgCatDialog!: Node;
  powerCountdownNode!: Node;
  btnReview!: Node;
  btnNewLevel!: Node;
  btnOpenAllLevel!: Node;
  btnFocus!: Node;
  btnCollection!: Node;
  btnSubscribe!: Node;
  btnAddDesk!: Node;
  pnlLanguage!: Node;
  btnLanguage!: Node;
  btnEn!: Node;
  btnFt!: Node;
  btn_language!: Node;
  adFlag!: Node;
  logo!: Node;
  /** New levels are recommended this long after the first launch. */
  readonly maxNewLeveLTime = 43_200_000;
  private mIsOpenLevel = false;
  private unfollowLanguage = (): void => {};
  private music!: MusicSwitch;

  override onLoad(): void {
    platform.prepareVideo();
    this.setMusic();
    this.onSetTTBtn();
    this.scheduleOnce(() => this.ShowIconAd(), 1);
  }

  override willShow(data?: FormData): void {
    super.willShow(data);
    events.on(FrameworkEvent.POWER_CHANGE, this, this.onShowPower);
    events.on(FrameworkEvent.POWER_COUNTDOWN, this, this.onShowPowerCountdown);
    events.on(FrameworkEvent.HAS_NEW_CAT_CHANGE, this, this.onShowNewCat);
    events.on(FrameworkEvent.GET_REVIEW_REWARD, this, this.onSetReviewBtn);
    events.on(FrameworkEvent.TO_NEWLEVEL, this, this.toNewLevel);
    events.on(FrameworkEvent.SHOW_HOME_ICON, this, this.ShowIconAd);
    this.unfollowLanguage = LanguageMgr.onChange(() => this.setBtnLanguage());
  }

  override willHide(): void {
    super.willHide();
    this.unfollowLanguage();
    this.unschedule(this.onLampAnim);
    this.unschedule(this.onShowCatDialog);
    this.unschedule(fetchCatHouse);
  }

  override onShow(): void {
    this.mIsOpenLevel = false;
    this.onShowPower();
    this.dropLamp();
    Lite.audio?.playAudioMusic('bgm');
    this.onShowCatDialog();
    this.schedule(this.onShowCatDialog, 6);
    this.scheduleOnce(fetchCatHouse, QUIET_SECONDS);
    this.onShowNewCat();
    Lite.data.getOpenAllLevelVideoTime();
    this.powerCountdownNode.active = false;
    this.setBtnLanguage();
    this.onSetReviewBtn();
    this.recommendNewLevels();
  }

  onShowPower(): void {
    const most = Lite.data.getInfinitePowerVideoTime() ? 999 : 8;
    this.labPower.text = `${Lite.data.getPower()}-${most}`;
  }

  onShowPowerCountdown(seconds: number): void {
    this.powerCountdownNode.active = Lite.data.getPower() < FULL_POWER;
    this.powerCountdownNode.child('labPowerCountdown')!.getComponent(Label)!.text = Common.secondToDate3(seconds);
  }

  onAddPower(): void {
    bobLamp(this.lampNode, 1);
    const hasRested = clock.now() - Lite.myGame.lastReviewWindowTime2 > REVIEW_PAUSE_MS;
    if (hasRested && !this.isReviewed) Lite.entity.showEntity('reviewWindow', this.node, { type: 2 });
    else this.onAddPowerOne();
  }

  onAddPowerOne(): void {
    Lite.entity.showEntity('powerWindow', this.node, { type: 2 });
  }

  onClickPlayGame(): void {
    this.openLevels({ type: 1 });
  }

  onGroupButton({ currentTarget }: TouchEvent): void {
    this.onClickOpenLevel(currentTarget.name);
  }

  onClickOpenLevel(name: string): void {
    if (this.mIsOpenLevel) return;
    const group = Number(name);
    Lite.data.setHasNewLevel(group, false);
    this.openLevels({ type: group });
  }

  toNewLevel(): void {
    this.openLevels({ type: 1, isNew: true });
  }

  /** One list at a time, however often its button is tapped. */
  private openLevels(data: { type: number; isNew?: boolean }): void {
    if (this.mIsOpenLevel) return;
    this.mIsOpenLevel = true;
    const cb = () => {
      this.mIsOpenLevel = false;
      this.pnlLanguage.active = false;
      const open = Lite.entity.getAllEntity('levelWindow')[0];
      if (open) open.onShow(data);
      else Lite.entity.showEntity('levelWindow', this.node, data);
    };
    display.warmUp(Bundles.homeform, [`texture/bigImg/levelBg${data.type}`, 'card', 'lock']);
    Lite.ui.pushUIForm('transitionForm', { type: 1, cb }, null, Bundles.homeform);
  }

  private recommendNewLevels(): void {
    const age = clock.now() - localStore.getNumber('首次启动时间');
    if (age >= this.maxNewLeveLTime && localStore.get('是否已弹出新关速玩弹窗') !== 'true') {
      Lite.entity.showEntity('newLevelWindow', this.node, {});
      localStore.set('是否已弹出新关速玩弹窗', 'true');
    } else this.btnNewLevel.active = false;
  }

  private dropLamp(): void {
    const { lampNode } = this;
    lampNode.active = true;
    lampNode.stopActions();
    lampNode.y = 600;
    lampNode.run(to(1, { y: LAMP_Y }, backOut));
    this.schedule(this.onLampAnim, 10);
  }

  private readonly onLampAnim = (): void => bobLamp(this.lampNode, 2);
  private readonly onShowCatDialog = (): void => showCatDialog(this.imgCatDialog);

  onShowNewCat(): void {
    this.btnCatHouse.child('new')!.active = Lite.data.getHasNewCat();
  }

  setMusic(): void {
    this.music = new MusicSwitch(this.btnMusic);
    this.music.show();
  }

  onMuisc(): void {
    this.music.toggle();
  }

  onClickLanguage(): void {
    backButton.guard();
    if (this.pnlLanguage.active) {
      this.closeLanguages();
      return;
    }
    this.pnlLanguage.stopActions();
    this.pnlLanguage.active = true;
    bringNameOfChinese();
  }

  /** Of all that can lie open here, only the choice of languages is no window. */
  override goBack(): boolean {
    if (!this.pnlLanguage.active) return false;
    this.closeLanguages();
    return true;
  }

  onClickEn(): void {
    this.switchLanguage('en');
  }

  onClickFt(): void {
    this.switchLanguage('ft');
  }

  private switchLanguage(language: Language): void {
    console.log('语言：', language);
    localStore.set('language', language);
    LanguageMgr.init(language);
    this.closeLanguages();
    // What it is just saying would stay in the old one.
    this.onShowCatDialog();
  }

  private closeLanguages(): void {
    this.pnlLanguage.stopActions();
    this.pnlLanguage.run(to(0.12, { scale: 0.7, opacity: 0 }), hide);
  }

  private setBtnLanguage(): void {
    for (const mark of this.btn_language.children) {
      if (mark.name.startsWith('blue_')) mark.active = mark.name === `blue_${LanguageMgr.languageType}`;
    }
  }

  onSetting(): void {
    Lite.entity.showEntity('musicSetting', this.node);
  }

  onReviewApp(): void {
    Lite.entity.showEntity('reviewWindow', this.node);
  }

  onOpenAllLevel(): void {
    Lite.entity.showEntity('openLockAllLevelWindow', this.node);
  }

  onShowAddDesk(): void {
    Lite.entity.showEntity('addDeskWindow', this.node);
  }

  onShowCatHouse(): void {
    openCatHouse(this);
  }

  onSetReviewBtn(): void {
    this.btnReview.active = !this.isReviewed;
  }

  private get isReviewed(): boolean {
    return localStore.get('评分获取体力') === 'true';
  }

  onSetTTBtn(): void {
    offerHostExtras(this);
  }

  onFocus(): void {
    Lite.myGame.followTTCount();
  }

  onCollection(): void {
    Lite.myGame.onCollection(() => {});
  }

  onSubscribe(): void {
    NetMgr.Instance.onGameSubscribe();
  }

  ShowIconAd(): void {
    const { x, y } = this.adFlag;
    Native.ShowIconAd((screen.width / 2 + x) / screen.width, (screen.height / 2 + y) / screen.height, 'home');
  }

  protected override presses(): readonly Press[] {
    return [
      ...this.btnLevel.children.map((button) => [button, this.onGroupButton] as const),
      [this.btnPlayGame, this.onClickPlayGame],
      [this.btnAddPower, this.onAddPower, 'touchend'],
      [this.btnAddPowerOne, this.onAddPowerOne],
      [this.btnMusic, this.onMuisc],
      [this.btnSetting, this.onSetting],
      [this.btnReview, this.onReviewApp],
      [this.btnNewLevel, this.toNewLevel],
      [this.btnOpenAllLevel, this.onOpenAllLevel],
      [this.btnAddDesk, this.onShowAddDesk],
      [this.btnFocus, this.onFocus],
      [this.btnCollection, this.onCollection, 'touchend'],
      [this.btnSubscribe, this.onSubscribe, 'touchend'],
      [this.btnCatHouse, this.onShowCatHouse],
      [this.btnLanguage, this.onClickLanguage],
      ...Object.values<Press>({ en: [this.btnEn, this.onClickEn], ft: [this.btnFt, this.onClickFt] } satisfies Record<Language, Press>),
    ];
  }
}
