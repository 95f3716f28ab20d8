import { call, Component, sineInOut, to, type Node, type Point, type TouchEvent } from '../../../engine';
import { events } from '../../core/event/events';
import { Lite } from '../../core/lite';
import { nudge } from '../../gameform/items/feedback';
import { level52PutItem } from './items';
import type { levelMap52 } from './map';

declare module '../../core/event/payloads' {
  interface EventPayloads {
    /** The mirror is clean. */
    LEVEL_52_END: void;
    /** The mirror has moved. */
    LEVEL_52_END1: void;
  }
}

const STEP = 175;
/** So far it slips to show that it can be moved. */
const WAY = 60;
const SECONDS = 0.3;
/** A finger that only taps still moves so far. */
const TREMBLE = 14;

/** The mirror is the door of the cabinet: a swipe moves it one step to either side, a tap to the left. */
export class level52Frame extends Component {
  /** Steps to the right of where it is closed. */
  state = 0;
  initPos: Point = { x: 0, y: 0 };
  /** It moves, or stays where it is for good. */
  isUse = false;
  startPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { node } = this;
    this.initPos = node.position;
    node.events.on('touchstart', this.onTouchStart, this);
    node.events.on(['touchend', 'touchcancel'], this.onTouchEnd, this);
  }

  onTouchStart({ location }: TouchEvent): void {
    this.startPos = location;
  }

  onTouchEnd({ location }: TouchEvent): void {
    if (this.isUse || Lite.myGame.isLevelOver) return;
    this.setState(location.x - this.startPos.x < TREMBLE);
  }

  setState(toLeft: boolean): void {
    const state = this.state + (toLeft ? -1 : 1);
    if (Math.abs(state) > 1) {
      this.showWay();
      return;
    }
    for (const thing of this.looseBelow(this.initPos.x + STEP * state)) thing.makeWay();
    this.state = state;
    this.isUse = true;
    Lite.audio?.playAudio('拖动音效');
    const stop = (): void => {
      this.isUse = false;
      events.send('LEVEL_52_END1');
    };
    this.node.run(to(SECONDS, { x: this.initPos.x + STEP * state }, sineInOut), call(stop));
  }

  /** It slips a little to where it can go. */
  showWay(): void {
    nudge(this.node, this.state < 0 ? WAY : -WAY);
  }

  /** What only lies there would be forgotten behind it. */
  private looseBelow(x: number): level52PutItem[] {
    const { node } = this;
    const { showItemNode } = Lite.myGame.currentLevelMap as levelMap52;
    const isBelow = (thing: Node): boolean => {
      const at = node.parent!.toLocal(thing.worldPosition);
      return Math.abs(at.x - x) < node.width / 2 && Math.abs(at.y - node.y) < node.height / 2;
    };
    const things = showItemNode.children.flatMap((thing) => thing.getComponent(level52PutItem) ?? []);
    return things.filter((thing) => !thing.isPutOver && thing.node.active && isBelow(thing.node));
  }
}
