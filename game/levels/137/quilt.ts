import { Component, easeIn, to, type Node, type Point, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, hop } from '../../gameform/items/feedback';

const SWIPE = 50;
const SECONDS = 0.14;

type Way = 'up' | 'down' | 'left' | 'right';
/** What each state becomes by a swipe: two sides come to the middle, then the other two, and at last it is doubled. */
const folds: Readonly<Record<string, Partial<Record<Way, string>>>> = {
  折叠棉被0: { down: '折叠棉被1', up: '折叠棉被2' },
  折叠棉被1: { up: '折叠棉被3' },
  折叠棉被2: { up: '折叠棉被3', down: '折叠棉被3' },
  折叠棉被3: { left: '折叠棉被5', right: '折叠棉被4' },
  折叠棉被4: { left: '折叠棉被6' },
  折叠棉被5: { right: '折叠棉被6' },
  折叠棉被6: { left: '折叠棉被7', right: '折叠棉被7' },
};

/** A quilt that is folded by swipes, in the order that the player likes. */
export class Quilt extends Component {
  /** Arrows, for whoever has not found out. */
  upward!: Node;
  leftward!: Node;
  rightward!: Node;
  folded = (): void => {};
  private from: Point | null = null;
  private state!: Node;

  /** From now on it can be folded. */
  begin(): void {
    const { events } = this.node;
    this.state = this.node.need('折叠棉被0');
    events.on('touchstart', this.take, this);
    events.on('touchmove', this.move, this);
    this.sign();
  }

  private take({ location }: TouchEvent): void {
    this.from = location;
  }

  private move({ location }: TouchEvent): void {
    if (!this.from) return;
    const [here, there] = [this.node.toLocal(location), this.node.toLocal(this.from)];
    const [x, y] = [here.x - there.x, here.y - there.y];
    if (Math.max(Math.abs(x), Math.abs(y)) < SWIPE) return;
    // One swipe is one fold.
    this.from = null;
    const isAcross = Math.abs(x) > Math.abs(y);
    const way = isAcross ? (x > 0 ? 'right' : 'left') : y > 0 ? 'up' : 'down';
    // A side is taken where it lies, and comes to the middle.
    const isTaken = isAcross ? there.x > 0 === x < 0 : there.y > 0 === y < 0;
    const next = isTaken && folds[this.state.name]?.[way];
    if (next) this.fold(this.node.need(next));
    else hop(this.state, 12);
  }

  /** It draws in to the size that it has then. */
  private fold(next: Node): void {
    const { state } = this;
    this.state = next;
    Lite.audio?.playAudio('点击');
    state.run(to(SECONDS, { scaleX: next.width / state.width, scaleY: next.height / state.height }, easeIn(2)));
    this.scheduleOnce(() => {
      state.active = false;
      next.active = true;
      gleamOver(next);
      hop(next, 10);
    }, SECONDS);
    this.sign();
    if (!folds[next.name]) this.scheduleOnce(this.folded, SECONDS + 0.3);
  }

  private sign(): void {
    const ways = folds[this.state.name];
    this.upward.active = ways?.up !== undefined;
    this.leftward.active = ways?.left !== undefined;
    this.rightward.active = !ways?.left && ways?.right !== undefined;
  }
}
