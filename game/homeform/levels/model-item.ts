import { Sprite, type Node } from '../../../engine';
import { LeveL_Group_Type } from '../../sheets/level-cfg';
import { Common } from '../../core/common/common';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Bundles } from '../../core/resource/bundle-names';
import { UIForms } from '../../core/ui/ui-forms';

/** One group in the picker, hung up on a clip. */
export class modelItem extends EntityLogic<{ type: number }> {
  imgLogo!: Node;
  imgName!: Node;
  newNode!: Node;
  jiaziNode!: Node;
  animNode!: Node;

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.node.events.on('touchend', this.onClick, this);
  }

  override willHide(): void {
    this.node.events.offAll(this);
  }

  override onShow(): void {
    const { type } = this.LogicData!;
    this.showPicture(this.imgLogo, `imgLogo${type}`);
    this.showPicture(this.imgName, `imgName${type}`);
    this.newNode.active = Boolean(Lite.data.getHasNewLevelByType(type));
    this.jiaziNode.angle = Common.randomNumBoth(-10, 10);
    this.animNode.active = type === LeveL_Group_Type.VIP;
  }

  onClick(): void {
    const { type } = this.LogicData!;
    Lite.data.setHasNewLevel(type, false);
    const home = Lite.ui.getUIForm(UIForms.HomeForm);
    const cb = () => Lite.entity.showEntity('levelWindow', home?.node ?? this.node.parent!, { type });
    Lite.ui.pushUIForm('transitionForm', { type: 1, cb }, null, Bundles.homeform);
  }

  private showPicture(node: Node, name: string): void {
    Lite.resource.loadBundleAsset(Bundles.homeform, `texture/modelSelect/${name}`, 'picture', (_error, picture) => {
      if (picture && this.isValid) node.getComponent(Sprite)!.frame = picture;
    });
  }
}
