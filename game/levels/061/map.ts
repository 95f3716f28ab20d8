import { Armature, backOut, bezierTo, call, to, together, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { Face } from '../../gameform/care/face';
import { hop, land } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { lookFor } from '../../gameform/tools/look-for';
import { course } from './course';
import { perches } from './places';
import { tools } from './tools';

const CROSS_SECONDS = 1.4;
/** After the last piece of jewellery: nothing is heard, then birds, then the music of the win. */
const ENDING = { silence: 1.5, nextBird: 0.55, flight: 0.9, ends: 4 };

export class levelMap61 extends courseMap {
  /** Asks for a look into the ear. */
  lens!: Node;
  /** Sleeps where nobody may touch anything. */
  cochleaNode!: Node;
  catNode!: Node;
  /** Who lives in there. */
  endNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], near: [0.5, 0.5], lingers: true, lit: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  wakeSnail(): void {
    lookFor(CROSS_SECONDS, this.cochleaNode, 'snailCross', 'snail');
    hop(this.cochleaNode, 20);
    const snore = this.cochleaNode.need('snore');
    snore.active = false;
    this.scheduleOnce(() => (snore.active = true), CROSS_SECONDS);
  }

  /** She hears nothing. And then she does. */
  protected override get win(): WinEnding {
    return {
      scene: [
        { does: () => this.hush() },
        { after: ENDING.silence, clip: '鸟鸣', does: () => this.hear() },
        { after: ENDING.ends, does: () => Lite.audio?.playAudioMusic('bgm') },
      ],
      cat: { plays: 'listens', at: perches[0].cat, after: 0 },
      after: ENDING.ends,
      clips: ['收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  private hush(): void {
    Lite.audio?.stopMusic();
    this.roleNode.getComponent(Face)!.closeEyes();
  }

  private hear(): void {
    const face = this.roleNode.getComponent(Face)!;
    face.openEyes();
    face.smile();
    this.endNode.active = true;
    for (const [index, bird] of this.endNode.children.entries()) this.scheduleOnce(() => this.flyOut(bird, index), index * ENDING.nextBird);
  }

  /** They have lived in there: one sits down on her ear, one on her nose, and one on the cat. */
  private flyOut(bird: Node, index: number): void {
    const { at, looks } = perches[index]!;
    const [x, y] = at;
    const figure = bird.getComponent(Armature)!;
    const from = bird.position;
    const arrive = () => {
      figure.play('sings');
      bird.need('song').active = true;
      if (index > 0) return;
      const head = this.catNode.getComponent(Armature)!.bone('head');
      land(bird, () => {
        const { scale } = this.catNode;
        bird.moveInto(head);
        bird.scale = 1 / scale;
      });
    };
    Object.assign(bird, { active: true, scale: 0.2 });
    figure.play('flies');
    const arc = [
      { x: from.x - 60, y: from.y + 160 },
      { x: (from.x + x) / 2, y: Math.max(from.y, y) + 130 },
      { x, y },
    ];
    const size = { scaleX: looks === 'left' ? 1 : -1, scaleY: 1 };
    bird.run(together(to(0.4, size, backOut), bezierTo(ENDING.flight, arc)), call(arrive));
  }
}
