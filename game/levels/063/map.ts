import { Armature, backOut, by, call, clock, forever, hide, sineInOut, to, toAndFro, wait, type Node } from '../../../engine';
import { hush, loop, playOn } from '../../core/audio/loop';
import type { EntityData } from '../../core/entity/entity-logic';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { lossWithCurtain, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { showPicture } from '../../gameform/level/changes';
import { fade, reveal, zoom } from '../../gameform/level/moves';
import { shortCircuit } from '../../gameform/level/short-circuit';
import { LoosePart } from '../../gameform/machine/loose-part';
import { course } from './course';
import { plugItemNode63 } from './plug';
import { CLOSE, hole } from './sizes';
import { tools } from './tools';

/** Milliseconds between two slaps that belong together. */
const PAIR = 1000;
/** Where the television stands when one watches it. */
const WATCHED = { x: 0, y: -52 };
/** Seconds in which a picture that doesn't stand runs through. */
const ROLL = 0.55;
/** Something is to be seen through it. */
const SNOW = 150;
const FILM = 6;
/** The cat shows how it is done, as long as nobody slaps. */
const LESSON = { after: 1.6, every: 3.2, slaps: [0.3, 0.66], from: { x: -424, y: -286, scale: 0.62 } };
/** Of the news: its ribbons fly off, and then comes what has happened. */
const RIBBONS = [
  { after: 0, x: -650, y: -500 },
  { after: 2, x: -650, y: 500 },
  { after: 3, x: 650, y: 500 },
];
const REPORT = 5;

export class levelMap63 extends courseMap {
  /** The television with all its parts, and the workbenches, of which one is there at a time. */
  machineNode!: Node;
  cleanNode!: Node;
  plugNode!: Node;
  /** The running television: its picture, and the knob for it. */
  goodItemNode!: Node;
  newsNode!: Node;
  dramaNode!: Node;
  /** What it is repaired on, and where it stands then. */
  matNode!: Node;
  standNode!: Node;
  catNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { shown: 80, left: 10, cell: 60, brush: 60, spares: 'all', lit: true } as const;
  protected override readonly ways = { out: 'right', in: 'left' } as const;
  private mClickTime = -Infinity;

  protected override get win(): WinEnding {
    return { starts: { clip: '连续剧', seconds: FILM }, sparkle: null, clips: ['收纳成功'] };
  }
  protected override get loss(): LossEnding {
    const { roleNode, machineNode, cleanNode, plugNode, showItemNode } = this;
    const worked = roleNode === machineNode ? machineNode : cleanNode;
    return { ...lossWithCurtain(this), sweeps: [worked, showItemNode, plugNode.active ? plugNode : null] };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    events.on(FrameworkEvent.SHORT_CUT, this, this.onShortCut);
  }

  /** What is lost makes no noise any more. */
  override onGameOver(isWin: boolean): void {
    if (!isWin) hush(this.node);
    super.onGameOver(isWin);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.plugNode.need('插头').getComponent(plugItemNode63)!.setData({ uuid: this.node.uuid });
  }

  /** The next mistake costs nothing yet. */
  get forgives(): boolean {
    return this.errorStep < (this.row?.isAllowError ?? 0);
  }

  override dismiss(thing: Node): void {
    super.dismiss(thing);
    if (thing === this.machineNode) fade(this.plugNode, 0.3);
  }

  /** All of it was washed meanwhile, and somebody has straightened the antenna. */
  comeClean(): void {
    const { machineNode, plugNode } = this;
    machineNode.need('后壳/dirt').active = false;
    showPicture(machineNode.need('antenna'), 'antenna');
    reveal(plugNode);
  }

  /** But for those that lie in their places and wait for another. */
  get hasAllParts(): boolean {
    return this.machineNode.need('parts').children.every((part) => part.tss!.isPutOver || part.getComponent(LoosePart)!.waits);
  }

  private onShortCut(): void {
    this.endOffers();
    shortCircuit(this, this.view, this.plugNode.need('插头2').position);
    this.scheduleOnce(() => this.onAddTimeGameOver(), 2);
  }

  /** There is a picture somewhere behind the snow, but it doesn't stand. */
  onShowXueHua(): void {
    const { machineNode, goodItemNode, newsNode, matNode, standNode } = this;
    fade(matNode, 0.4);
    reveal(standNode, 0.6);
    zoom(machineNode, CLOSE, WATCHED, 0.7);
    goodItemNode.active = true;
    newsNode.active = true;
    newsNode.run(
      forever(
        to(ROLL, { y: -hole.size[1] }),
        call(() => (newsNode.y = hole.size[1])),
        to(ROLL, { y: 0 }),
      ),
    );
    const flicker = goodItemNode.need('glass/雪花/node2');
    flicker.run(forever(to(0, { opacity: 0 }), wait(0.1), to(0, { opacity: SNOW }), wait(0.1)));
    loop(this.node, '雪花');
    goodItemNode.events.on('touchend', this.onClickGood, this);
    // So far parts could lie before it; now its paw has to be seen.
    this.catNode.zIndex = 1;
    this.catNode.run(to(0.6, LESSON.from, backOut));
    this.schedule(this.showHow, LESSON.every, Infinity, LESSON.after);
  }

  private readonly showHow = (): void => {
    this.catNode.getComponent(Armature)!.play('pats', 1);
    for (const at of LESSON.slaps) this.machineNode.run(wait(at), by(0.05, { x: 13 }), by(0.12, { x: -13 }));
  };

  private onClickGood(): void {
    if (this.isSettled) return;
    const { machineNode, goodItemNode, mClickTime } = this;
    Lite.audio?.playAudio('拍打');
    this.unschedule(this.showHow);
    machineNode.stopActions();
    machineNode.run(...[1.2, 0.9, 1].map((size, index) => to(index === 1 ? 0.1 : 0.05, { scale: CLOSE * size, ...WATCHED })));
    this.mClickTime = clock.now();
    if (this.mClickTime - mClickTime <= PAIR) {
      goodItemNode.events.off('touchend', this.onClickGood, this);
      this.scheduleOnce(() => this.finish('slapped'), 0.2);
      return;
    }
    // It nearly had it.
    const snow = goodItemNode.need('glass/雪花');
    snow.stopActions();
    snow.run(to(0.08, { opacity: 60 }), wait(0.5), to(0.3, { opacity: 255 }));
    this.schedule(this.showHow, LESSON.every, Infinity, LESSON.after);
  }

  /** The picture stands. */
  onShowNew(): void {
    const { goodItemNode, newsNode } = this;
    hush(this.node);
    fade(goodItemNode.need('glass/雪花'), 0.15);
    newsNode.stopActions();
    newsNode.run(to(0.3, { y: 0 }, backOut));
    gleamOver(this.machineNode.need('inPlace/外壳'));
    playOn(this.node, '新闻');
    for (const [index, { after, x, y }] of RIBBONS.entries()) {
      const ribbon = newsNode.need(`带子${index + 1}`);
      ribbon.run(wait(after), by(3, { x, y }), hide);
    }
    const report = newsNode.need('newImg');
    this.scheduleOnce(() => {
      Object.assign(report, { active: true, opacity: 255 });
      report.run(
        to(2, { scale: 0.7 }, sineInOut),
        call(() => gleamOver(report)),
      );
    }, REPORT);
    const knob = goodItemNode.need('开关');
    knob.events.on('touchstart', this.onClickOpenDS, this);
    knob.run(
      wait(1),
      call(() => reveal(goodItemNode.need('due'))),
      toAndFro(0.4, { scale: 1.16 }, { scale: 1 }),
    );
  }

  private onClickOpenDS(): void {
    if (this.isSettled) return;
    const knob = this.goodItemNode.need('开关');
    Lite.audio?.playAudio('风扇开关');
    knob.events.off('touchstart', this.onClickOpenDS, this);
    knob.stopActions();
    knob.run(to(0.1, { angle: 45, scale: 1 }));
    fade(this.goodItemNode.need('due'), 0.2);
    this.finish('switched');
  }

  /** A film, at last. */
  protected override onAllDone(): void {
    hush(this.node);
    this.newsNode.active = false;
    this.dramaNode.active = true;
    const logo = this.dramaNode.need('logo');
    Object.assign(logo, { scale: 0, opacity: 0 });
    logo.run(
      to(2, { opacity: 255, scale: 0.93 }),
      to(1, { scale: 1.4 }),
      to(0.5, { scale: 1 }),
      call(() => gleamOver(logo)),
    );
    super.onAllDone();
  }
}
