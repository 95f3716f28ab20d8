import { call, change, Component, Shapes, sineOut, to, together, type Point, type Running } from '../../../engine';
import { evenly, neatLines, placeOf, put, type Line, type Place } from './pen-lines';

export interface Ink {
  color: number;
  /** Of the line. */
  width: number;
}

const WHITE = 0xffffff;

const between = (from: number, to: number, part: number): number => from + (to - from) * part;

/** A digit that was written by hand and turns into a neat one, wherever that is to stand. */
export class PenDigit extends Component {
  private neat: readonly Line[] = [];
  private lines: readonly Line[] = [];
  private width = 0;
  private passing: Running | null = null;

  /** Strokes in the node's space. */
  write(digit: string, strokes: readonly Line[], { color, width }: Ink): void {
    this.lines = strokes.map(evenly);
    this.neat = neatLines(digit, this.lines);
    this.width = width;
    this.node.color = color;
  }

  /** Turns neat where it was written, or at another place. */
  pass(seconds: number, { color, width }: Ink, place: Place = placeOf(this.lines), arrived = (): void => {}): void {
    const [lines, firstWidth] = [this.lines, this.width];
    const goal = this.neat.map((line) => put(line, place));
    const pass = (part: number): void => {
      this.lines = lines.map((line, index) => line.map((point, at) => pointBetween(point, goal[index]![at]!, part)));
      this.width = between(firstWidth, width, part);
      this.draw();
    };
    if (this.passing) this.passing.stopped = true;
    this.passing = this.node.run(together(change(seconds, 0, 1, pass, sineOut), to(seconds, { color })), call(arrived));
  }

  /** White: the node gives it its colour. */
  private draw(): void {
    const pen = this.node.ensure(Shapes);
    pen.clear();
    for (const line of this.lines) pen.line(line, { line: WHITE, width: this.width });
  }
}

const pointBetween = (from: Point, to: Point, part: number): Point => ({ x: between(from.x, to.x, part), y: between(from.y, to.y, part) });
