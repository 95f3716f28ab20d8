import { Sprite } from '../../../engine';
import { EntityLogic, type EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

/** Shows whichever picture of the running level it is asked for. One that isn't there leaves the last. */
export class PictureEntity extends EntityLogic<{ type: string }> {
  override onShow(data?: EntityData): void {
    super.onShow(data);
    const asked = this.LogicData;
    Lite.resource.loadBundleAsset(levelBundle(Lite.myGame.currentLevelId), `texture/${asked?.type}`, 'picture', (_, picture) => {
      // It may have been shown anew meanwhile.
      if (picture && this.isValid && this.LogicData === asked) this.getComponent(Sprite)!.frame = picture;
    });
  }
}
