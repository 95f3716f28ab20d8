import { Sprite, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { levelPutItem } from '../../gameform/items/level-put-item';
import { becomes, showPicture } from '../../gameform/level/changes';
import { fade } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

/** Until the cat has taken the first bite, and from one to the next. */
const BITES = { first: 1.45, every: 0.4 };

export class levelMap90 extends courseMap {
  knife!: Node;
  /** Six pieces of dough, and what goes into them. */
  slices!: Node;
  fillings!: Node;
  rack!: Node;
  gift!: Node;
  night!: Node;
  moon!: Node;
  /** One is cut for whoever looks on, and one is for the cat. */
  served!: Node;
  treat!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], brush: 110, lit: true } as const;
  protected override readonly ways = { out: 'top', in: 'bottom' } as const;
  /** Which filling is in each mooncake. */
  private readonly tastes: string[] = [];

  protected override get win(): WinEnding {
    const { gift, moon, night, served, treat } = this;
    return {
      scene: [
        { shows: night },
        { after: 0.2, moves: gift, to: { x: -125, y: -110, scale: 1.04 } },
        { after: 0.7, shows: served },
        ...[1, 2].map((bite) => ({ after: BITES.first + (bite - 1) * BITES.every, does: () => this.bite(bite, [treat, moon]) })),
        { after: 2.2, clip: '收纳成功' },
      ],
      cat: { plays: 'feasts', with: treat, at: [380, -320], scale: 1.15 },
      after: 0.6,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    const loss = usualLoss(this);
    return { ...loss, sweeps: [...loss.sweeps, this.view.need('layer1/nameItemNode')] };
  }

  /** The dough has closed around its filling. */
  close(piece: Node): void {
    const index = piece.siblingIndex;
    const slot = this.view.need('layer2/hideNode').children[index];
    const filling = this.fillings.children.find((one) => one.getComponent(levelPutItem)?.mUnlockNode === slot)!;
    const taste = filling.getComponent(Sprite)!.frame!.name.replace('Filling', '');
    this.tastes[index] = taste;
    showPicture(piece.need('pressed'), `${taste}Raw`);
    becomes(piece.need('round'), piece.need('pressed'), 0.15);
    fade(filling, 0.1);
  }

  /** The same six come along. */
  bring(scene: string): void {
    for (const [index, cake] of this.view.find(scene)!.find('cakes')!.children.entries())
      for (const state of cake.children) showPicture(state, `${this.tastes[index]}${state.name === 'raw' ? 'Raw' : 'Baked'}`);
  }

  /** Whatever the cat bites off its mooncake, the moon lacks as well. */
  private bite(times: number, [cake, moon]: readonly [Node, Node]): void {
    showPicture(cake, `bitten${times}`);
    showPicture(moon, `moon${times}`);
    Lite.audio?.playAudio('咀嚼');
  }
}
