import { Component, type Point } from '../../../engine';
import type { StrokePoint } from './cloud';
import { isDash, isNextTo } from './placing';
import { PointCloudRecognizer, type RecognizeResult } from './point-cloud-recognizer';

/** Characters that are matched as well when two strokes were drawn but their template has one. */
const TWO_STROKES = ['4', '5', 'x'];
/** Seconds in which a second stroke may mend a doubtful first one. */
const PATIENCE = 1;
/** A ring may be the head of an 8 or a 9, to which the rest comes at once. */
const RING = '0';
const RING_PATIENCE = 0.3;

/** Reads one character after the other from finished strokes, and emits each as "recognized" on its node. */
export class NumberRecognizer extends Component {
  /** Points by character. */
  gestureJsonAsset: Record<string, readonly StrokePoint[]> | null = null;
  /** A score below it is certain enough to be reported at once. */
  threshold = 3.5;
  private readonly oneStroke = new PointCloudRecognizer();
  private readonly twoStrokes = new PointCloudRecognizer();
  /** First strokes of characters that are drawn in two. */
  private readonly beginnings = new PointCloudRecognizer();
  private strokes: (readonly Point[])[] = [];
  /** The strokes of the character that was reported last, as they were given. */
  written: readonly (readonly Point[])[] = [];
  private numbers: readonly string[] = [];
  private input = '';
  /** What the first stroke says for itself; null when that is nothing. */
  private result: RecognizeResult | null = null;
  /** Seconds after which it is reported if nothing follows; null waits for the next stroke. */
  private patience: number | null = null;

  override onLoad(): void {
    for (const [name, points] of Object.entries(this.gestureJsonAsset ?? {})) this.addGesture(name, points);
  }

  addGesture(name: string, points: readonly StrokePoint[]): void {
    const first = points.filter(({ ID = 0 }) => ID === 0);
    const isWhole = first.length === points.length;
    if (isWhole || TWO_STROKES.includes(name)) this.oneStroke.addGesture(name, points);
    if (!isWhole || TWO_STROKES.includes(name)) this.twoStrokes.addGesture(name, points);
    if (!isWhole && TWO_STROKES.includes(name)) this.beginnings.addGesture(name, first);
  }

  /** The numbers that the player is expected to write: a doubtful digit that continues one is taken. */
  setNumbers(numbers: readonly string[]): void {
    this.numbers = numbers;
  }

  getPoints(): StrokePoint[] {
    return this.strokes.flatMap((stroke, ID) => stroke.map(({ x, y }) => ({ x, y, ID })));
  }

  /** The pen is down again: what waits for another stroke waits for the end of this one. */
  hold(): void {
    this.unschedule(this.reportLate);
  }

  recognize(points: readonly Point[]): void {
    if (points.length < 2) {
      console.log('点位不足退出', points.length);
      this.waitOn();
      return;
    }
    const [first] = this.strokes;
    if (first) {
      this.hold();
      this.strokes = [first, points];
      const result = this.twoStrokes.recognize(this.getPoints());
      this.tell(result, 2);
      if (this.belongs(first, points, result)) {
        this.report(result);
        return;
      }
      // Another digit beside it.
      this.strokes = [first];
      if (this.result) this.report(this.result);
    }
    this.begin(points);
  }

  clear(): void {
    this.unschedule(this.reportLate);
    this.forget();
    this.input = '';
  }

  private begin(points: readonly Point[]): void {
    this.strokes = [points];
    const result = this.oneStroke.recognize(points);
    this.tell(result, 1);
    // The bar of a 7, the foot of a 1 or the hat of a 5 is no digit.
    if (isDash(points)) {
      this.result = null;
      return;
    }
    this.result = result;
    const isCertain = result.Score < this.threshold;
    // A clear 5 needs no hat.
    if (!(isCertain && result.Name === '5') && this.beginnings.recognize(points).Score < result.Score) return;
    if (isCertain) {
      if (result.Name === RING) this.waitOn(RING_PATIENCE);
      else {
        this.input += result.Name;
        this.report(result);
      }
    } else if (this.isExpected(result.Name)) this.report(result);
    else {
      console.log('等待1秒后提交输入');
      this.waitOn(PATIENCE);
    }
  }

  /** The result is reported after so many seconds; without them, as before the pen came down again. */
  private waitOn(seconds = this.patience): void {
    this.patience = seconds;
    if (seconds !== null) this.scheduleOnce(this.reportLate, seconds);
  }

  private belongs(first: readonly Point[], second: readonly Point[], whole: RecognizeResult): boolean {
    if (isNextTo(first, second)) return false;
    if (!this.result) return whole.Name === '5' && whole.Score < this.threshold;
    return true;
  }

  private isExpected(name: string): boolean {
    const expected = this.numbers.some((number) => number.startsWith(this.input + name) || number.startsWith(name));
    if (expected) this.input += name;
    return expected;
  }

  private readonly reportLate = (): void => this.report(this.result!);

  private forget(): void {
    this.strokes = [];
    this.result = null;
    this.patience = null;
  }

  private report(result: RecognizeResult): void {
    this.written = this.strokes;
    this.forget();
    this.node.events.emit('recognized', result);
  }

  private tell({ Name, Time, Score }: RecognizeResult, strokes: number): void {
    console.log('识别结果:', Name, Time, Score, strokes);
  }
}
