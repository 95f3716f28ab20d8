import { Component, Sprite, type SpriteFrame } from '../../../engine';
import { LanguageMgr } from '../language/language-mgr';

/** A picture with text, which has a version for each language. The language may come late, or change. */
export class SpirteFrameChange extends Component {
  en: SpriteFrame | null = null;
  ft: SpriteFrame | null = null;
  private unfollow = (): void => {};

  override onEnable(): void {
    this.unfollow = LanguageMgr.onChange(() => this.change());
    this.change();
  }

  override onDisable(): void {
    this.unfollow();
  }

  protected change(): void {
    const picture = this.picture();
    if (picture) this.node.getComponent(Sprite)!.frame = picture;
  }

  protected picture(): SpriteFrame | null {
    return this[LanguageMgr.languageType];
  }
}
