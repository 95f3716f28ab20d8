import { Component } from '../../../engine';
import type { StrokePoint } from './cloud';
import { PointCloudRecognizer, type RecognizeResult } from './point-cloud-recognizer';

/** Characters that may be written in two strokes. */
const TWO_STROKES = ['4', '5', 'x'];
/** Seconds in which a second stroke may mend a doubtful first one. */
const PATIENCE = 1;

/** Reads one character after the other from finished strokes, and emits each as "recognized" on its node. */
export class NumberRecognizer extends Component {
  /** Points by character. */
  gestureJsonAsset: Record<string, readonly StrokePoint[]> | null = null;
  /** A score below it is certain enough to be reported at once. */
  threshold = 3.5;
  private readonly oneStroke = new PointCloudRecognizer();
  private readonly twoStrokes = new PointCloudRecognizer();
  private strokes: StrokePoint[][] = [];
  private numbers: readonly string[] = [];
  private input = '';
  private result: RecognizeResult | null = null;

  override onLoad(): void {
    for (const [name, points] of Object.entries(this.gestureJsonAsset ?? {})) this.addGesture(name, points);
  }

  addGesture(name: string, points: readonly StrokePoint[]): void {
    this.oneStroke.addGesture(name, points);
    if (!TWO_STROKES.includes(name)) return;
    this.twoStrokes.addGesture(name, points);
    const first = points.filter(({ ID = 0 }) => ID === 0);
    if (first.length < points.length) this.oneStroke.addGesture(name, first, true);
  }

  /** The numbers that the player is expected to write: a doubtful digit that continues one is taken. */
  setNumbers(numbers: readonly string[]): void {
    this.numbers = numbers;
  }

  getPoints(): StrokePoint[] {
    return this.strokes.flat();
  }

  recognize(points: readonly StrokePoint[]): void {
    if (points.length < 2) {
      console.log('点位不足退出', points.length);
      return;
    }
    const ID = this.strokes.length;
    this.strokes.push(points.map(({ x, y }) => ({ x, y, ID })));
    this.unschedule(this.reportLate);
    const result = (ID === 0 ? this.oneStroke : this.twoStrokes).recognize(this.getPoints());
    console.log('识别结果:', result.Name, result.Time, result.Score, ID + 1);
    // A 4 or 5 that is complete in one stroke has nothing to wait for.
    if (ID === 0 && result.IsPart) return;
    if (result.Score < this.threshold) {
      this.input += result.Name;
      this.report(result);
    } else if (this.isExpected(result.Name) || ID > 0) this.report(result);
    else {
      console.log('等待1秒后提交输入');
      this.result = result;
      this.scheduleOnce(this.reportLate, PATIENCE);
    }
  }

  clear(): void {
    this.unschedule(this.reportLate);
    this.strokes = [];
    this.input = '';
  }

  private isExpected(name: string): boolean {
    const expected = this.numbers.some((number) => number.startsWith(this.input + name) || number.startsWith(name));
    if (expected) this.input += name;
    return expected;
  }

  private readonly reportLate = (): void => this.report(this.result!);

  private report(result: RecognizeResult): void {
    this.strokes = [];
    this.node.events.emit('recognized', result);
  }
}
