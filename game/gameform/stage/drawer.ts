import { by, type Action, type Node } from '../../../engine';
import { events } from '../../core/event/events';
import { TearDown1 } from './tear-down';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** A drawer of the freezer is out. */
    ON_FREEZER: object;
  }
}

const PULL = { way: -30, seconds: 0.3 };

/** A drawer: it is pulled out towards the player, and pushed in again. */
export class TearDown2 extends TearDown1 {
  /** How it looks when it is out, and when it is in. */
  openDrawer: Node[] = [];
  closeDrawer: Node[] = [];

  protected override comesOff(): Action {
    this.look(true);
    return by(PULL.seconds, { y: PULL.way });
  }

  protected override isOff(): void {
    super.isOff();
    events.send('ON_FREEZER', {});
  }

  /** It counts as soon as it is on its way in. */
  protected override goesIn(): void {
    for (const { children } of this.openDrawer) for (const dirt of children) dirt.active = false;
    this.node.y = this.statePos.y + PULL.way;
    events.send('ON_INSTALL', {});
  }

  protected override isIn(): void {
    this.look(false);
  }

  private look(isOut: boolean): void {
    for (const node of this.openDrawer) node.active = isOut;
    for (const node of this.closeDrawer) node.active = !isOut;
  }
}
