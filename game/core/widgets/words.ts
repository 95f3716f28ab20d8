import { frames, type SpriteFrame } from '../../../engine';
import { textFolder } from '../language/language-mgr';
import { SpirteFrameChange } from './spirte-frame-change';

/** A text picture in the running language. It is written when it is first seen: a window that nobody opens costs nothing. */
export class Words extends SpirteFrameChange {
  /** Whose texts it shows; a prefab gives its own. */
  bundle = '';
  /** The picture's name below "texture" and "texture_ft". */
  text = '';

  show(text: string): void {
    this.text = text;
    this.change();
  }

  protected override picture(): SpriteFrame | null {
    return frames.get(`${textFolder()}/${this.text}`, this.bundle);
  }
}
