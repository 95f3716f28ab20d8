import { by, call, Component, to, together, type Action, type Point } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { hop } from '../items/feedback';

/** How a part is lifted off its place, and comes down on it again. */
const LIFT = { way: 30, seconds: 0.3, scale: 1.2 };
/** To the left of every screen. */
const AWAY = { x: -1000, seconds: 0.5 };
const CALL = { every: 1.6, height: 14 };

/**
 * A part that comes off with a tap, once the level allows it, and is put back later. Its children are what clings to
 * it: it comes back without them.
 */
export class TearDown1 extends Component {
  mIsIntall = false;
  /** Where it belongs, from the moment at which it came off. */
  protected statePos: Point = { x: 0, y: 0 };
  /** How it sounds when it comes off, and when it is put back. */
  protected readonly clip: string = '拖动音效';

  /** From now on a tap takes it off, or a pull to anywhere, and it calls for that. */
  onTearDown(): void {
    for (const end of ['touchend', 'touchcancel'] as const) this.node.events.on(end, this.onClick, this);
    this.schedule(this.callOut, CALL.every, Infinity, CALL.every * (this.node.siblingIndex / this.node.parent!.children.length));
  }

  onClick(): void {
    const { node } = this;
    for (const end of ['touchend', 'touchcancel'] as const) node.events.off(end, this.onClick, this);
    this.unschedule(this.callOut);
    this.mIsIntall = false;
    this.statePos = node.position;
    Lite.audio?.playAudio(this.clip);
    node.run(
      this.comesOff(),
      to(AWAY.seconds, { x: AWAY.x * this.side, y: node.y }),
      call(() => this.isOff()),
    );
  }

  onInstall(): void {
    if (this.mIsIntall) return;
    const { node, statePos } = this;
    this.mIsIntall = true;
    Lite.audio?.playAudio(this.clip);
    node.active = true;
    this.goesIn();
    // A mirrored part stays mirrored.
    const place = { scaleX: Math.sign(node.scaleX), scaleY: 1, ...statePos };
    node.run(
      to(LIFT.seconds, place),
      call(() => this.isIn()),
    );
  }

  // ---- what other parts do in their own way ----

  /** Says that it can come off. */
  protected beckon(): void {
    hop(this.node, CALL.height);
  }

  /** It leaves to the left; -1 lets it leave to the right. */
  protected get side(): number {
    return 1;
  }

  protected comesOff(): Action {
    const { scaleX, scaleY } = this.node;
    return together(by(LIFT.seconds, { y: LIFT.way }), to(LIFT.seconds, { scaleX: scaleX * LIFT.scale, scaleY: scaleY * LIFT.scale }));
  }

  protected isOff(): void {
    this.node.position = this.statePos;
    this.node.active = false;
    events.send('TEAR_DOWN', {});
  }

  protected goesIn(): void {
    for (const child of this.node.children) child.active = false;
    this.node.y = this.statePos.y + LIFT.way;
  }

  protected isIn(): void {
    events.send('ON_INSTALL', {});
  }

  private readonly callOut = (): void => this.beckon();
}
