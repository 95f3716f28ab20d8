import { clock, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { isOnThing, shownShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap112 } from './map';
import { pigments } from './places';

/** Percent of a part that are painted before it keeps its colour. */
const KEEPS = 40;
/** Seconds away from the part that is being painted, after which another one may be meant. */
const LEAVES = 0.4;

/** It takes whatever colour it is dipped into, and each part of the figure gets the one that the player wants. */
export class Brush extends WorkTool<levelMap112> {
  private colour: number | null = null;
  /** What is being painted, and when the tip was last on it: strokes go beyond the hem, and shoes are right below. */
  private part: Node | null = null;
  private seenAt = 0;

  override onItemMove(event: TouchEvent): void {
    const met = this.pots.find((pot) => pot.holds(this.tip.worldPosition)) ?? null;
    const dipped = this.bath.enter(met, this.colour !== null);
    if (dipped) this.take(dipped);
    super.onItemMove(event);
  }

  override onHoming(): void {
    this.part = null;
    super.onHoming();
  }

  protected override get goals(): readonly Node[] {
    return this.colour === null ? this.pots : super.goals;
  }

  protected override reaches(layer: Node): boolean {
    if (this.colour === null || !isOnThing(layer, this.workPoint)) return false;
    const now = clock.now();
    const isOther = this.part !== null && this.part !== layer;
    if (isOther && (isOnThing(this.part!, this.workPoint) || now - this.seenAt < LEAVES * 1000)) return false;
    const paint = layer.need('ticket_mask').children[0]!;
    if (paint.color !== this.colour && shownShare(layer) > KEEPS) {
      this.callFor(paint.color);
      return false;
    }
    paint.color = this.colour;
    Object.assign(this, { part: layer, seenAt: now });
    return true;
  }

  protected override take({ name }: Node): void {
    const { colour } = pigments.find((one) => one.name === name)!;
    if (colour === this.colour) return;
    this.colour = colour;
    this.part = null;
    const load = this.node.need('load');
    load.active = true;
    load.color = colour;
    Lite.audio?.playAudio('挤大黑头');
    this.showWay();
  }

  /** The pot out of which a part has been painted. */
  private callFor(colour: number): void {
    const pot = this.pots[pigments.findIndex((one) => one.colour === colour)];
    if (pot && this.isTimely()) callOut(pot);
  }

  private get pots(): readonly Node[] {
    return pigments.map(({ name }) => this.map.pots.need(name));
  }
}
