import { type Action, Component, frames, to, wait, type Node, type SpriteFrame, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { SpirteFrameChange } from '../../core/widgets/spirte-frame-change';
import { hop, refuse } from '../../gameform/items/feedback';
import { areNeighbours, COLUMNS, extend } from './chain';
import { words, type Word } from './word-texts';
import { cells, wayOf } from './words';

export const CELL = 70;
/** So much of a cell belongs to it: a finger that turns a corner passes the fourth one by. */
const SCOPE = 0.42;
const TURN = 0.07;

/** Shown by itself, and again when the game's Chinese letters have come. */
export class GridLetter extends SpirteFrameChange {
  letter = '';
  bundle = '';

  protected override picture(): SpriteFrame | null {
    return frames.get(this.letter, this.bundle);
  }
}

/** Words are found by drawing over their letters. */
export class WordGrid extends Component {
  found: (word: Word) => void = () => {};
  private chain: readonly number[] = [];
  private readonly done = new Set<Word>();

  override onLoad(): void {
    const { events } = this.node;
    events.on(['touchstart', 'touchmove'], this.draw, this);
    events.on(['touchend', 'touchcancel'], this.read, this);
  }

  /** Letters take a moment to be drawn: a row in each frame, while the curtain is down. */
  override start(): void {
    let next = 0;
    const showRow = (): void => {
      for (let column = 0; column < COLUMNS; column++) this.cell(next++).need('letter').active = true;
    };
    this.schedule(showRow, 0, cells.length / COLUMNS);
  }

  get isEmpty(): boolean {
    return this.done.size === 0;
  }

  has(word: Word): boolean {
    return this.done.has(word);
  }

  cell(index: number): Node {
    return this.node.children[index]!;
  }

  /** Its letters hop, one after the other, and light up as under a finger. */
  show(word: Word, letters = word.ft.length): void {
    const showLetter = (cell: number): void => {
      hop(this.cell(cell), 18);
      if (this.done.has(word) || this.chain.includes(cell)) return;
      this.mark(cell, word.colour, wait(0.5), to(0.3, { opacity: 0 }));
    };
    wayOf(word)
      .slice(0, letters)
      .forEach((cell, index) => this.scheduleOnce(() => showLetter(cell), index * 0.18));
  }

  private draw(event: TouchEvent): void {
    for (const point of event.along(CELL / 5)) {
      const cell = this.under(point);
      if (cell !== null) this.go(extend(this.chain, cell));
    }
  }

  private go(chain: readonly number[]): void {
    if (chain === this.chain) return;
    if (chain.length > this.chain.length) Lite.audio?.playAudio('选中音效');
    const { colour } = cells[chain[0]!]!.word;
    for (const index of this.chain) if (!chain.includes(index)) this.mark(index, null);
    for (const index of chain) if (!this.chain.includes(index)) this.mark(index, colour);
    this.chain = chain;
  }

  private read(): void {
    const { chain } = this;
    this.chain = [];
    const text = chain.map((index) => cells[index]!.letter).join('');
    const word = words.find(({ ft }) => ft === text);
    if (word) {
      this.done.add(word);
      this.show(word);
      this.found(word);
      return;
    }
    for (const index of chain) {
      this.mark(index, null);
      if (chain.length > 1) refuse(this.cell(index));
      else this.showWaysFrom(index);
    }
  }

  /** One letter is no word yet: those beside it offer themselves. */
  private showWaysFrom(letter: number): void {
    cells.forEach(({ word }, index) => {
      if (areNeighbours(letter, index) && !this.done.has(word)) hop(this.cell(index), 10);
    });
  }

  private mark(index: number, colour: number | null, ...then: readonly Action[]): void {
    const mark = this.cell(index).need('mark');
    if (colour !== null) mark.color = colour;
    mark.stopActions();
    mark.run(to(TURN, { opacity: colour === null ? 0 : 255 }), ...then);
  }

  private under(point: { x: number; y: number }): number | null {
    const { x, y } = this.node.toLocal(point);
    const { width, height } = this.node;
    const [across, down] = [(x + width / 2) / CELL, (height / 2 - y) / CELL];
    const [column, row] = [Math.floor(across), Math.floor(down)];
    const isInside = column >= 0 && column < COLUMNS && row >= 0 && row < cells.length / COLUMNS;
    const isMeant = Math.max(Math.abs(across - column - 0.5), Math.abs(down - row - 0.5)) < SCOPE;
    const index = row * COLUMNS + column;
    return isInside && isMeant && !this.done.has(cells[index]!.word) ? index : null;
  }
}
