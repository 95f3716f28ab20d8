import { backOut, to, wait, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { faceMap } from '../../gameform/care/face-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** Seconds until the first print, and for which one looks at each. */
const FIRST = 0.5;
const LOOK = 3;

export class levelMap132 extends faceMap {
  lensCase!: Node;
  /** Three days in three prints. */
  story!: Node;
  /** The last one, which the cat has taken. */
  photo!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true } as const;

  removeLenses(): void {
    leave(this.lensCase, 'bottom', { seconds: 0.5, after: 0.4 });
  }

  protected override get win(): WinEnding {
    const { story, photo, roleNode } = this;
    const prints = story.children;
    const end = FIRST + prints.length * LOOK;
    return {
      scene: [
        { fades: roleNode, does: () => this.playSong() },
        ...prints.map((print, index) => ({ after: FIRST + index * LOOK, does: () => this.show(print, prints[index - 1]) })),
        { after: end, fades: prints.at(-1), clip: '咔嚓', does: () => this.develop(photo) },
      ],
      cat: { plays: 'photographs', after: end - 1.4 },
      after: end,
      clips: ['收纳成功'],
      result: 3.5,
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  private playSong(): void {
    Lite.audio?.stopMusic();
    loop(this.story, '两人的歌');
  }

  /** One picture melts into the next, but not their words. */
  private show(print: Node, last: Node | undefined): void {
    if (last) {
      fade(last, 0.6);
      fade(last.children[1]!, 0.2);
    }
    reveal(print, 0.6);
    const { scale } = print;
    const words = print.children[1]!;
    words.opacity = 0;
    words.run(wait(0.25), to(0.35, { opacity: 255 }));
    print.scale = scale * 0.94;
    print.run(to(LOOK + 0.6, { scale }));
  }

  private develop(photo: Node): void {
    photo.active = true;
    photo.scale = 0.3;
    photo.run(to(0.5, { scale: 0.94 }, backOut));
  }
}
