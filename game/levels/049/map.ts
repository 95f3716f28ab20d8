import { backOut, by, hide, to, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, usualWin, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade } from '../../gameform/level/moves';
import type { Bin } from './bin';
import { course } from './course';
import { tools } from './tools';

const TUB_WAY = 760;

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
  leakNode!: Node;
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

  open(door: Node): void {
    door.active = false;
    for (const part of [...this.inFridge(`${door.name}开`), ...(door.name === '门2' ? this.inFridge('侧槽') : [])]) {
      const { scaleX } = part;
      Object.assign(part, { active: true, scaleX: scaleX * 0.1 });
      part.run(to(0.4, { scaleX }, backOut));
    }
  }

  opened(): void {
    this.bin.place.active = true;
    this.leakNode.active = false;
    this.animNode.active = true;
    this.scheduleOnce(() => (this.animNode.active = false), 1);
  }

  emptied(): void {
    fade(this.bin.node, 0.5);
  }

  /** The fridge has rolled away: now one sees where it has stood. */
  bringTub(): void {
    this.wallNode.active = true;
    this.tubNode.active = true;
    this.tubNode.run(by(0.8, { y: TUB_WAY }, backOut));
  }

  clearTub(): void {
    this.tubeNode.active = false;
    this.tubNode.run(by(0.5, { y: -TUB_WAY }), hide);
  }

  /** The wall stays where it is. */
  override dismiss(thing: Node): void {
    if (thing !== this.wallNode) super.dismiss(thing);
  }

  override bringIn(thing: Node): void {
    if (thing !== this.wallNode) super.bringIn(thing);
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
