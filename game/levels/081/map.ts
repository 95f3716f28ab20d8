import { backOut, call, screen, shine, Sprite, to, wait, type Label, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { bringChineseToAll } from '../../core/language/chinese-letters';
import { LanguageMgr } from '../../core/language/language-mgr';
import { Lite } from '../../core/lite';
import type { Words } from '../../core/widgets/words';
import { popOut } from '../../core/windows/pop';
import { callOut, hop, nudge, refuse } from '../../gameform/items/feedback';
import type { WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { fade, reveal } from '../../gameform/level/moves';
import { lines, PAIR } from './line-texts';
import { gradeOf, lettersFor, scoreOf } from './rules';
import { LetterTile } from './tile';

const INTRO_SECONDS = 9;
/** Somebody says the line, and it can be read; then its letters go. */
const SAYS = 2.6;
/** What is left of a letter for those who can't read it, and for those who hesitate. */
const TRACE = 70;
/** The one that is due can be read by everybody who compares. */
const DUE_TRACE = 190;
const IDLE_SECONDS = 4;
const WAVE = { each: 0.06, height: 34 };

/** The famous lines of a drama are put together, two letters at a time. */
export class levelMap81 extends levelMap {
  power!: Node;
  /** What the television shows, one after the other. */
  dark!: Node;
  card!: Node;
  clock!: Node;
  scenes!: Node;
  meaning!: Words;
  /** A row of slots for each line. */
  slots!: Node;
  tiles!: Node;
  wrong!: Label;
  score!: Label;
  /** What it stands on. */
  points!: Node;
  end!: Node;
  opinion!: Words;
  grade!: Label;
  ok!: Node;
  private line = -1;
  private at = 0;
  private mistakes = 0;
  private isBusy = true;
  private song: number | undefined;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    bringChineseToAll();
    this.power.events.on('touchend', this.startTv, this);
    this.ok.events.on('touchend', () => this.onGameOver(true), this);
    for (const node of this.tiles.children) node.events.on('touchstart', () => this.choose(node.getComponent(LetterTile)!), this);
    this.schedule(this.hint, IDLE_SECONDS);
  }

  override willHide(data?: EntityData): void {
    super.willHide(data);
    Lite.audio?.stopSound(this.song);
  }

  /** The letter that is due. */
  get due(): string | undefined {
    return this.isBusy ? undefined : lines[this.line]?.ft[this.at];
  }

  private startTv(): void {
    if (this.card.active || this.line >= 0) return;
    Lite.audio?.playAudio('开机');
    Lite.audio?.stopMusic();
    this.song = Lite.audio?.playAudio('片头曲');
    this.power.need('on').active = true;
    fade(this.dark, 0.3);
    reveal(this.card, 0.4);
    const [title, ...captions] = this.card.children.filter(({ name }) => name !== 'moon');
    title!.scale = 0;
    title!.run(
      to(4.5, { scale: 1.25 }),
      to(1, { scale: 1 }),
      call(() => (title!.getComponent(Sprite)!.look = shine())),
    );
    captions.forEach((caption, index) => {
      caption.opacity = 0;
      caption.run(wait(1.8 + index * 1.8), to(1.2, { opacity: 255 }));
    });
    this.clock.children.forEach((picture, second) => {
      this.scheduleOnce(() => this.countDown(picture), INTRO_SECONDS + second);
    });
    this.scheduleOnce(() => this.begin(), INTRO_SECONDS + this.clock.children.length);
  }

  private countDown(picture: Node): void {
    if (this.clock.children[0] === picture) fade(this.card, 0.3);
    for (const other of this.clock.children) other.active = other === picture;
    Lite.audio?.playAudio('倒计时1');
  }

  private begin(): void {
    Lite.audio?.playAudio('倒计时2');
    Lite.audio?.playAudioMusic('bgm');
    for (const picture of this.clock.children) picture.active = false;
    this.show(0);
  }

  /** Somebody says it first: whoever looks and listens knows what is due. */
  private show(line: number): void {
    const before = [this.scenes.children[this.line], this.slots.children[this.line]];
    for (const node of before) if (node) fade(node, 0.3);
    this.line = line;
    this.at = 0;
    reveal(this.scenes.children[line]!, 0.3);
    reveal(this.slots.children[line]!, 0.3);
    this.meaning.show(`meaning${line}`);
    Lite.audio?.playAudio(lines[line]!.voice);
    const rest = LanguageMgr.languageType === 'ft' ? 0 : TRACE;
    for (const [index, letter] of this.letters.entries())
      letter.run(wait(index * 0.12), to(0.1, { opacity: 255 }), wait(SAYS - 0.8), to(0.5, { opacity: rest }));
    this.scheduleOnce(() => this.deal(), SAYS + 0.3);
  }

  private get letters(): Node[] {
    return this.slots.children[this.line]!.children.map((slot) => slot.need('letter'));
  }

  private deal(): void {
    this.isBusy = false;
    lettersFor(this.line, this.at).forEach((letter, index) =>
      this.tiles.children[index]!.getComponent(LetterTile)!.write(letter, index * 0.025),
    );
    this.markDue();
  }

  /** Where the next letter goes is lit up. */
  private markDue(): void {
    const letter = this.letters[this.at]!;
    reveal(letter.parent!.need('due'), 0.2);
    if (LanguageMgr.languageType !== 'ft') letter.run(to(0.2, { opacity: DUE_TRACE }));
  }

  private choose(tile: LetterTile): void {
    const { due } = this;
    if (!due || this.isSettled || !tile.node.active) return;
    const slot = this.letters[this.at]!;
    this.schedule(this.hint, IDLE_SECONDS);
    if (tile.letter !== due) {
      this.err(tile, slot);
      return;
    }
    Lite.audio?.playAudio('物品吸附音效');
    tile.node.active = false;
    slot.stopActions();
    slot.opacity = 255;
    slot.color = 0xffffff;
    slot.parent!.need('due').active = false;
    slot.parent!.need('filled').active = true;
    hop(slot, 22);
    this.at += 1;
    if (this.at === lines[this.line]!.ft.length) this.complete();
    else if (this.at % PAIR === 0) this.deal();
    else this.markDue();
  }

  private err(tile: LetterTile, slot: Node): void {
    const { wrong } = this;
    this.mistakes += 1;
    this.score.text = String(scoreOf(this.mistakes));
    this.isBusy = true;
    Lite.audio?.playAudio('错误');
    refuse(tile.node);
    nudge(this.points, 0, -14);
    wrong.text = tile.letter;
    wrong.node.position = wrong.node.parent!.toLocal(slot.worldPosition);
    wrong.node.active = true;
    wrong.node.opacity = 255;
    wrong.node.run(
      to(0.2, { opacity: 0 }),
      to(0.2, { opacity: 255 }),
      call(() => Object.assign(wrong.node, { active: false })),
    );
    // Two letters over each other can't be read.
    slot.scale = 0;
    this.scheduleOnce(() => {
      slot.scale = 1;
      this.isBusy = false;
    }, 0.4);
  }

  private complete(): void {
    this.isBusy = true;
    Lite.audio?.playAudio('成功');
    for (const tile of this.tiles.children) tile.run(to(0.15, { scale: 0 }));
    const { letters } = this;
    for (const [index, letter] of letters.entries()) this.scheduleOnce(() => hop(letter.parent!, WAVE.height), 0.2 + index * WAVE.each);
    const rest = 1.2 + letters.length * WAVE.each;
    if (this.line + 1 < lines.length) this.scheduleOnce(() => this.show(this.line + 1), rest);
    else this.finish(rest);
  }

  /** The game is won now, and the cat has something to say. */
  private finish(after: number): void {
    const grade = gradeOf(this.mistakes);
    this.decide();
    Lite.entity.showEntity('ef_ganjing', this.node, { x: 0, y: 100 });
    Lite.audio?.playAudio('变干净');
    this.grade.text = `${grade}/10`;
    const { end } = this;
    this.scheduleOnce(() => {
      end.active = true;
      this.opinion.show(grade > 8 ? 'loved' : grade > 4 ? 'liked' : 'slept');
      const verdict = end.need('view');
      verdict.y = -screen.height;
      verdict.run(to(0.7, { y: 0 }, backOut));
    }, after);
  }

  private readonly hint = (): void => {
    if (this.isSettled) return;
    if (this.line < 0) {
      if (!this.card.active) callOut(this.power);
    } else if (this.due) {
      this.letters[this.at]!.run(to(0.4, { opacity: DUE_TRACE }));
      const tile = this.tiles.children.find((node) => node.active && node.getComponent(LetterTile)!.letter === this.due);
      if (tile) callOut(tile);
    }
  };

  protected override get win(): WinEnding {
    return {
      scene: [
        { does: () => popOut(this.end, () => (this.end.active = false)) },
        { after: 0.3, fades: [this.slots, this.meaning.node, this.points] },
      ],
      cat: { plays: 'fallsAsleep', at: [-250, -345], after: 0.5 },
      sparkle: null,
      clips: ['收纳成功'],
      result: 3.2,
    };
  }
}
