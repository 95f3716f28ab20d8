import { clock, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { isOnThing } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap112 } from './map';
import { pigments } from './places';

/** Seconds for which a brush that has a colour has to stay in another: the pots lie on its way to the figure. */
const DIP = 0.12;

/** It takes whatever colour it is dipped into, and each part of the figure gets the one that the player wants. */
export class Brush extends WorkTool {
  private colour: number | null = null;
  /** What it is in, and since when. */
  private bath: { colour: number; since: number } | null = null;

  override onItemMove(event: TouchEvent): void {
    const tip = this.tip.worldPosition;
    const now = clock.now();
    const met = pigments.find(({ name }) => this.pots.need(name).holds(tip));
    const { bath: last } = this;
    if (last && last.colour !== this.colour && (this.colour === null || now - last.since >= DIP * 1000)) this.take(last.colour);
    if (met?.colour !== last?.colour) this.bath = met ? { colour: met.colour, since: now } : null;
    super.onItemMove(event);
  }

  /** Let go in a pot, it is dipped there. */
  override onHoming(): void {
    if (this.bath && this.bath.colour !== this.colour) this.take(this.bath.colour);
    this.bath = null;
    super.onHoming();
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
