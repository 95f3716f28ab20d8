import { by, call, clock, make, picture, together, to, type TouchEvent } from '../../../engine';
import { Lite } from '../../core/lite';
import { RowTool } from '../../gameform/tools/row-tool';
import type { levelMap30 } from './map';

/** By the tubes' names. */
const COLOURS: Readonly<Record<string, number>> = {
  1: 0x000000,
  2: 0xc02ed0,
  3: 0x1203ed,
  4: 0x1aed03,
  5: 0xedcc03,
  6: 0xffffff,
  7: 0xff0000,
};
/** Seconds from one squeeze to the next. */
const PAUSE = 0.3;
/**
 * So far beside the dye, and above or below it, a tube is squeezed already: a hand covers the bowl with the tube, not with its
 * tip. One that spoils it is no accident: it has to come right over the dye.
 */
const NEAR = { wanted: [20, 110], wrong: [0, 24] } as const;

/** Gives its colour into the bowl. Three of the seven make what she wishes for; any other spoils it. */
export class DyeTube extends RowTool<levelMap30> {
  private lastSqueeze = 0;

  override onItemMove(_event: TouchEvent): void {
    const { bowlNode } = this.map;
    const dye = bowlNode.need('logo');
    const tip = dye.toLocal(this.tip.worldPosition);
    const [beside, above] = NEAR[this.map.wants(this.node.name) ? 'wanted' : 'wrong'];
    if (this.map.isMixed || Math.abs(tip.x) > dye.width / 2 + beside || Math.abs(tip.y) > above) return;
    const colour = COLOURS[this.node.name]!;
    this.squeeze(colour);
    if (!this.map.takeColour(this.node.name, colour)) this.err();
  }

  override onHoming(): void {
    super.onHoming();
    this.map.mix();
  }

  private squeeze(colour: number): void {
    const now = clock.now();
    if (now - this.lastSqueeze < PAUSE * 1000) return;
    this.lastSqueeze = now;
    Lite.audio?.playAudio('挤染发膏');
    const drop = make(picture('drop', { color: colour, scale: 1.4 }));
    const { view } = this.map;
    view.addChild(drop);
    drop.position = view.toLocal(this.tip.worldPosition);
    drop.run(
      together(by(0.25, { y: -70 }), to(0.25, { opacity: 120 })),
      call(() => drop.destroy()),
    );
  }
}
