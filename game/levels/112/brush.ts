import { clock, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { callOut } from '../../gameform/items/feedback';
import { Bath } from '../../gameform/tools/bath';
import { isOnThing, shownShare } from '../../gameform/tools/layer';
import { WorkTool } from '../../gameform/tools/work-tool';
import type { levelMap112 } from './map';
import { pigments } from './places';

/** Percent of a part that are painted before it keeps its colour. */
const KEEPS = 40;
/** Seconds away from the part that is being painted, after which another one may be meant. */
const LEAVES = 0.4;

/** Any pigment that the player wants. */
class Pigments extends Bath<Brush> {
  override get pots(): readonly Node[] {
    return pigments.map(({ name }) => this.tool.map.pots.need(name));
  }

  get colour(): number | null {
    return pigments.find(({ name }) => name === this.taken?.name)?.colour ?? null;
  }

  override pass(): void {
    this.soak();
  }

  protected override isIn(pot: Node): boolean {
    return pot.holds(this.tool.tip.worldPosition);
  }

  protected override wear(): void {
    this.tool.part = null;
    const load = this.tool.node.need('load');
    load.active = true;
    load.color = this.colour!;
    Lite.audio?.playAudio('挤大黑头');
  }
}

/** It takes whatever colour it is dipped into, and each part of the figure gets the one that the player wants. */
export class Brush extends WorkTool<levelMap112> {
  protected override readonly bath = new Pigments(this);
  /** What is being painted, and when the tip was last on it: strokes go beyond the hem, and shoes are right below. */
  part: Node | null = null;
  private seenAt = 0;

  override onHoming(): void {
    this.part = null;
    super.onHoming();
  }

  protected override get goals(): readonly Node[] {
    return this.bath.taken ? super.goals : this.bath.pots;
  }

  override reaches(layer: Node): boolean {
    const { colour } = this.bath;
    if (colour === null || !isOnThing(layer, this.workPoint)) return false;
    const now = clock.now();
    const isOther = this.part !== null && this.part !== layer;
    if (isOther && (isOnThing(this.part!, this.workPoint) || now - this.seenAt < LEAVES * 1000)) return false;
    const paint = layer.need('ticket_mask').children[0]!;
    if (paint.color !== colour && shownShare(layer) > KEEPS) {
      this.callFor(paint.color);
      return false;
    }
    paint.color = colour;
    Object.assign(this, { part: layer, seenAt: now });
    return true;
  }

  /** The pot out of which a part has been painted. */
  private callFor(colour: number): void {
    const pot = this.bath.pots[pigments.findIndex((one) => one.colour === colour)];
    if (pot && this.isTimely()) callOut(pot);
  }
}
