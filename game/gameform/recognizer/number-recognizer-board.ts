import { Component } from '../../../engine';
import { NumberGestureData } from './number-gesture-data';
import { NumberRecognizer } from './number-recognizer';
import type { RecognizeResult } from './point-cloud-recognizer';
import { TouchGraphics } from './touch-graphics';

/** Templates that are learnt in one frame: all at once would halt a phone as the level opens. */
const AT_ONCE = 2;

/**
 * A board to write digits on. Its child "_recognizer" takes the finger. A level hears each digit as "recognizer" on
 * this node, and wipes the board by emitting "clearNumBoard" there.
 */
export class NumberRecognizerBoard extends Component {
  private drawing!: TouchGraphics;
  private recognizer!: NumberRecognizer;
  private unlearnt = NumberGestureData;

  override onLoad(): void {
    const pad = this.node.child('_recognizer')!;
    this.drawing = pad.getComponent(TouchGraphics)!;
    this.recognizer = pad.getComponent(NumberRecognizer)!;
    pad.events.on('draw-start', () => this.recognizer.hold(), this);
    pad.events.on('draw-end', this.read, this);
    // A stroke that the system takes away says nothing; what waited for its end goes on.
    pad.events.on('touchcancel', () => this.recognizer.recognize([]), this);
    pad.events.on('recognized', this.tell, this);
    this.node.events.on('clearNumBoard', this.clear, this);
  }

  override start(): void {
    this.schedule(() => this.learn(AT_ONCE), 0, Math.ceil(this.unlearnt.length / AT_ONCE));
  }

  clear(): void {
    this.recognizer.clear();
    this.drawing.clear();
    this.node.events.emit('clear');
  }

  private learn(count: number): void {
    for (const { name, strokes } of this.unlearnt.slice(0, count)) this.recognizer.addGesture(name, strokes);
    this.unlearnt = this.unlearnt.slice(count);
  }

  private read(drawing: TouchGraphics): void {
    // Nobody writes that early but who hurries.
    this.learn(Infinity);
    this.recognizer.recognize(drawing.getTrailPoints());
  }

  private tell(result: RecognizeResult): void {
    console.log('recognizer', result);
    this.node.events.emit('recognizer', result);
  }
}
