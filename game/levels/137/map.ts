import { backOut, sineOut, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { EntityData } from '../../core/entity/entity-logic';
import { courseMap } from '../../gameform/course/course-map';
import { gleamOver } from '../../gameform/items/feedback';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, reveal, unroll } from '../../gameform/level/moves';
import { useUp } from '../../gameform/tools/stand-in';
import { Bow } from './bow';
import { course } from './course';
import { Quilt } from './quilt';
import { tools } from './tools';

export class levelMap137 extends courseMap {
  override readonly course = course;
  override readonly toolRows = tools;
  /** All that makes a quilt lies there, and all that wraps it. */
  protected override readonly ownRules = { lit: true } as const;

  protected override get win(): WinEnding {
    const { roleNode, view } = this;
    return {
      scene: [{ fades: roleNode.need('floor') }, { after: 0.2, moves: view.need('map2'), to: { x: 0, y: -120, scale: 1.1 } }],
      cat: { plays: 'sitsDown', onto: roleNode.need('折叠'), at: [0, 92], scale: 0.9, after: 0.9 },
      after: 1,
      result: 3.8,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    Lite.audio?.playAudio('弹棉花咯');
    this.view.need('map1').getComponent(Bow)!.done = () => this.finish('fluffed');
  }

  unrollNet(roll: Node): number {
    const net = this.roleNode.need('纱网ticket/ticket_mask/net');
    net.active = true;
    unroll(net, 'left', 0.9);
    return useUp(roll, 1);
  }

  /** The cover is drawn over it. */
  dress(cover: Node): number {
    const quilt = this.roleNode.need('套花棉被');
    quilt.active = true;
    unroll(quilt, 'left', 0.6);
    this.scheduleOnce(() => {
      this.roleNode.need('压好的棉被ticket').active = false;
      gleamOver(quilt);
    }, 0.7);
    return useUp(cover, 1.2);
  }

  /** No tool takes it off the table: it wants to be lifted. */
  invite(): void {
    this.roleNode.need('套花棉被/lifts').active = true;
  }

  /** Shaken out, it comes down flat. */
  spread(): void {
    const quilt = this.roleNode.need('折叠');
    quilt.need('折叠棉被0').active = true;
    enter(quilt, 'top', { seconds: 0.6, after: 0.4 });
    this.keepBusy(1.1);
    this.scheduleOnce(() => {
      const folding = quilt.getComponent(Quilt)!;
      folding.folded = () => {
        quilt.run(to(0.4, { scale: 1.5 }, backOut));
        this.finish('folded');
      };
      folding.begin();
    }, 1.1);
  }

  /** Onto the bundle. */
  put(what: 'paper' | 'cord', tool: Node): number {
    const thing = this.roleNode.need(`折叠/${what}`);
    const { scale } = thing;
    reveal(thing, 0.2);
    thing.scale = scale * 1.5;
    thing.run(to(0.3, { scale }, sineOut));
    return useUp(tool, 0.4);
  }
}
