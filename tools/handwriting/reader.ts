import { advance, make, scenes, touches, type Node, type Point } from '../../engine';
import { numberBoard } from '../../game/gameform/recognizer/number-board';
import type { RecognizeResult } from '../../game/gameform/recognizer/point-cloud-recognizer';

/** Seconds that a stroke takes, from one to the next, and until a late result must have come. */
const STROKE = 0.12;
const BETWEEN = 0.2;
const AFTER = 1.2;

/** A board under a pen, as a level has it. */
export class Reader {
  /** Whether the last digit was reported without a wait. */
  wasPrompt = false;
  /** What a level does with each digit. */
  hears: (digit: string) => void = (digit) => (this.heard += digit);
  private readonly board: Node;
  private heard = '';

  constructor() {
    this.board = make(numberBoard('board', { size: [4000, 4000] }));
    this.board.events.on('recognizer', ({ Name }: RecognizeResult) => this.hears(Name));
    touches.setRoot(scenes.root);
    scenes.root.addChild(this.board);
    advance(0);
  }

  /** What a level hears when these strokes are drawn: a digit, several or nothing. */
  read(strokes: readonly (readonly Point[])[]): string {
    this.heard = '';
    this.draw(strokes);
    this.wasPrompt = this.heard !== '';
    this.wait();
    this.wipe();
    return this.heard;
  }

  draw(strokes: readonly (readonly Point[])[]): void {
    for (const stroke of strokes) {
      touches.press(1, stroke[0]!);
      for (const point of stroke) touches.move(1, point);
      advance(STROKE);
      touches.lift(1, stroke.at(-1)!);
      advance(BETWEEN);
    }
  }

  wait(): void {
    advance(AFTER);
  }

  wipe(): void {
    this.board.events.emit('clearNumBoard');
  }
}
