import { by, change, hide, Sprite, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { dropIn, gleamOver, settle } from '../../gameform/items/feedback';
import type { WinEnding } from '../../gameform/level/ending';
import { showPicture } from '../../gameform/level/changes';
import { BEFORE_CAT } from '../../gameform/level/joke';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** When the cat has reached its straw, how long it drinks, and how much of a cup. */
const SIP = { begins: 1.5, seconds: 1, drinks: 0.26 };

export class levelMap120 extends courseMap {
  paw!: Node;
  basket!: Node;
  stocking!: Node;
  shaker!: Node;
  cup!: Node;
  straw!: Node;
  ice!: Node;
  /** The scene with the cup. */
  served!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], misuse: 'never' } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;

  protected override get win(): WinEnding {
    const { ice, served, showItemNode, straw } = this;
    return {
      scene: [
        { leaves: showItemNode, over: 'right', does: () => [ice, straw].forEach((one) => this.add(one)) },
        { after: 0.3, does: () => (served.zIndex = BEFORE_CAT) },
        { after: SIP.begins, does: () => this.drink() },
      ],
      cat: { plays: 'sips', at: [44, -78], scale: 1.32 },
      result: 5,
    };
  }

  /** The silk is drawn over a ring. */
  makeBag(): void {
    const bag = this.view.need('layer2/bag/siwadai');
    this.stocking.run(to(0.3, { x: -330, scale: 0.4, opacity: 0 }), hide);
    reveal(bag, 0.3);
    // As large as it lies there: it comes back to that when it is let go.
    settle(bag, bag.worldPosition, 0.4);
    this.scheduleOnce(() => gleamOver(bag), 0.5);
  }

  bringTin(): void {
    enter(this.roleNode.need('茶罐'), 'right', { seconds: 0.6 });
  }
  clearTin(): void {
    leave(this.roleNode.need('茶罐'), 'right', { seconds: 0.6 });
  }
  fillBag(bag: Node): void {
    showPicture(bag, 'bagFull');
  }

  close(): void {
    const lid = this.shaker.need('雪克杯盖');
    fade(this.shaker.need('reqi'), 0.2);
    lid.active = true;
    dropIn(lid, 300);
  }

  private add(thing: Node): void {
    thing.active = true;
    dropIn(thing, 400);
  }

  /** A good deal less is in the cup then. */
  private drink(): void {
    const { cup, ice } = this;
    const tea = cup.need('奶茶').getComponent(Sprite)!;
    Lite.audio?.playAudio('吸管');
    ice.run(by(SIP.seconds, { y: -cup.height * SIP.drinks }));
    cup.run(change(SIP.seconds, 1, 1 - SIP.drinks, (part) => (tea.fillRange = part)));
  }
}
