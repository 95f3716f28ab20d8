import { backOut, clock, easeIn, sineOut, to, wait, hide, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { courseMap } from '../../gameform/course/course-map';
import type { Step } from '../../gameform/course/step';
import { land } from '../../gameform/items/feedback';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, leave, reveal } from '../../gameform/level/moves';
import { REFLECTED } from './compact';
import { course } from './course';
import { levelItem58contain } from './jar';
import { tools } from './tools';

/** Two slips within so many seconds are one mistake. */
const LENIENCE = 2;
/** On its stand, before the shelf. */
const JAR = 1;
const TURN_SECONDS = 0.22;
const fast = easeIn(2);
/** Where the jars stand above the pans that they fill. */
const ABOVE_PANS = { x: [-127, 127], y: 92 };
/** Where the filled pans wait until the compact is ready for them: each beside its own well. */
const BESIDE = { x: [-352, 352], y: 120, seconds: 0.6 };

export class levelMap58 extends courseMap {
  /** Closed, before anything is known of what has happened inside. */
  compact!: Node;
  turnSign!: Node;
  press!: Node;
  /** Holds the pans on their way into the compact. */
  filled!: Node;
  /** What the mirror shows in the end. */
  reflection!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { brush: 150, cell: 100, left: 20, lit: true } as const;
  protected override readonly ways = { out: 'bottom', in: 'top' } as const;
  private lastError = -Infinity;
  private jarNodes?: readonly Node[];

  /** The cat looks into the mirror, and has put on a little of it. */
  protected override get win(): WinEnding {
    return {
      scene: [{ after: 0.5, moves: this.reflection, to: { y: REFLECTED } }],
      cat: { plays: 'blushes', at: [-420, -310] },
      after: 1,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return { ...usualLoss(this), curtain: true };
  }

  get jars(): readonly levelItem58contain[] {
    return (this.jarNodes ??= this.dropItemNode!.children.map((stand) => stand.children[JAR]!)).map((jar) =>
      jar.ensure(levelItem58contain),
    );
  }

  get pans(): readonly Node[] {
    return this.press.children.filter(({ name }) => name === 'iron');
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    for (const jar of this.jars) jar.setData({ roleNode: this.roleNode, uuid: this.node.uuid });
  }

  override onErrorGameOver(payload?: { isNoShow?: boolean } | void): void {
    const now = clock.now();
    if (now - this.lastError < LENIENCE * 1000 || this.jars.some(({ isPouring }) => isPouring)) return;
    this.lastError = now;
    super.onErrorGameOver(payload);
  }

  open(): void {
    const { compact, roleNode } = this;
    compact.run(to(0.2, { scaleY: 0.1, opacity: 0 }, fast), hide);
    roleNode.active = true;
    roleNode.scaleY = 0.5;
    roleNode.run(to(0.4, { scaleY: 1 }, backOut));
    for (const stand of this.dropItemNode!.children) reveal(stand, 0.4);
  }

  putJarsAway(): void {
    for (const stand of this.dropItemNode!.children) leave(stand, 'top', { seconds: 0.6, after: 0.3 });
  }

  bringJars(): void {
    for (const [index, stand] of this.dropItemNode!.children.entries()) {
      stand.position = { x: ABOVE_PANS.x[index]!, y: ABOVE_PANS.y };
      enter(stand, 'top', { after: 0.5 });
    }
  }

  /** The lid is clean, but there is another side. */
  offerTurn(): void {
    this.turnSign.active = true;
  }

  /** The mat leaves without them. */
  layPansAside(): void {
    for (const [index, pan] of this.pans.entries()) {
      const layDown = (): void => {
        pan.moveInto(this.filled);
        Object.assign(pan, { x: BESIDE.x[index], y: BESIDE.y, lock: false });
      };
      land(pan, layDown, BESIDE.seconds);
    }
  }

  /** Turned over, not put away. */
  override dismiss(thing: Node): void {
    if (thing.name === 'shell') thing.run(to(TURN_SECONDS, { scaleX: 0 }, fast), hide);
    else super.dismiss(thing);
  }

  override bringIn(thing: Node): void {
    if (thing.name !== 'outshell') {
      super.bringIn(thing);
      return;
    }
    thing.active = true;
    thing.scaleX = 0;
    thing.run(wait(TURN_SECONDS), to(TURN_SECONDS, { scaleX: 1 }, sineOut));
  }

  override calling(step: Step): readonly Node[] {
    return step.done === 'powder' ? this.jars.filter(({ isFull }) => isFull).map(({ node }) => node) : super.calling(step);
  }
}
