import { backOut, call, clock, to, wait, type Node, type Particles } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, usualWin, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import type { Bin } from './bin';
import { course } from './course';
import { tools } from './tools';

/** What one sees of a door from the side. */
const EDGE = 0.08;
/** Seconds in which the tub comes, and until the last part has been taken out of it. */
const TUB = { comes: 0.8, emptied: 0.65 };

/** How much one still sees of fat that has come loose. */
const LOOSE = 130;

export class levelMap49 extends courseMap {
  bin!: Bin;
  /** Where its parts belong. */
  placesNode!: Node;
  wallNode!: Node;
  tubNode!: Node;
  tubeNode!: Node;
  /** Comes out of the fridge when all its doors are open. */
  animNode!: Node;
  /** What one smells of it before. */
  leak!: Particles;
  /** Over what is in it, until then. */
  darkNode!: Node;
  /** The fridge is full again. */
  endNode!: Node;

  override readonly course = course;
  override readonly toolRows = tools;
  /** There is much to wash, and little time. */
  protected override readonly ownRules = { left: 8, cell: 100, brush: 230, misuse: 'moved', lit: true } as const;

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.bin.setData({ uuid: this.node.uuid });
    // One part hangs on a door, and drawers look clean until they are out.
    this.inFridge('侧槽').forEach((part) => (part.active = false));
    this.inFridge('抽屉').forEach((drawer) => (drawer.need('dirt').active = false));
  }

  private inFridge(wanted: string): readonly Node[] {
    return this.roleNode.children.filter(({ name }) => name === wanted);
  }

  /** What lies behind the drawers of the freezer can be reached. */
  get isFreezer(): boolean {
    return this.inFridge('抽屉').every(({ active }) => !active);
  }

  /** It swings towards the player until one sees its edge, and then its other side. */
  open(door: Node): void {
    door.run(
      to(0.1, { scaleX: door.scaleX * EDGE }),
      call(() => this.swingOn(door)),
      call(() => this.progress.done === 0 && this.callForDue()),
    );
  }

  private swingOn(door: Node): void {
    door.active = false;
    for (const part of [...this.inFridge(`${door.name}开`), ...(door.name === '门2' ? this.inFridge('侧槽') : [])]) {
      const { x, scaleX } = part;
      Object.assign(part, { active: true, x: door.x + (x - door.x) * EDGE, scaleX: scaleX * EDGE });
      part.run(to(0.35, { x, scaleX }, backOut));
    }
  }

  opened(): void {
    reveal(this.bin.place, 0.3);
    fade(this.darkNode, 0.3);
    this.leak.stop();
    this.animNode.active = true;
  }

  emptied(): void {
    fade(this.bin.node, 0.5);
  }

  /** The fridge has rolled away: now one sees where it has stood. */
  bringTub(): void {
    this.wallNode.active = true;
    enter(this.tubNode, 'bottom', { seconds: TUB.comes });
    this.restsAt = clock.now() + TUB.comes * 1000;
    // The water gun falls onto its tray: until it lies there, its hose would hang across the screen.
    this.tubeNode.opacity = 0;
    this.tubeNode.run(wait(1), to(0.3, { opacity: 255 }));
  }

  /** Under the brush the fat has given way: one sees that it was worth the trouble. */
  loosen(): void {
    this.roleNode
      .need('ticket4')
      .find('partGrime')!
      .run(to(0.4, { opacity: LOOSE }));
  }

  clearTub(): void {
    leave(this.tubNode, 'bottom', { after: TUB.emptied });
  }

  /** The wall stays where it is. */
  override dismiss(thing: Node): void {
    if (thing !== this.wallNode) super.dismiss(thing);
  }

  /** The parts lie there already, each below the one before: that still hides how dirty the next one is. */
  override bringIn(thing: Node): void {
    if (thing === this.wallNode) return;
    if (!thing.isBelow(this.tubNode)) super.bringIn(thing);
    else for (const layer of thing.children.filter(({ active }) => !active)) reveal(layer, 0.3);
  }

  /** One cake less won't be noticed. */
  protected override get win(): WinEnding {
    const { endNode, placesNode } = this;
    return {
      ...usualWin,
      scene: [{ fades: placesNode, shows: endNode, clip: '变干净' }],
      cat: { plays: 'feasts', with: endNode.need('shortcake'), after: 1.2 },
      after: 1,
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }
}
