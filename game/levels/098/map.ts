import type { Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { faceMap } from '../../gameform/care/face-map';
import { fallOut } from '../../gameform/care/fall-out';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, zoom } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

export class levelMap98 extends faceMap {
  jar!: Node;
  cat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.face.mouth.opacity = 0;
  }

  /** The case in which these places lie. */
  caseOf(places: string): Node {
    return this.view.find(places)!.parent!;
  }

  comeNear(): void {
    leave(this.caseOf('头饰架'), 'right', { seconds: 0.5, after: 0.5 });
    zoom(this.roleNode, 0.84, { y: -30 }, 0.8);
  }

  showOwnHair(): void {
    for (const one of this.named('wigBack')) leave(one, 'right', { seconds: 0.5 });
  }

  /** What is painted around them is on the lids, too. */
  shutEyes(): void {
    this.face.closeEyes();
    for (const one of this.named('eyePaint', 'liner')) one.active = false;
    // Its picture reaches down to her eyes: whoever takes hold there means the lashes.
    for (const band of this.named('发箍')) band.isBackground = true;
  }

  /** It was a long evening. */
  becomeHerself(): void {
    const { face } = this;
    for (const one of this.named('神仙水ticket', '衣服', 'lips')) fade(one, 1);
    face.mouth.opacity = 255;
    face.feel('proud');
    face.openEyes();
  }

  protected override get win(): WinEnding {
    const [ownHair, pinned, back] = this.named('化妆头发', '发层1', 'ownBack');
    const { roleNode } = this;
    const stand = this.caseOf('木架');
    return {
      scene: [
        { does: () => fallOut(ownHair!), fades: [pinned!, stand.need('凤冠')], shows: back },
        { moves: roleNode, to: { x: -30 }, does: () => enter(Object.assign(stand, { x: 350 }), 'right') },
        { after: 1, does: () => this.wakeUp() },
      ],
      cat: { plays: 'wears', with: { thing: stand.need('木架/凤冠'), scale: 0.5 }, at: [-330, -335], after: 1.8 },
      result: 4.5,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode, this.jar, ...['木架', '妆花', '头饰架', '睫毛盒'].map((places) => this.caseOf(places)));
  }

  private wakeUp(): void {
    this.face.lids.blink();
    this.face.feel('glad');
  }
}
