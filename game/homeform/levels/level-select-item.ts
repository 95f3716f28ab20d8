import { Sprite, type Node } from '../../../engine';
import { EntityLogic, type EntityData } from '../../script/entity/entity-logic';
import { events } from '../../script/event/events';
import { FrameworkEvent } from '../../script/event/framework-event';
import { Lite } from '../../script/lite';
import { Native } from '../../script/native/native';
import { BundleMgr } from '../../script/resource/bundle-mgr';
import { Bundles } from '../../script/resource/bundle-names';
import { UIForms } from '../../script/ui/ui-forms';
import { watchVideo } from '../../script/video';
import { LevelCfg } from '../../sheets/level-cfg';
import { textFolder } from '../home/cat-dialog';

interface CardData {
  /** 0: the card of what is to come. */
  ID: number;
  /** Its place among the cards, from 1. */
  index: number;
}

/** Numbers of the pictures for levels to come. */
const COMING = { icon: 999, name: 999, nameWithVideo: 9999 };

/** One card of the level list. */
export class levelSelectItem extends EntityLogic<CardData> {
  imgIcon!: Node;
  imgName!: Node;
  imgVideo!: Node;
  lockVideoNode!: Node;
  starNode!: Node;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchend', this.onClick, this);
    this.starNode.events.on('touchstart', this.onClickStar, this);
    events.on(FrameworkEvent.LEVEL_CHANGED, this, (level) => {
      if (level === this.card.ID) this.imgVideo.active = false;
    });
  }

  override willHide(): void {
    this.node.events.off('touchend', undefined, this);
    this.starNode.events.off('touchstart', undefined, this);
    events.off(FrameworkEvent.LEVEL_CHANGED, this);
  }

  override onShow(): void {
    const { ID } = this.card;
    const hasVideo = Lite.myGame.isOpenTTWwitch;
    const resID = ID ? LevelCfg.get(ID)!.resID : 0;
    this.imgVideo.active = ID !== 0 && !Lite.data.getLevelIsLock(ID);
    this.lockVideoNode.active = ID === 0 && hasVideo;
    this.showPicture(this.imgIcon, 'texture', `imgIcon${resID || COMING.icon}`);
    this.showPicture(this.imgName, textFolder(), `imgName${resID || (hasVideo ? COMING.nameWithVideo : COMING.name)}`);
    this.starNode.active = ID !== 0;
    const stars = Lite.data.getLevelStar(resID) ?? 0;
    this.starNode.children.forEach((star, place) => (star.child('show')!.active = place < stars));
  }

  onClickStar(): void {
    const list = this.node.parent;
    if (list) Lite.entity.showEntity('starWindow', Lite.ui.getUIForm(UIForms.HomeForm)?.node ?? list, { level: this.card.ID });
  }

  onClick(): void {
    const { ID, index } = this.card;
    if (!ID) {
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
    if (!Lite.myGame.getLevelBundleLoaded(ID)) return;
    if (!BundleMgr.isLoaded(Bundles.gameform)) {
      Lite.ui.showToast('资源加载中，请稍后...');
      return;
    }
    const cb = () => {
      if (index === 1) Lite.myGame.level1NoVideoLevel = ID;
      events.send(FrameworkEvent.GAME_STATE_START, ID);
    };
    Lite.ui.pushUIForm('transitionForm', { type: 2, ID, cb }, null, Bundles.homeform);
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

  private showPicture(node: Node, folder: string, name: string): void {
    const { ID } = this.card;
    Lite.resource.loadBundleAsset(Bundles.homeform, `${folder}/levelSelect/${name}`, 'picture', (_error, picture) => {
      // Cards are reused: a late picture must not land on another level's card.
      if (picture && this.isValid && this.LogicData?.ID === ID) node.getComponent(Sprite)!.frame = picture;
    });
  }
}
