import { Component, Sprite, type SpriteFrame } from '../../../engine';
import { LanguageMgr } from '../language/language-mgr';

/** A picture with text, which has a version for each language. */
export class SpirteFrameChange extends Component {
  en: SpriteFrame | null = null;
  ft: SpriteFrame | null = null;

  override onEnable(): void {
    const sprite = this.node.getComponent(Sprite);
    const picture = this[LanguageMgr.languageType];
    if (sprite && picture) sprite.frame = picture;
  }
}
