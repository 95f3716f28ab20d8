import { backOut, call, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, reveal } from '../../gameform/level/moves';
import type { FingerHelp } from '../../gameform/tools/finger-layer';
import { course } from './course';
import { tools } from './tools';

/** Seconds until the shutter clicks for each photograph, until she can't hold it any more, and until that is over. */
const PHOTOS = { first: 1, second: 2.5, puff: 4.2, end: 5.2 };
/** As the cat presses the button. */
const CLICK = 1.8;

export class levelMap85 extends courseMap {
  photoNode!: Node;
  maskNode!: Node;
  /** Before and after, to compare. */
  album!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never', shown: 90, brush: 90, cell: 90 } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ after: CLICK, does: () => this.flash(() => this.openAlbum()) }],
      cat: { plays: 'photographs' },
      after: CLICK,
      result: 3.4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  override get fingerHelp(): FingerHelp {
    return { drops: this.named('精油滴'), along: this.named('皱纹ticket'), enough: 60 };
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.pose();
  }

  /** She shows what she is proud of. It answers. */
  private pose(): void {
    const { photoNode } = this;
    const [first, second] = [photoNode.need('人物1'), photoNode.need('人物2')];
    photoNode.active = true;
    this.keepBusy(PHOTOS.end);
    this.scheduleOnce(() => this.flash(), PHOTOS.first);
    this.scheduleOnce(() => {
      this.flash(() => {
        first.active = false;
        second.active = true;
      });
    }, PHOTOS.second);
    this.scheduleOnce(() => {
      const puff = second.need('duqi');
      Lite.audio?.playAudio('放屁');
      puff.active = true;
      puff.scale = 0.1;
      puff.run(to(0.5, { scale: 1, x: puff.x + 90 }, backOut), to(0.7, { y: puff.y + 50, opacity: 90 }));
    }, PHOTOS.puff);
    this.scheduleOnce(() => fade(photoNode, 0.4), PHOTOS.end);
  }

  private flash(then = (): void => {}): void {
    const { maskNode } = this;
    Lite.audio?.playAudio('拍照');
    Object.assign(maskNode, { active: true, opacity: 0 });
    maskNode.run(to(0.12, { opacity: 255 }), call(then), to(0.5, { opacity: 0 }));
  }

  private openAlbum(): void {
    const { album, roleNode } = this;
    const [before, after] = album.children as [Node, Node];
    roleNode.active = false;
    album.active = true;
    for (const [photo, seconds] of [
      [before, 0.3],
      [after, 0.5],
    ] as const) {
      const { scale } = photo;
      photo.scale = scale * 0.5;
      photo.run(to(seconds, { scale }, backOut));
    }
    reveal(after, 0.2);
    after.run(
      wait(0.7),
      call(() => gleamOver(after)),
    );
  }
}
