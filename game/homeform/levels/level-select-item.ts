import { frames, Sprite, toAndFro, type Node, type TouchEvent } from '../../../engine';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { LanguageMgr, textFolder } from '../../core/language/language-mgr';
import { Lite } from '../../core/lite';
import { Native } from '../../core/native/native';
import { BundleMgr } from '../../core/resource/bundle-mgr';
import { Bundles } from '../../core/resource/bundle-names';
import { UIForms } from '../../core/ui/ui-forms';
import { watchVideo } from '../../core/video';
import { LevelCfg } from '../../sheets/level-cfg';
import { nextToPlay } from './level-list';

interface CardData {
  /** 0: the card of what is to come. */
  ID: number;
  /** Its place among the cards, from 1. */
  index: number;
  /** The levels of all cards. */
  list: readonly number[];
}

/** Numbers of the pictures for levels to come. */
const COMING = { icon: 999, name: 999, nameWithVideo: 9999 };
/** For levels that have no photograph yet. */
const TINTS = [0xffd9c7, 0xcdebdd, 0xffe9b5, 0xd9d3f3, 0xcfe6f5, 0xfbd0d6];

const BREATH = { scale: 1.05, seconds: 0.9 };

/** One card of the level list. */
export class levelSelectItem extends EntityLogic<CardData> {
  imgIcon!: Node;
  imgName!: Node;
  imgVideo!: Node;
  lockVideoNode!: Node;
  starNode!: Node;
  /** Says that the level is to come. */
  soonNode!: Node;

  private unfollow = (): void => {};

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchend', this.onClick, this);
    this.starNode.events.on('touchend', this.onClickStar, this);
    this.unfollow = LanguageMgr.onChange(() => this.showPictures());
    events.on(FrameworkEvent.LEVEL_CHANGED, this, (level) => {
      if (level === this.card.ID) this.imgVideo.active = false;
    });
  }

  override willHide(): void {
    this.unfollow();
    this.node.events.offAll(this);
    this.starNode.events.offAll(this);
    events.off(FrameworkEvent.LEVEL_CHANGED, this);
  }

  override onShow(): void {
    const { ID } = this.card;
    this.imgVideo.active = !this.isToCome && !Lite.data.getLevelIsLock(ID);
    this.lockVideoNode.active = ID === 0 && Lite.myGame.isOpenTTWwitch;
    this.starNode.active = !this.isToCome;
    this.soonNode.active = ID !== 0 && this.isToCome;
    this.showStars();
    this.callPlayer();
    this.showPictures();
  }

  /** Also when the player comes back from the level: its stars may be new. */
  override onEnable(): void {
    if (!this.LogicData) return;
    this.showStars();
    this.callPlayer();
  }

  /** On touch end, like the card: whoever swipes the list over its stars wants no window. */
  onClickStar(event?: TouchEvent): void {
    event?.stopPropagation();
    const list = this.node.parent;
    if (list) Lite.entity.showEntity('starWindow', Lite.ui.getUIForm(UIForms.HomeForm)?.node ?? list, { level: this.card.ID });
  }

  onClick(): void {
    const { ID, index } = this.card;
    if (this.isToCome) {
      this.askForMore();
      return;
    }
    if (this.imgVideo.active) {
      events.send(FrameworkEvent.UNLOCK_LEVELS);
      return;
    }
    if (Lite.data.getPower() <= 0) {
      Lite.entity.showEntity('powerWindow', Lite.ui.getUIForm(UIForms.HomeForm)!.node, { type: 2 });
      return;
    }
    if (!this.isLoaded()) return;
    const cb = () => {
      if (index === 1) Lite.myGame.level1NoVideoLevel = ID;
      events.send(FrameworkEvent.GAME_STATE_START, ID);
    };
    Lite.ui.pushUIForm('transitionForm', { type: 2, ID, cb }, null, Bundles.homeform);
  }

  /** Otherwise the level opens by itself once everything is in, if its card is still there. */
  private isLoaded(): boolean {
    const { ID } = this.card;
    const again = () => {
      if (this.node.awake && this.card.ID === ID) this.onClick();
    };
    if (!Lite.myGame.getLevelBundleLoaded(ID, again)) return false;
    if (BundleMgr.isLoaded(Bundles.gameform)) return true;
    // It is on its way since the start, unless the line broke: then this asks again.
    BundleMgr.loadGameBundle(() => BundleMgr.isLoaded(Bundles.gameform) && again(), null, false);
    Lite.ui.showToast('资源加载中，请稍后...');
    return false;
  }

  private askForMore(): void {
    if (!Lite.myGame.isOpenTTWwitch) {
      Lite.ui.showToast('敬请期待！！');
      return;
    }
    watchVideo(() => {
      Lite.ui.showToast('催更+1，敬请期待！！');
      Native.TrackEvent('催更视频点');
    });
  }

  private get card(): CardData {
    return this.LogicData!;
  }

  private get isToCome(): boolean {
    return this.card.ID === 0 || !Lite.myGame.isBuilt(this.card.ID);
  }

  private get resID(): number {
    return LevelCfg.get(this.card.ID)?.resID ?? 0;
  }

  private showStars(): void {
    const stars = Lite.data.getLevelStar(this.resID) ?? 0;
    this.starNode.children.forEach((star, place) => (star.child('show')!.active = place < stars));
  }

  /** By breathing. */
  private callPlayer(): void {
    const { list, ID } = this.card;
    this.node.stopActions();
    this.node.scale = 1;
    if (ID !== nextToPlay(list)) return;
    this.node.run(toAndFro(BREATH.seconds, { scale: BREATH.scale }, { scale: 1 }));
  }

  private showPictures(): void {
    const { ID } = this.card;
    const nameOfComing = Lite.myGame.isOpenTTWwitch ? COMING.nameWithVideo : COMING.name;
    this.imgIcon.getComponent(Sprite)!.frame = frames.get('card-unseen', Bundles.homeform);
    this.imgIcon.color = TINTS[ID % TINTS.length]!;
    this.showPicture(this.imgIcon, 'texture', `imgIcon${this.isToCome ? COMING.icon : this.resID}`);
    this.showPicture(this.imgName, textFolder(), `imgName${ID ? this.resID : nameOfComing}`);
  }

  private showPicture(node: Node, folder: string, name: string): void {
    const { ID } = this.card;
    Lite.resource.loadBundleAsset(Bundles.homeform, `${folder}/levelSelect/${name}`, 'picture', (_error, picture) => {
      // Cards are reused: a late picture must not land on another level's card.
      if (!picture || !this.isValid || this.LogicData?.ID !== ID) return;
      node.getComponent(Sprite)!.frame = picture;
      node.color = 0xffffff;
    });
  }
}
