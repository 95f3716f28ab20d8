import { Component, node, part, picture, prefab, Shapes, the, type Node, type TouchEvent } from '../../../engine';
import { Bezier } from './bezier';
import { CustomMotionStreak } from './motion-streak';

/** It comes to the head from so far below. */
const BEND = 100;
const PIECES = 100;

/** A neck that stretches to wherever a finger takes the head. */
export class NeckTouch extends Component {
  neckNode!: CustomMotionStreak;
  moveNode!: Node;

  override onLoad(): void {
    this.node.events.on('touchmove', this.onMove, this);
  }

  override update(): void {
    const { neckNode, moveNode } = this;
    const head = neckNode.node.toLocal(moveNode.worldPosition);
    const curve = new Bezier([{ x: 0, y: 0 }, { x: head.x, y: head.y - BEND }, head]);
    neckNode.updateRenderPonits(curve.getPoints(PIECES));
  }

  private onMove({ location }: TouchEvent): void {
    this.moveNode.position = this.moveNode.parent!.toLocal(location);
  }
}

/** No level shows it, so no bundle brings it along. */
export const touchNeck = prefab(
  'touchNeck',
  NeckTouch,
  { neckNode: the(CustomMotionStreak, '#neck'), moveNode: '#head' },
  [
    node('neck', { at: [0, -300], with: [part(Shapes), part(CustomMotionStreak, { _color: [249, 178, 96, 255] })] }),
    picture('head', { shows: 'cat-head', at: [0, 40] }),
  ],
  { size: [1334, 750] },
);
