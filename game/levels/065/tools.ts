import { Component, type TouchEvent } from '../../../engine';
import { seenOver } from '../../gameform/items/geometry';
import { BottleItem } from '../../gameform/kitchen/bottle-item';
import type { ToolRows } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap65 } from './map';
import { flowing, sauces, STIRRER } from './recipes';

/** Sauces and the stirrer: on the plate they are right or wrong. */
class PlateTool extends WorkTool<levelMap65> {
  /** Taken once more right after stirring, to make sure. */
  private goesOn = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.goesOn = this.map.isStirred && this.map.lastTool === this.node.name;
  }

  override onItemMove(event: TouchEvent): void {
    const { map } = this;
    if (!this.goesOn && seenOver(this.tip, map.yogurtNode) && map.isWrong(this.node.name)) this.err();
    else super.onItemMove(event);
  }
}

/** What a tool can be taken by as well: touches go on to the tool that it is on. */
export class Grip extends Component {
  override onLoad(): void {
    this.node.events.on('touchstart', () => {});
  }
}

const spoon = { is: PlateTool, heldAngle: -35, inHand: ['dab'], atRest: ['sunk'], clip: { name: '刮黑头' } };
export const tools: ToolRows = {
  ...Object.fromEntries(sauces.map((name) => [name, spoon])),
  [STIRRER]: { is: PlateTool, clip: { name: '炒' } },
};

/** Yogurt and drinks: brought to the plate, they pour by themselves. */
export class Bottle extends BottleItem<levelMap65> {
  /** In the hand, or pouring. */
  get isBusy(): boolean {
    return this.isHeld || this.isPouring;
  }

  override onItemMove(): void {
    const { map, node } = this;
    if (!this.isAt(map.yogurtNode)) return;
    if (map.isOrdered(node.name) && map.isTurnOf(node.name)) {
      map.lastTool = node.name;
      const colour = flowing[node.name]!;
      this.pour({
        over: map.yogurtNode,
        drop: 96,
        tilt: 115,
        seconds: [0.25, 1, 0.25],
        flow: 'liquid',
        colour,
        into: map.yogurtNode,
        clip: '倒茶',
      });
    } else if (map.isWrong(node.name)) this.err();
  }

  protected override flows(seconds: number): void {
    this.map.spread(this.node.name, seconds);
  }

  protected override poured(): void {
    // Another order may have come while it poured.
    if (this.map.isOrdered(this.node.name)) this.map.finish(this.node.name);
  }
}
