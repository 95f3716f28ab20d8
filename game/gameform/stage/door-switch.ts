import { backOut, Component, to, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A door was opened. */
    OPEN_DOOR: object;
  }
}

/** One door after the other opens a crack, soon after the level has come in. */
const PEEK = { every: 2.4, first: 1.6, apart: 0.25, width: 0.88, seconds: 0.5 };

/** Comes to its width from a part of it: doors hang at their anchors. */
function swing(door: Node, part: number, seconds: number): void {
  const { scaleX } = door;
  door.scaleX = scaleX * part;
  door.run(to(seconds, { scaleX }, backOut));
}

/** A door that one tap opens, for good. A level closes it first and then lets it be tapped. */
export class DoorSwitch extends Component {
  /** Either of them works the door. */
  openNode!: Node;
  closeNode!: Node;
  /** What shows while it is open, and while it is closed. */
  openList: Node[] = [];
  closeList: Node[] = [];
  /** The next switch closes it. */
  isState = true;

  override onLoad(): void {
    this.init();
  }

  /** Listens for a tap. */
  init(): void {
    for (const node of [this.openNode, this.closeNode]) node.events.on('touchend', this.inClick, this);
    const doors = this.node.parent!.children.filter((door) => door.getComponent(DoorSwitch));
    this.schedule(this.peek, PEEK.every, Infinity, PEEK.first + PEEK.apart * doors.indexOf(this.node));
  }

  inClick(): void {
    Lite.audio?.playClickEffect();
    this.onClick();
  }

  onClick(): void {
    const closes = this.isState;
    this.isState = !closes;
    for (const node of this.openList) node.active = !closes;
    for (const node of this.closeList) node.active = closes;
    for (const node of [this.openNode, this.closeNode]) node.events.off('touchend', this.inClick, this);
    this.unschedule(this.peek);
    if (closes) return;
    for (const node of this.openList) swing(node, 0.1, 0.4);
    events.send('OPEN_DOOR', {});
  }

  /** A gap, to say that it can be opened. */
  readonly peek = (): void => {
    for (const node of this.closeList) swing(node, PEEK.width, PEEK.seconds);
  };
}
