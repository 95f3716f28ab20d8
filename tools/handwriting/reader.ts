import { advance, Node, scenes, touches } from '../../engine';
import template from '../../game/gameform/recognizer/number_template.json';
import { NumberRecognizer } from '../../game/gameform/recognizer/number-recognizer';
import { NumberRecognizerBoard } from '../../game/gameform/recognizer/number-recognizer-board';
import { TouchGraphics } from '../../game/gameform/recognizer/touch-graphics';
import type { Point } from '../../game/script/common/geometry';

/** Seconds that a hand needs from one stroke to the next, and a level waits for a late result. */
const BETWEEN = 0.3;
const AFTER = 1.2;

/** A board under a pen, as a level has it. */
export class Reader {
  /** Whether the last digit was certain enough to be reported at once. */
  wasCertain = false;
  private readonly board = new Node('board');
  private read: string[] = [];

  constructor() {
    const pad = new Node('_recognizer');
    pad.setSize(4000, 4000);
    pad.addComponent(TouchGraphics);
    pad.addComponent(NumberRecognizer).gestureJsonAsset = template;
    this.board.addChild(pad);
    this.board.addComponent(NumberRecognizerBoard);
    this.board.events.on('recognizer', (({ Name }: { Name: string }) => this.read.push(Name)) as never);
    touches.setRoot(scenes.root);
    scenes.root.addChild(this.board);
    advance(0);
  }

  /** What the level hears when these strokes are drawn: a digit, several or nothing. */
  write(strokes: readonly (readonly Point[])[]): string {
    this.read = [];
    for (const stroke of strokes) {
      touches.press(1, stroke[0]!);
      for (const point of stroke) touches.move(1, point);
      touches.lift(1, stroke.at(-1)!);
      advance(BETWEEN);
    }
    this.wasCertain = this.read.length > 0;
    advance(AFTER);
    this.board.events.emit('clearNumBoard');
    return this.read.join('');
  }
}
