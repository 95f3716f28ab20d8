import { Armature, backOut, to, type Label, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { bringChineseToAll } from '../../core/language/chinese-letters';
import { Lite } from '../../core/lite';
import { showPicture } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { levelMap } from '../../gameform/level/level-map';
import { reveal } from '../../gameform/level/moves';
import type { Watcher } from '../../gameform/tools/watching-cat';
import { WordCard } from './card';
import type { WordGrid } from './grid';
import { words, type Word } from './word-texts';
import { heard, wayOf } from './words';

const IDLE_SECONDS = 5;

/** Words hide in a grid of letters, until all of it is in colour. */
export class levelMap97 extends levelMap {
  cat!: Watcher;
  grid!: WordGrid;
  /** What the letters lie on. */
  paper!: Node;
  cards!: Node;
  count!: Label;
  progress!: Node;
  private queue: readonly Word[] = [];

  override onShow(data?: EntityData): void {
    super.onShow(data);
    bringChineseToAll();
    this.queue = words;
    for (const card of this.wordCards)
      card.node.events.on('touchend', () => card.word && !this.isSettled && this.grid.show(card.word), this);
    this.schedule(this.showCard, 0, this.wordCards.length);
    this.grid.found = (word) => this.found(word);
    this.schedule(this.hint, IDLE_SECONDS);
  }

  /** One in each frame, while the curtain is down: a phone has to look for letters that it seldom shows. */
  private readonly showCard = (): void => {
    const card = this.wordCards.find(({ node }) => !node.active)!;
    card.node.active = true;
    card.write(this.next()!);
  };

  private get wordCards(): WordCard[] {
    // Beside them there are pictures of those that are just fading.
    return this.cards.children.flatMap((node) => node.getComponent(WordCard) ?? []);
  }

  private next(): Word | null {
    const shown = this.wordCards.map(({ word }) => word);
    return this.queue.find((word) => !this.grid.has(word) && !shown.includes(word)) ?? null;
  }

  private found(word: Word): void {
    Lite.audio?.playAudio('成功');
    if (heard.includes(word.ft)) Lite.audio?.playAudio(word.ft);
    this.cat.getComponent(Armature)!.play('happy', 1);
    const left = words.filter((one) => !this.grid.has(one));
    this.count.text = `${words.length - left.length}/${words.length}`;
    const card = this.wordCards.find((one) => one.word === word);
    card?.turnTo(this.next());
    this.schedule(this.hint, IDLE_SECONDS);
    if (left.length === 0) this.onGameOver(true);
  }

  /** Whoever hesitates sees where a word begins, and before the first one how it is drawn. */
  private readonly hint = (): void => {
    const word = this.wordCards.find((card) => card.word)?.word;
    if (word && !this.isSettled) this.grid.show(word, this.grid.isEmpty ? word.ft.length : 1);
  };

  /** For the cat. */
  private makeRoom(): void {
    for (const node of [this.paper, this.grid.node]) node.run(to(0.6, { x: -104 }, backOut));
  }

  /** The letters turn into what they mean. */
  private illustrate(): void {
    words.forEach((word, number) => {
      const cell = this.grid.cell(wayOf(word)[1]!);
      this.scheduleOnce(() => {
        const thing = cell.need('thing');
        showPicture(thing, `thing${number}`);
        reveal(thing, 0.2);
        thing.scale = 0.2;
        thing.run(to(0.25, { scale: 0.62 }));
        cell.need('letter').run(to(0.2, { opacity: 0 }));
      }, number * 0.05);
    });
  }

  protected override get win(): WinEnding {
    return {
      scene: [
        { leaves: this.progress, over: 'top' },
        { after: 0.3, does: () => this.makeRoom() },
        { after: 0.5, does: () => this.illustrate() },
      ],
      clips: ['变干净', '收纳成功'],
      after: 0.6,
      cat: { plays: 'conducts', at: [418, -335], after: 1.2 },
      result: 3.8,
    };
  }
}
