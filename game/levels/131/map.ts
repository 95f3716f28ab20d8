import { to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import { faceMap } from '../../gameform/care/face-map';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { leapOnto } from '../../gameform/level/joke';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import type { Conversation } from './conversation';
import { course } from './course';
import { tools } from './tools';

/** On the pier: he to the left, the cat between them. */
const PIER = { he: { x: -390, y: -86, scale: 0.66 }, cat: [0, -236] } as const;

/** What a strip of tape holds up: skin, or a lid. */
const HELD: Record<string, string> = { 胶带左: '胶带皮肤左', 胶带右: '胶带皮肤右', 胶带眼睛左: '胶带眼睛左开', 胶带眼睛右: '胶带眼睛右开' };

export class levelMap131 extends faceMap {
  /** Who has waited for him. */
  baker!: Node;
  basket!: Node;
  cat!: Node;
  hearts!: Node;
  talk!: Conversation;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], near: [0.5, 0.5], shown: 90, lit: true } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.face.mouth.opacity = 0;
  }

  /** His teeth have been seen. */
  shutMouth(): void {
    for (const grin of this.named('grin')) fade(grin, 0.3);
    for (const lips of this.named('chapped')) reveal(lips, 0.3);
    this.face.mouth.run(to(0.3, { opacity: 255 }));
  }

  smile(): void {
    for (const dry of this.named('chapped', '嘴ticket')) fade(dry, 0.6);
    this.face.feel('glad');
  }

  lift(strip: string): void {
    for (const one of this.named(HELD[strip]!)) fade(one);
  }

  /** Time stands still from here on: what he has to say needs as long as it needs. */
  protected override onAllDone(): void {
    this.decide();
    leave(this.showItemNode, 'right', { seconds: 0.5 });
    Lite.audio?.stopMusic();
    this.scheduleOnce(() => openInto('gleam', this.view, () => this.goAshore()), 0.8);
  }

  private goAshore(): void {
    const { node, roleNode, baker, cat, view, talk } = this;
    node.need('cabin').active = false;
    node.need('harbour').active = true;
    Object.assign(roleNode, PIER.he);
    leapOnto(cat, view, PIER.cat);
    enter(baker, 'right', { seconds: 0.9, after: 0.4 });
    talk.begin(() => this.onGameOver(true));
  }

  protected override get win(): WinEnding {
    const { roleNode, baker, basket, hearts } = this;
    return {
      scene: [
        { does: () => Lite.audio?.playAudioMusic('bgm') },
        { moves: roleNode, to: { x: -190 } },
        { moves: baker, to: { x: 190 } },
        { after: 0.4, shows: hearts },
      ],
      cat: { plays: 'feasts', with: basket, after: 0.3 },
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }
}
