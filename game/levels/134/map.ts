import { backOut, bezierTo, call, Particles, sineInOut, to, together, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import type { Face } from '../../gameform/care/face';
import { faceMap } from '../../gameform/care/face-map';
import { callOut, refuse } from '../../gameform/items/feedback';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, leave, reveal, zoom } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { course } from './course';
import { tools } from './tools';

/** Behind the ridge. */
const FIELD = { x: -110, y: 46, scale: 0.54 };
/** Once it sits, the jumper smells of home, for so long. */
const WEEPS = { after: 0.3, seconds: 1 };
/** Seconds in which she looks around, and until she has found the next one. */
const SEEKS = { first: 2.3, next: 0.9 };
/** Then she wonders whether it is the right one. */
const WONDERS = 0.5;
/** Whoever has tapped while there was nothing to do has not answered yet. */
const READS = 1.1;

export class levelMap134 extends faceMap {
  case!: Node;
  hills!: Node;
  question!: Node;
  /** Who has waited for her, and what she has cooked. */
  end!: Node;
  private canAnswer = false;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true } as const;

  override get face(): Face {
    return super.face;
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.face.mouth.opacity = 0;
    for (const [name, isRight] of [
      ['btnA', false],
      ['btnB', true],
    ] as const)
      this.question.need(name).events.on('touchstart', () => this.answer(isRight), this);
  }

  /** Only the pins have held it. */
  letHairDown(): void {
    for (const one of this.named('头发', 'hairBack')) fade(one, 0.3);
    for (const one of this.named('凌乱头发ticket', '凌乱头发后ticket')) reveal(one, 0.3);
    this.face.look('startled', 1);
  }

  showMouth(): void {
    for (const one of this.named('lips')) fade(one, 0.3);
    this.face.mouth.opacity = 255;
    this.face.openEyes();
    for (const one of this.named('村姑头发')) one.active = true;
  }

  /** She has cheeks again. */
  puffOut(): void {
    const { roleNode, face } = this;
    const { scale } = roleNode;
    for (const one of this.named('瘦脸')) reveal(one, 0.2);
    roleNode.run(to(0.12, { scaleX: scale * 1.07 }), to(0.3, { scaleX: scale }, backOut));
    face.feel('glad');
    face.look('delighted', 1.4);
  }

  clearTable(): void {
    leave(this.case, 'bottom', { seconds: 0.6 });
  }

  thinkOfHome(): void {
    const { after, seconds } = WEEPS;
    this.scheduleOnce(() => {
      this.face.feel('sad');
      for (const tears of this.named('眼泪')) tears.active = true;
    }, after);
    this.scheduleOnce(() => openInto('gleam', this.view, () => this.goIntoTheHills()), after + seconds);
  }

  private goIntoTheHills(): void {
    const { node, roleNode, hills } = this;
    node.need('dressingRoom').active = false;
    node.need('hills').active = true;
    hills.active = true;
    for (const tears of this.named('眼泪')) tears.active = false;
    Object.assign(roleNode, FIELD);
    this.face.feel('glad');
    Lite.audio?.stopMusic();
    loop(hills, 'waBgm');
    this.dig('herb1', SEEKS.first, () => {
      roleNode.run(to(0.5, { x: FIELD.x + 200 }, sineInOut));
      this.dig('herb2', SEEKS.next, () => this.scheduleOnce(() => this.finish('map2'), WONDERS));
    });
  }

  /** Two strokes, and what has grown there flies into the basket. */
  private dig(name: string, after: number, then: () => void): void {
    const [trowel, soil, herb, basket] = ['trowel', 'soil', name, 'basket'].map((one) => this.hills.need(one)) as [Node, Node, Node, Node];
    const [up, down] = [
      { x: herb.x + 66, y: herb.y + 96 },
      { x: herb.x + 40, y: herb.y + 6 },
    ];
    const strike = call(() => {
      Lite.audio?.playAudio('挖');
      soil.position = { x: herb.x, y: herb.y - 40 };
      soil.active = true;
      soil.getComponent(Particles)!.burst(12);
      herb.run(to(0.1, { angle: 10 }), to(0.1, { angle: -6 }), to(0.1, { angle: 0 }));
    });
    // In front of her jumper, not of her face.
    const top = { x: (herb.x + basket.x) / 2, y: -50 };
    Object.assign(trowel, { position: up, opacity: 0, active: true });
    trowel.run(
      wait(after),
      to(0.15, { opacity: 255 }),
      to(0.16, down),
      strike,
      to(0.24, up),
      to(0.16, down),
      strike,
      to(0.24, up),
      to(0.1, { opacity: 0 }),
      call(() => {
        this.face.look('delighted', 1);
        const seat = { x: basket.x + (name === 'herb1' ? -40 : 40), y: basket.y + 56 };
        herb.run(together(bezierTo(0.6, [top, top, seat]), to(0.6, { scale: 0.6 })), call(then));
      }),
    );
  }

  ask(): void {
    const { question, hills } = this;
    hush(hills);
    question.active = true;
    loop(question, 'waBgm2');
    question.scale = 0;
    zoom(question, 1, {}, 0.5);
    this.scheduleOnce(() => (this.canAnswer = true), READS);
  }

  /** The first answer counts, and the wrong one is the last. */
  private answer(isRight: boolean): void {
    const { question } = this;
    if (!this.canAnswer) return;
    this.canAnswer = false;
    const [wrong, right] = [question.need('btnA'), question.need('btnB')];
    callOut(right);
    if (!isRight) {
      refuse(wrong);
      this.decide(false);
    }
    const goOn = (): void => {
      hush(question);
      zoom(question, 0, {}, 0.3);
      if (isRight) this.finish('map3');
      else this.lose();
    };
    this.scheduleOnce(goOn, isRight ? 0.5 : 1);
  }

  /** In the hills there was only what one hears there. */
  override onGameOver(isWin: boolean): void {
    if (this.hills.active) Lite.audio?.playAudioMusic('bgm');
    super.onGameOver(isWin);
  }

  protected override get win(): WinEnding {
    const { end, roleNode, hills } = this;
    const dumplings = end.need('dumplings');
    return {
      scene: [
        { leaves: ['basket', 'herb1', 'herb2'].map((one) => hills.need(one)), over: 'left', does: () => this.face.feel('delighted') },
        { moves: roleNode, to: { x: -190, y: 40, scale: 0.66 } },
        { enters: hills.need('granny'), over: 'right' },
        { after: 0.5, enters: dumplings, over: 'bottom' },
        { after: 0.9, shows: end.need('bubble') },
        { after: 3.6, fades: end.need('bubble') },
      ],
      cat: { plays: 'feasts', with: dumplings, at: [0, -335], after: 1.8 },
      result: 5.5,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode, this.case);
  }
}
