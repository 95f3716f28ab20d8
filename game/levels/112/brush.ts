import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { isOnThing } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap112 } from './map';
import { pigments } from './places';

/** It takes whatever colour it is dipped into, and each part of the figure gets the one that the player wants. */
export class Brush extends WorkTool {
  private colour: number | null = null;

  override onItemMove(event: TouchEvent): void {
    const tip = this.tip.worldPosition;
    const dipped = pigments.find(({ name, colour }) => colour !== this.colour && this.pots.need(name).holds(tip));
    if (dipped) this.take(dipped.colour);
    super.onItemMove(event);
  }

  protected override get goals(): readonly Node[] {
    return this.colour === null ? this.pots.children : super.goals;
  }

  /** Only the part under its tip, or its neighbours would be dyed as well. */
  protected override reaches(layer: Node): boolean {
    if (this.colour === null || !isOnThing(layer, this.workPoint)) return false;
    layer.need('ticket_mask').children[0]!.color = this.colour;
    return true;
  }

  private take(colour: number): void {
    this.colour = colour;
    const load = this.node.need('load');
    load.active = true;
    load.color = colour;
    Lite.audio?.playAudio('挤大黑头');
    this.showWay();
  }

  private get pots(): Node {
    return (this.map as unknown as levelMap112).pots;
  }
}
