import { Text } from 'pixi.js';
import type { LabelStyle, Letters } from './label';
import { fonts } from './letters';

/** Text in the game's letters, and the device's own. */
export class Writing implements Letters {
  readonly view = new Text({ text: '', resolution: 2, style: { fill: 0xffffff } });

  get width(): number {
    return this.view.text === '' ? 0 : this.view.width / this.view.scale.x;
  }

  get height(): number {
    return this.view.text === '' ? 0 : this.view.height / this.view.scale.y;
  }

  write(text: string, style: LabelStyle, wrapWidth: number): void {
    const own = this.view.style;
    own.fontFamily = fonts();
    own.fontSize = style.fontSize;
    own.fontWeight = style.bold ? '700' : '400';
    own.fill = style.color;
    own.lineHeight = style.fontSize * style.lineHeight;
    own.align = style.align;
    // Letters with a slant or a rim reach over their measure: without room they are cut.
    own.padding = Math.ceil(style.fontSize * 0.15 + style.outline);
    own.wordWrap = wrapWidth > 0;
    own.wordWrapWidth = wrapWidth;
    // Chinese has no blanks to break at.
    own.breakWords = wrapWidth > 0 && /[\u3000-\u9fff]/.test(text);
    if (style.outline > 0) own.stroke = { color: style.outlineColor, width: style.outline, join: 'round' };
    this.view.text = text;
  }

  destroy(): void {
    if (!this.view.destroyed) this.view.destroy();
  }
}
