import { Armature, backOut, by, call, change, easeIn, hide, sineInOut, sineOut, to, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { follow, land, settle } from '../../gameform/items/feedback';
import { heat, switchStove } from '../../gameform/kitchen/stove';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { openInto } from '../../gameform/level/open-into';
import { standIn, useUp } from '../../gameform/tools/stand-in';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { slice, SLICES } from './sizes';
import { tools } from './tools';

const COOKS = 4;
/** The spatula goes round so often, so far from the middle; then it steams. */
const MELTS = { seconds: 5, turns: 6, across: 110, deep: 34, steams: 2 };
const PRESSES = 1;
const CUTS = 0.3;
/** How far the sole of the press lies below its middle. */
const SOLE = 60;
/** Seconds after the win: the cat has them on, and goes for a walk. */
const WALK = { from: 1.6, seconds: 3.2, to: -330 };

export class levelMap126 extends courseMap {
  cleaver!: Node;
  /** Rims, tins and all that makes a mould. */
  casting!: Node;
  /** What the tool is when it comes down on a mould. */
  stamp!: Node;
  feet!: Node;
  /** For the cat. */
  pair!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** All tools lie there all the time, and none of them looks like slippers. */
  protected override readonly ownRules = { used: [0.5, 0.5], spares: 'all', lit: true } as const;
  /** Cuts in each slipper. */
  private readonly cuts = new Map<string, number>();

  protected override get win(): WinEnding {
    return {
      scene: [
        { after: 0.5, does: () => openInto('gleam', this.view, () => this.showPair()) },
        { after: WALK.from, does: () => this.walk() },
      ],
      cat: { plays: 'walk', at: [330, -330], scale: 1.6, after: 0.9 },
      after: 1.4,
      result: 4.2,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  /** With a brick, as everybody does. */
  cook(brick: Node): number {
    const { roleNode } = this;
    const sunk = roleNode.need('锅/砖块');
    const { y } = sunk;
    Object.assign(sunk, { active: true, y: y + 120 });
    sunk.run(to(0.3, { y }, easeIn(2)));
    heat(roleNode.need('电磁炉'), this, '咕咚咕咚', COOKS);
    reveal(roleNode.need('锅/reqi'), 1);
    fade(roleNode.need('锅/盐'), 1);
    return useUp(brick, COOKS);
  }

  /** Without heat nothing melts: the stove is on before the steam of the scene before has cleared. */
  simmer(): void {
    const stove = this.roleNode.need('电磁炉');
    switchStove(stove, true);
    // Behind the steam it isn't there yet, and makes no sound.
    this.scheduleOnce(() => loop(stove, '咕咚咕咚'), 0.7);
  }

  /** Once it is in there, the spatula stirs by itself. */
  melt(mass: Node, spatula: Node): number {
    const bowl = this.roleNode.need('盆');
    const swirl = mass.need('swirl');
    const middle = spatula.parent!.toLocal(mass.worldPosition);
    const tip = spatula.need('trigger');
    const { across, deep, seconds, steams, turns } = MELTS;
    const stir = (share: number): void => {
      const turn = share * turns * Math.PI * 2;
      spatula.position = { x: middle.x + Math.cos(turn) * across - tip.x, y: middle.y + Math.sin(turn) * deep - tip.y };
      for (const streaks of swirl.children) streaks.angle = share * turns * 360;
    };
    const steam = (): void => {
      hush(spatula);
      fade(swirl, 0.3);
      reveal(bowl.need('reqi'), 0.3);
      Lite.audio?.playAudio('热气');
    };
    loop(spatula, '搅拌');
    reveal(bowl.need('盆内胶'), seconds / 2);
    bowl.need('scraps').run(wait(seconds / 2), to(seconds / 2, { opacity: 0 }));
    reveal(swirl, 1);
    follow(spatula, () => stir(0));
    spatula.run(change(seconds, 0, 1, stir), call(steam), by(0.3, { y: 70 }, sineOut));
    return seconds + steams;
  }

  /** The cleaver stays on the board until the slipper is in pieces. */
  beginToChop(slipper: string, tool: Node): number {
    const { cleaver } = this;
    Object.assign(cleaver, { active: true, position: cleaver.parent!.toLocal(tool.worldPosition), angle: 0 });
    tool.opacity = 0;
    // Whoever taps the slipper sees what wants to be tapped.
    this.roleNode.need(slipper).events.on('touchstart', this.callForDue, this);
    this.chop(slipper);
    return CUTS;
  }

  /** One more slice comes off. */
  chop(name: string): void {
    const { cleaver } = this;
    cleaver.stopActions();
    const slipper = this.roleNode.need(name);
    const done = this.cuts.get(name) ?? 0;
    this.cuts.set(name, done + 1);
    const [wide, high] = slice;
    // The last cut falls where the one before it did.
    const last = slipper.children[Math.min(done, SLICES - 2)]!;
    // One of the pair is the other one's mirror image.
    const edge = (high / 2 - 40) * Math.sign(slipper.scaleY);
    const { x, y } = cleaver.parent!.toLocal(slipper.toWorld({ x: last.x + wide / 2 + 46, y: edge }));
    cleaver.run(
      to(0.07, { x, y: y + 50, angle: -16 }),
      to(0.06, { y: y - 20, angle: 6 }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('切菜');
        for (const piece of slipper.children.slice(0, done + 1))
          piece.run(by(0.12, { x: -10, angle: piece === last ? 5 - done * 1.4 : 0 }, backOut));
      }),
      to(0.14, { y: y + 60, angle: -10 }),
    );
  }

  /** It is in pieces: the cleaver goes home, and what is next comes onto the board. */
  bringAfter(slipper: string, next: string): void {
    const { cleaver, roleNode, showItemNode } = this;
    const tool = showItemNode.need('菜刀');
    const from = cleaver.worldPosition;
    cleaver.active = false;
    tool.opacity = 255;
    settle(tool, from);
    leave(roleNode.need(slipper), 'left', { seconds: 0.7, after: 0.3 });
    enter(roleNode.need(next), 'top', { seconds: 0.7, after: 0.5 });
  }

  press(mould: Node, tool: Node): number {
    const { stamp } = this;
    const { x, y } = stamp.parent!.toLocal(mould.worldPosition);
    const above = { x, y: y + SOLE + 60 };
    Object.assign(stamp, { position: above, scaleX: Math.abs(stamp.scaleX) * Math.sign(mould.scaleX) });
    standIn(stamp, tool, PRESSES);
    stamp.run(
      wait(0.25),
      to(0.15, { y: y + SOLE }, easeIn(2)),
      call(() => {
        Lite.audio?.playAudio('按压');
        mould.need('dent').active = true;
        mould.run(to(0.08, { scaleY: 0.97 }), to(0.2, { scaleY: 1 }, backOut));
      }),
      wait(0.25),
      to(0.2, { y: above.y }),
      to(0.15, { opacity: 0 }),
      hide,
    );
    return PRESSES;
  }

  takeOutOfMoulds(): void {
    fade(this.casting, 0.5);
    for (const cast of [this.feet, ...['胶体打磨1ticket', '胶体打磨2ticket'].map((name) => this.roleNode.need(name))]) reveal(cast, 0.5);
  }

  private showPair(): void {
    this.roleNode.active = false;
    this.pair.active = true;
  }

  /** It slips them on. Left, right, left, right. */
  private walk(): void {
    const cat = this.node.findComponent(Watcher)!;
    const figure = cat.getComponent(Armature)!;
    for (const [index, slipper] of [...this.pair.children].entries()) {
      land(slipper, () => {
        slipper.moveInto(figure.bone(index === 0 ? 'pawLeft' : 'pawRight'));
        Object.assign(slipper, { position: { x: index === 0 ? -8 : 8, y: -70 }, angle: 0, scale: 1.05 });
      });
    }
    cat.node.run(to(WALK.seconds, { x: WALK.to }, sineInOut));
  }
}
