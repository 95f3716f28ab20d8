import { Component, Sprite, type SpriteFrame } from '../../../engine';
import { Lite } from '../lite';
import { Bundles } from '../resource/bundle-names';

/** Marks a reward button with the video sign. */
export class VideoIconMgr extends Component {
  videoSp: SpriteFrame | null = null;

  override onEnable(): void {
    if (this.videoSp) this.show(this.videoSp);
    else Lite.resource.loadBundleAsset(Bundles.homeform, 'texture/newimage/video_icon', 'picture', (_error, picture) => this.show(picture));
  }

  private show(picture: SpriteFrame | null): void {
    const sprite = picture && this.isValid && this.node.getComponent(Sprite);
    if (sprite) sprite.frame = picture;
  }
}
