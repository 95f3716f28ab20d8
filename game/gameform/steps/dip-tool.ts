import { frames, Sprite, type Node, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';
import type { Step } from '../course/step';
import { nearestTo } from '../tools/contact';
import { WorkTool } from '../tools/work-tool';
import type { levelStepMap } from './step-map';

/**
 * A brush that is dipped into a colour first. The colours lie in the box of its name; each layer is named after the one
 * that it needs ("眼影2ticket"), and its child "logo" shows what is on the tip.
 */
export class DipTool extends WorkTool {
  /** The name of the colour on its tip. */
  private colour = '';

  override onItemMove(event: TouchEvent): void {
    const met = this.neededColours.filter((one) => this.meets(one, this.rules.used));
    const dipped = this.bath.enter(nearestTo(this.tip, met), this.colour !== '');
    if (dipped) this.take(dipped);
    const isBare = this.due.some((step) => !this.colour && this.map.parts.of(step).some((layer) => this.meets(layer, this.rules.used)));
    if (isBare) this.err();
    else super.onItemMove(event);
  }

  protected override take({ name }: Node): void {
    const { node } = this;
    if (name === this.colour) return;
    this.colour = name;
    // A quick hand crosses several colours: it gets the last one, with one sound.
    if (this.isTimely()) Lite.audio?.playAudio('刮黑头');
    const logo = node.need('logo');
    logo.active = true;
    logo.getComponent(Sprite)!.frame = frames.get(`texture/${node.name}头${name}`, levelBundle(Lite.myGame.currentLevelId));
    this.showWay();
  }

  /** The layers that its colour paints; without one, the colour that comes first. */
  protected override get goals(): readonly Node[] {
    const layers = super.goals;
    const paintable = layers.filter((layer) => this.reaches(layer));
    return paintable.length > 0 ? paintable : this.neededColours.slice(0, 1);
  }

  protected override reaches(layer: Node): boolean {
    return this.colour !== '' && layer.name.includes(this.colour);
  }

  /** On its way to one colour it crosses others: those that are used up stay out of it. */
  private get neededColours(): readonly Node[] {
    const box = (this.map as levelStepMap).boxNode.child(this.node.name);
    const layers = this.due.flatMap((step: Step) => this.unfinished(step));
    return (box?.children ?? []).filter(({ name }) => layers.some((layer) => layer.name.includes(name)));
  }
}
