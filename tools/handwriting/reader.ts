import { advance, instantiate, scenes, touches, type Node, type Point } from '../../engine';
import { numberBoard } from '../../game/gameform/recognizer/number-board';
import type { RecognizeResult } from '../../game/gameform/recognizer/point-cloud-recognizer';

/** Seconds from one stroke to the next, and until a late result must have come. */
const BETWEEN = 0.3;
const AFTER = 1.2;

/** A board under a pen, as a level has it. */
export class Reader {
  /** Whether the last digit was reported without a wait. */
  wasPrompt = false;
  private readonly board: Node;
  private heard = '';

  constructor() {
    this.board = instantiate({ name: 'board', root: numberBoard('board', { size: [4000, 4000] }), bundle: '' });
    this.board.events.on('recognizer', (({ Name }: RecognizeResult) => (this.heard += Name)) as never);
    touches.setRoot(scenes.root);
    scenes.root.addChild(this.board);
    advance(0);
  }

  /** What a level hears when these strokes are drawn: a digit, several or nothing. */
  read(strokes: readonly (readonly Point[])[]): string {
    this.heard = '';
    for (const stroke of strokes) {
      touches.press(1, stroke[0]!);
      for (const point of stroke) touches.move(1, point);
      touches.lift(1, stroke.at(-1)!);
      advance(BETWEEN);
    }
    this.wasPrompt = this.heard !== '';
    advance(AFTER);
    this.board.events.emit('clearNumBoard');
    return this.heard;
  }
}
