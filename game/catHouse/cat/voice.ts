import type { Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';

/** What the cat says, in bubbles that hang on a bone of it. */
export class Voice {
  constructor(
    private readonly cat: Node,
    private readonly speech: Node,
  ) {}

  /** One of the lines, this high over its ears. */
  say(lines: readonly string[], y: number): void {
    this.hush();
    const str = lines[Common.randomNumBoth(0, lines.length - 1)]!;
    Lite.entity.showEntity('tips', this.speech, { str, x: 0, y });
    this.faceText();
  }

  hush(): void {
    Lite.entity.hideAllEntity('tips');
  }

  seeStars(seesThem: boolean): void {
    Lite.entity.hideAllEntity('xuanyun_05');
    if (seesThem) Lite.entity.showEntity('xuanyun_05', this.speech);
  }

  /** The cat is mirrored when it turns; its words are not. */
  faceText(): void {
    for (const bubble of this.speech.children) {
      const text = bubble.child('lab');
      if (text) text.scaleX = this.cat.scaleX;
    }
  }
}
