import { Armature, backOut, by, call, easeIn, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { heat } from '../../gameform/kitchen/stove';
import type { WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { slice, SLICES } from './sizes';
import { tools } from './tools';

const COOKS = 3.4;
const PRESSES = 1;
const SLIPPERS = ['左拖鞋', '右拖鞋'];
/** Seconds after the win: the cat has them on, and goes for a walk. */
const WALK = { from: 1.75, seconds: 3.2, to: -330 };

export class levelMap126 extends courseMap {
  cleaver!: Node;
  heels!: Node;
  /** Rims, tins and all that makes a mould. */
  casting!: Node;
  feet!: Node;
  straps!: Node;
  /** For the cat. */
  pair!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { used: [0.5, 0.5], misuse: 'never' } as const;
  private readonly cuts = new Map<string, number>();

  protected override get win(): WinEnding {
    return {
      scene: [
        { after: 0.5, does: () => openInto('gleam', this.view, () => (this.roleNode.active = false)) },
        { after: WALK.from, does: () => this.walk() },
      ],
      cat: { plays: 'walk', at: [330, -330], scale: 1.6, after: 0.9 },
      after: 1.4,
      result: 4.2,
    };
  }

  /** With a brick, as everybody does. */
  cook(brick: Node): number {
    const { roleNode } = this;
    const sunk = roleNode.need('锅/砖块');
    const { y } = sunk;
    brick.opacity = 0;
    Object.assign(sunk, { active: true, y: y + 120 });
    sunk.run(to(0.3, { y }, easeIn(2)));
    heat(roleNode.need('电磁炉'), this, '咕咚咕咚', COOKS);
    reveal(roleNode.need('锅/reqi'), 1);
    fade(roleNode.need('锅/盐'), 1);
    return COOKS;
  }

  /** One more slice comes off. */
  chop(name: string): void {
    const { cleaver } = this;
    const slipper = this.roleNode.need(name);
    const done = this.cuts.get(name) ?? 0;
    this.cuts.set(name, done + 1);
    const [wide, high] = slice;
    const last = slipper.children[done]!;
    const over = (whole: Node, index: number) =>
      cleaver.parent!.toLocal(whole.toWorld({ x: whole.children[index]!.x + wide / 2 + 46, y: high / 2 - 40 }));
    const goal = over(slipper, done);
    const next = done === SLICES - 2 ? SLIPPERS.find((other) => !this.cuts.has(other)) : undefined;
    // It waits over the one that is still whole.
    const rest = next ? over(this.roleNode.need(next), 0) : goal;
    cleaver.run(
      to(0.07, { x: goal.x, y: goal.y + 50, angle: -16 }),
      to(0.06, { y: goal.y - 20, angle: 6 }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('切菜');
        for (const piece of slipper.children.slice(0, done + 1))
          piece.run(by(0.12, { x: -13, angle: piece === last ? 7 - done * 3 : 0 }, backOut));
      }),
      to(next ? 0.35 : 0.14, { x: rest.x, y: rest.y + 60, angle: -10 }),
    );
  }

  bringHeels(): void {
    const { cleaver, heels, roleNode } = this;
    for (const done of [roleNode.need('左拖鞋'), roleNode.need('右拖鞋')]) leave(done, 'left', { seconds: 0.7, after: 0.4 });
    leave(cleaver, 'top', { seconds: 0.7, after: 0.4 });
    enter(heels, 'right', { seconds: 0.8, after: 0.7 });
  }

  /** A full mould passes it on. */
  fill(mould: Node): void {
    const moulds = [mould, ...['模具1', '模具2'].map((name) => this.casting.need(name))];
    const glue = moulds.flatMap(({ children }) => children).find(({ active, name }) => !active && name !== 'dent');
    if (glue) reveal(glue, 0.25);
  }

  press(mould: Node, press: Node): number {
    const { x, y } = press.parent!.toLocal(mould.worldPosition);
    press.run(
      to(0.2, { x, y: y + 90 }),
      to(0.2, { y: y + 50 }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('按压');
        reveal(mould.need('dent'), 0.15);
        mould.run(to(0.08, { scaleY: 0.97 }), to(0.2, { scaleY: 1 }, backOut));
      }),
      wait(0.2),
      to(0.2, { y: y + 90 }),
    );
    return PRESSES;
  }

  takeOutOfMoulds(): void {
    fade(this.casting, 0.5);
    for (const cast of [this.feet, ...['胶体打磨1ticket', '胶体打磨2ticket'].map((name) => this.roleNode.need(name))]) reveal(cast, 0.5);
  }

  bringStraps(): void {
    enter(this.straps, 'right', { seconds: 0.7 });
  }

  /** Left, right, left, right. */
  private walk(): void {
    const cat = this.node.findComponent(Watcher)!;
    const figure = cat.getComponent(Armature)!;
    [...this.pair.children].forEach((slipper, index) => {
      slipper.moveInto(figure.bone(index === 0 ? 'pawLeft' : 'pawRight'));
      Object.assign(slipper, { position: { x: index === 0 ? -8 : 8, y: -70 }, angle: 0, scale: 1.05 });
    });
    cat.node.run(to(WALK.seconds, { x: WALK.to }, sineInOut));
  }
}
