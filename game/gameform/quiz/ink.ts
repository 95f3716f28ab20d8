import { call, Component, Node, to, type Label, type Point } from '../../../engine';
import { NumberRecognizer } from '../recognizer/number-recognizer';
import { TouchGraphics } from '../recognizer/touch-graphics';
import { PenDigit } from './pen-digit';

/** On the board, and once it is read. */
const PENCIL = { color: 0x3b3b4f, width: 14 };
const READ = { color: 0x2f74d0, width: 15 };
export const ANSWER_INK = READ.color;
const OPACITY = { wrong: 70, old: 25 };
/** A digit's picture, and the line in it. */
const PICTURE = { width: 88, height: 124, line: 13 };
const SECONDS = { neaten: 0.16, flight: 0.24, wipe: 0.15 };

/** What the player writes: each digit that is read turns neat, and a right answer flies to its place in the worksheet. */
export class InkLayer extends Component {
  board!: Node;
  /** Says where to write, until somebody does. */
  invitation!: Node;
  /** Of the answer that is being written. */
  private answer: PenDigit[] = [];
  private readonly lying = new Set<Node>();

  override onEnable(): void {
    this.board.events.on('clear', this.wipe, this);
  }

  override onDisable(): void {
    this.board.events.off('clear', this.wipe, this);
  }

  override start(): void {
    const invite = this.invitation;
    this.board.findComponent(TouchGraphics)!.node.events.on('draw-start', () => invite.run(to(0.3, { opacity: 0 })), this);
  }

  /** The board has just read a digit. */
  take(digit: string): void {
    const drawing = this.board.findComponent(TouchGraphics)!;
    const { written } = this.board.findComponent(NumberRecognizer)!;
    const strokes = written.map((stroke) => stroke.map((point) => this.node.toLocal(drawing.node.toWorld(point))));
    for (const stroke of written) drawing.erase(stroke);
    const node = new Node('digit');
    this.node.addChild(node);
    this.lying.add(node);
    const pen = node.addComponent(PenDigit);
    pen.write(digit, strokes, PENCIL);
    pen.pass(SECONDS.neaten, READ);
    this.answer.push(pen);
  }

  /** The answer was wrong: it shakes its head, and makes way for the next one, as those before it do still more. */
  reject(): void {
    const shake = [10, -10, 7, 0].map((x) => to(0.07, { x }));
    const latest = this.answer.map(({ node }) => node);
    for (const node of this.lying) {
      if (latest.includes(node)) node.run(...shake, to(0.2, { opacity: OPACITY.wrong }));
      else node.run(to(0.2, { opacity: OPACITY.old }));
    }
    this.answer = [];
  }

  /** The answer was right. `label`, which says it already, shows when the digits have flown to `place`. */
  deliver(label: Label, place: Point): void {
    const { answer, node } = this;
    this.answer = [];
    const { y } = node.toLocal(label.node.toWorld({ x: 0, y: 0 }));
    const scale = (node.toLocal(label.node.toWorld({ x: 0, y: label.style.fontSize })).y - y) / PICTURE.height;
    const middle = node.toLocal(place);
    label.node.opacity = 0;
    answer.forEach((pen, index) => {
      this.lying.delete(pen.node);
      const x = middle.x + (index - (answer.length - 1) / 2) * PICTURE.width * scale;
      const land = () => {
        pen.node.destroy();
        label.node.opacity = 255;
      };
      pen.pass(SECONDS.flight, { ...READ, width: PICTURE.line * scale }, { at: { x, y: middle.y }, scale }, land);
    });
  }

  private wipe(): void {
    for (const node of this.lying) {
      node.run(
        to(SECONDS.wipe, { opacity: 0 }),
        call(() => node.destroy()),
      );
    }
    this.lying.clear();
    this.answer = [];
  }
}
