import { bezierTo, by, call, frames, Node, Sprite, together } from '../../../engine';
import { meetsInTool } from '../../gameform/tools/contact';
import type { ToolRow } from '../../gameform/tools/tool-row';
import { WorkTool } from '../../gameform/tools/work-tool';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

const SNIP_SECONDS = 0.1;

/** Scissors for claws: one snip for each. */
export class level8NailsItem extends WorkTool {
  protected override readonly row: ToolRow = { works: { 0: [] }, held: 90 };

  override onItemMove(): void {
    // Half of a claw's size counts: it has to lie between the blades.
    const nail = this.layersOf(this.currentStep).find((one) => meetsInTool(this.node, this.tip, one, 0.5, 0.25));
    if (nail) this.onCatNails(nail);
  }

  onCatNails(nail: Node): void {
    flyOff(nail);
    nail.active = false;
    Lite.audio?.playAudio('剪猫指甲');
    this.open(true);
    this.scheduleOnce(() => this.open(false), SNIP_SECONDS);
    if (this.layersOf(0).length === 0) this.report(0);
  }

  /** The claws that are still too long. */
  protected override layersOf(step: number): readonly Node[] {
    return step === 0 ? this.data!.targetNodeArr!.filter(({ active }) => active) : [];
  }

  /** Each claw is done at once, and nothing is left to measure. */
  protected override isDone(): boolean {
    return false;
  }

  private open(isOpen: boolean): void {
    const frame = frames.get(isOpen ? 'texture/剪刀开' : 'texture/剪刀关', levelBundle(Lite.myGame.currentLevelId));
    if (frame) this.node.child('look')!.getComponent(Sprite)!.frame = frame;
  }
}

/** What was cut off leaps up, turning, and falls out of sight. */
function flyOff(nail: Node): void {
  const { x, y, angle, scaleX, scaleY } = nail;
  const piece = new Node('piece');
  piece.addComponent(Sprite).frame = nail.getComponent(Sprite)!.frame;
  Object.assign(piece, { x, y, angle, scaleX, scaleY });
  nail.parent!.addChild(piece);
  const aside = angle > 0 ? -130 : 130;
  const arc = [
    { x: x + aside * 0.5, y: y + 190 },
    { x: x + aside, y: y + 120 },
    { x: x + aside * 1.6, y: y - 420 },
  ];
  piece.run(
    together(bezierTo(0.9, arc), by(0.9, { angle: aside * -5 })),
    call(() => piece.destroy()),
  );
}
