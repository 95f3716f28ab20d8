import type { Node, TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { isOnThing } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap112 } from './map';
import { pigments } from './places';

/** It takes whatever colour it is dipped into, and each part of the figure gets the one that the player wants. */
export class Brush extends WorkTool<levelMap112> {
  private colour: number | null = null;

  override onItemMove(event: TouchEvent): void {
    const met = this.pots.children.find((pot) => pot.holds(this.tip.worldPosition)) ?? null;
    const dipped = this.bath.enter(met, this.colour !== null);
    if (dipped) this.take(dipped);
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

  protected override take({ name }: Node): void {
    const { colour } = pigments.find((one) => one.name === name)!;
    if (colour === this.colour) return;
    this.colour = colour;
    const load = this.node.need('load');
    load.active = true;
    load.color = colour;
    Lite.audio?.playAudio('挤大黑头');
    this.showWay();
  }

  private get pots(): Node {
    return this.map.pots;
  }
}
