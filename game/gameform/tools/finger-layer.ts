import { Component, type Node, type Point, type TouchEvent } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Scratch_ticket } from '../wipe/scratch-ticket';
import { glimmer } from './guide';
import { wipe, wipedShare } from './layer';
import { melt } from './melt';

/** Percent of the cells that have to be touched, unless told. */
const ENOUGH = 90;
/** Seconds from one look at what is left to the next, while nobody rubs. */
const REMINDER = 2.5;

export interface FingerHelp {
  /** Shows how it goes, as long as nobody rubs. */
  hand?: Node | null;
  /** They are rubbed in. */
  drops?: readonly Node[];
  /** Layers that go with the same strokes. */
  along?: readonly Node[];
  enough?: number;
}

/**
 * A layer that the finger itself rubs, until enough of it is done. Its own rectangle is what counts: it should leave out
 * corners where there is nothing to rub. A finger may begin anywhere on its picture.
 */
export class FingerLayer extends Component {
  private help: FingerHelp = {};
  private done: (at: Point) => void = () => {};

  /** From here on it can be rubbed. */
  begin(done: (at: Point) => void, help: FingerHelp = {}): void {
    this.done = done;
    this.help = help;
    const { events: touches } = this.node;
    this.ticket.enabled = true;
    this.ticket.openTouch();
    const [picture] = this.node.need('ticket_mask').children;
    if (picture) this.node.touchShape = (point) => liesIn(point, picture);
    touches.on('touchstart', this.itemTouchEvent, this);
    touches.on('touchmove', this.onTouchWater, this);
    touches.on(['touchend', 'touchcancel'], this.itemTouchEndEvent, this);
    events.on(FrameworkEvent.GAME_LEVEL_END, this, this.end);
    this.showHand(true);
  }

  /** From now on touches go through to what lies below. */
  end(): void {
    this.ticket.enabled = false;
    this.node.events.offAll(this);
    this.node.touchShape = null;
    events.offAll(this);
    hush(this.node);
    this.unschedule(this.showRest);
    this.showHand(false);
  }

  override onDisable(): void {
    this.end();
  }

  private itemTouchEvent(): void {
    loop(this.node, '涂抹保湿霜');
    this.unschedule(this.showRest);
    this.showHand(false);
  }

  private onTouchWater({ location }: TouchEvent): void {
    melt(this.help.drops ?? [], (drop) => drop.holds(location));
    for (const layer of this.help.along ?? []) wipe(layer, location);
  }

  private itemTouchEndEvent({ location }: TouchEvent): void {
    hush(this.node);
    if (wipedShare(this.node) < (this.help.enough ?? ENOUGH)) {
      this.showHand(true);
      this.showRest();
      this.schedule(this.showRest, REMINDER);
      return;
    }
    this.end();
    this.done(location);
  }

  private readonly showRest = (): void => glimmer(this.node);

  private get ticket(): Scratch_ticket {
    return this.getComponent(Scratch_ticket)!;
  }

  private showHand(isShown: boolean): void {
    if (this.help.hand?.isValid) this.help.hand.active = isShown;
  }
}

const liesIn = ({ x, y }: Point, { width, height }: Node): boolean => Math.abs(x) < width / 2 && Math.abs(y) < height / 2;
