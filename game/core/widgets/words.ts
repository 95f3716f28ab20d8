import { frames, Sprite } from '../../../engine';
import { textFolder } from '../language/language-mgr';
import { SpirteFrameChange } from './spirte-frame-change';

/** A text picture in the running language. It is written when it is first seen: a window that nobody opens costs nothing. */
export class Words extends SpirteFrameChange {
  /** Whose texts it shows; a prefab gives its own. */
  bundle = '';
  /** The picture's name below "texture" and "texture_ft". */
  text = '';

  override onEnable(): void {
    this.node.getComponent(Sprite)!.frame = frames.get(`${textFolder()}/${this.text}`, this.bundle);
  }
}
