import { Armature, backOut, bezierTo, call, Sprite, to, together, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { Face } from '../../gameform/care/face';
import { hop, land } from '../../gameform/items/feedback';
import type { ItemData } from '../../gameform/items/item-data';
import type { WinEnding } from '../../gameform/level/ending';
import { lookFor } from '../../gameform/tools/look-for';
import { levelStageMap } from '../../gameform/stage/stage-map';
import type { Step } from '../../gameform/course/step';
import { course } from './course';
import { perches } from './places';
import { level61PutItem } from './put-item';
import { tools } from './tools';

const CROSS_SECONDS = 1.4;
/** After the last piece of jewellery: nothing is heard, then birds, then the music of the win. */
const ENDING = { silence: 1.5, nextBird: 0.55, flight: 0.9, ends: 4 };

export class levelMap61 extends levelStageMap {
  /** The jewellery on the ear, and the velvet on which it lies meanwhile. */
  decorateNode!: Node;
  velvetNode!: Node;
  /** Asks for a look into the ear. */
  lens!: Node;
  /** Where lumps of wax lie. */
  rubbishNode!: Node;
  /** Sleeps where nobody may touch anything. */
  cochleaNode!: Node;
  catNode!: Node;
  /** Jewellery that can be taken now. */
  private offered: readonly Node[] = [];

  override readonly course = course;
  override readonly toolRows = tools;
  override readonly stepEvent = 'Next_Step_61';
  protected override readonly ownRules = { used: [0.5, 0.5], near: [0.5, 0.5], lingers: true, lit: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    const { decorateNode, velvetNode } = this;
    this.offer(decorateNode, velvetNode, { areaNode: velvetNode }, velvetNode);
  }

  wakeSnail(): void {
    lookFor(CROSS_SECONDS, this.cochleaNode, 'snailCross', 'snail');
    hop(this.cochleaNode, 20);
    const snore = this.cochleaNode.need('snore');
    snore.active = false;
    this.scheduleOnce(() => (snore.active = true), CROSS_SECONDS);
  }

  offerJewels(): void {
    this.offer(this.velvetNode, this.decorateNode, { areaNode: this.roleNode.need('ear') });
  }

  /** Each piece may be taken to the place of its name, and looks as it does there once it is near. */
  private offer(pieces: Node, places: Node, data: ItemData, anywhereOn: Node | null = null): void {
    this.offered = [...pieces.children];
    for (const piece of pieces.children) {
      const place = places.need(piece.name);
      const moved = place.getComponent(level61PutItem);
      if (moved) place.removeComponent(moved);
      const item = piece.ensure(level61PutItem);
      item.fitted = place.getComponent(Sprite)!.frame;
      Object.assign(item, { anywhereOn, goesHome: true });
      item.setData({ ...data, targetNodeArr: [place], uuid: this.node.uuid });
    }
  }

  protected override calling(step: Step): readonly Node[] {
    return step.timesIn ? this.offered.filter(({ active }) => active) : super.calling(step);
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
