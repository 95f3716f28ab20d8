import { sineOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Face } from '../../gameform/care/face';
import { flyOff } from '../../gameform/care/fly-off';
import { faceMap } from '../../gameform/care/face-map';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { course } from './course';
import { onStage } from './stage';
import { tools } from './tools';

/** For so many seconds she mourns her brow. */
const TEARS = 4;
/** The camera comes nearer, and slowly goes back. */
const CAMERA = { near: 1.3, seconds: 5 };

export class levelMap117 extends faceMap {
  /** The brow that the razor can reach. */
  brow!: Node;
  palette!: Node;
  clapper!: Node;
  petals!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], near: [0.5, 0.5], lit: true } as const;

  override get face(): Face {
    return super.face;
  }

  /** The razor has gone too far. */
  guaTouch(): void {
    const hairs = this.brow.need('ticket_mask/browOld');
    if (!hairs.active) return;
    flyOff(hairs, 90);
    hairs.active = false;
    Lite.audio?.playAudio('哭');
    this.face.look('sad', TEARS);
    const [tears] = this.named('yanjing');
    tears!.active = true;
    this.scheduleOnce(() => (tears!.active = false), TEARS);
  }

  setFringe(): void {
    for (const lock of this.named('整洁刘海卷1', '整洁刘海卷2')) reveal(lock);
    for (const old of this.named('乱发刘海卷1', '乱发刘海卷2', '刘海卷')) fade(old);
  }

  bringPalette(): void {
    enter(this.palette, 'bottom', { seconds: 0.5 });
  }

  paintedLids(): void {
    for (const blush of this.named('腮红')) reveal(blush, 0.5);
    for (const colour of this.named('shutPeach')) colour.active = true;
  }

  /** The cape comes off, a garden is there, the music plays, and the camera runs. */
  protected override get win(): WinEnding {
    const { clapper, roleNode } = this;
    return {
      ...super.win,
      scene: [
        { leaves: [...this.named('clothes'), this.palette], does: () => Lite.audio?.playAudioMusic('古装配乐', false) },
        { after: 0.4, does: () => openInto('gleam', this.view, () => this.changeLayer()) },
        { after: 0.6, moves: roleNode, to: onStage() },
        { after: 1, does: () => this.onChangeRoleEys() },
      ],
      cat: { plays: 'cheers', with: clapper, clip: '打板', after: 1.4 },
      result: 7,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode, this.palette);
  }

  private changeLayer(): void {
    const garden = this.node.need('garden');
    this.node.need('dressingRoom').active = false;
    garden.active = true;
    const { scale } = garden;
    garden.scale = scale * CAMERA.near;
    garden.run(to(CAMERA.seconds, { scale }, sineOut));
    for (const one of [...this.named('loops', 'jewels'), this.petals]) one.active = true;
  }
}
