import type { Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Step } from '../course/step';
import { showPicture } from '../level/changes';
import { Bath } from '../tools/bath';
import { WorkTool } from '../tools/work-tool';
import type { levelStepMap } from './step-map';

/** The colours in the box of a brush's name. */
class Palette extends Bath<DipTool> {
  /** On its way to one colour it crosses others: those that are used up stay out of it. */
  override get pots(): readonly Node[] {
    const { tool } = this;
    const box = (tool.map as levelStepMap).boxNode.child(tool.node.name);
    const layers = tool.due.flatMap((step) => tool.unfinished(step));
    return (box?.children ?? []).filter(({ name }) => layers.some((layer) => layer.name.includes(name)));
  }

  /** To work without a colour is a mistake. */
  override pass(due: readonly Step[]): void {
    const { tool } = this;
    this.soak();
    if (this.taken) return;
    const isBare = due.some((step) => tool.map.parts.of(step).some((layer) => tool.meets(layer, tool.rules.used)));
    if (isBare) tool.err();
  }

  /** A quick hand crosses several colours: it gets the last one, with one sound. */
  protected override wear({ name }: Node): void {
    const { node } = this.tool;
    if (this.tool.isTimely()) Lite.audio?.playAudio('刮黑头');
    const logo = node.need('logo');
    logo.active = true;
    showPicture(logo, `texture/${node.name}头${name}`);
  }
}

/**
 * A brush that is dipped into a colour first. The colours lie in the box of its name; each layer is named after the one
 * that it needs ("眼影2ticket"), and its child "logo" shows what is on the tip.
 */
export class DipTool extends WorkTool {
  protected override readonly bath = new Palette(this);

  /** The layers that its colour paints; without one, the colour that comes first. */
  protected override get goals(): readonly Node[] {
    const layers = super.goals;
    const paintable = layers.filter((layer) => this.reaches(layer));
    return paintable.length > 0 ? paintable : this.bath.pots.slice(0, 1);
  }

  override reaches(layer: Node): boolean {
    const { taken } = this.bath;
    return taken !== null && layer.name.includes(taken.name);
  }
}
