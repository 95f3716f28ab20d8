import { backOut, bezierTo, by, call, hide, sineInOut, to, together, wait, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { follow } from '../../gameform/items/feedback';
import { rise } from '../../gameform/level/changes';
import { sweptAside, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { fade, leave, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { Fish } from './fish';
import { water } from './sizes';
import { tools } from './tools';

/** Seconds until the tank is empty, or full. */
const PUMPS = 3;
/** Where the pump stands meanwhile: on the rim, over its hose. */
const ON_RIM = { x: 316, y: 276 };
const [, DEPTH] = water;
const IN_NET = 0.6;
const IN_BOWL = 0.46;
/** Where each of them swims when it is home again. */
const DEPTHS = [100, 14, -64];

export class levelMap111 extends courseMap {
  /** Where the fish live. */
  shoal!: Node;
  rim!: Node;
  /** Where they wait. */
  bowl!: Node;
  bowlWater!: Node;
  /** What has come loose from the glass. */
  scraps!: Node;
  /** On the inside of the glass. */
  magnet!: Node;
  hose!: Node;
  /** What the hose hangs on while it pumps. */
  motor!: Node;
  murky!: Node;
  clear!: Node;
  decor!: Node;
  mask!: Node;
  private readonly caught: Node[] = [];
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { misuse: 'never' } as const;

  protected override get win(): WinEnding {
    return {
      scene: [{ does: () => this.furnish() }, { after: 0.7, does: () => this.comeHome() }],
      cat: { plays: 'wears', with: { thing: this.mask, at: [0, 26] }, at: [-400, -335], after: 2.4 },
      after: 1.8,
      result: 4,
    };
  }
  protected override get loss(): LossEnding {
    return sweptAside(this.showItemNode);
  }

  /** Its half of the brush sinks to where the other one will find it. */
  letIn(tool: Node): number {
    const { magnet } = this;
    magnet.position = magnet.parent!.toLocal(tool.worldPosition);
    magnet.active = true;
    tool.opacity = 0;
    magnet.run(to(0.8, { x: 0, y: 0 }, backOut));
    return 1.2;
  }

  stirUp(): void {
    for (const [index, scrap] of this.scraps.children.entries()) this.scheduleOnce(() => reveal(scrap, 0.8), 0.8 + index * 0.5);
  }

  takeOutMagnet(): void {
    leave(this.magnet, 'top', { seconds: 0.8 });
  }

  /** It stays in the net, head over tail. */
  catch(fish: Node, net: Node): void {
    const { x, y } = net.need('trigger');
    const aside = (): number => Common.randomNumBoth(-20, 20);
    this.caught.push(fish);
    follow(fish, () => {
      fish.moveInto(net);
      Object.assign(fish, { x: x + aside(), y: y + aside(), scale: IN_NET, angle: Common.randomNumBoth(0, 360), zIndex: -1 });
    });
  }

  /** All of them wait in the bowl. */
  rescue(): void {
    const { bowlWater } = this;
    for (const fish of this.caught) {
      fish.moveInto(bowlWater);
      fish.zIndex = 0;
      fish.run(to(0.4, { x: 0, y: 0, angle: 0, scale: IN_BOWL }, sineInOut));
      fish.getComponent(Fish)!.swimIn(bowlWater, [46, 30]);
    }
  }

  pumpOut(tool: Node): number {
    const { murky, scraps } = this;
    this.pump(tool, '抽水泵');
    murky.run(to(PUMPS, { y: -DEPTH }, sineInOut), hide);
    for (const scrap of scraps.children) scrap.run(together(by(PUMPS * 0.7, { y: -160 }), to(PUMPS * 0.7, { opacity: 0 })), hide);
    return PUMPS;
  }

  letWaterIn(tool: Node): number {
    this.pump(tool, '放水');
    rise(this.clear, PUMPS);
    return this.endAfter(PUMPS);
  }

  private pump(tool: Node, clip: string): void {
    const { hose, motor } = this;
    const atHand = () => motor.parent!.toLocal(tool.worldPosition);
    motor.position = atHand();
    motor.active = true;
    tool.opacity = 0;
    motor.run(to(0.3, ON_RIM, sineInOut));
    reveal(hose, 0.3);
    loop(hose, clip);
    this.scheduleOnce(() => {
      hush(hose);
      fade(hose, 0.3);
      const giveBack = () => void (tool.opacity = 255);
      motor.run(to(0.3, atHand(), sineInOut), call(giveBack), hide);
    }, PUMPS - 0.3);
  }

  private furnish(): void {
    const { decor } = this;
    decor.active = true;
    decor.children.forEach((piece, index) => {
      piece.scaleY = 0;
      piece.run(wait(index * 0.1), to(0.5, { scaleY: 1 }, backOut));
    });
    Lite.entity.showEntity('level111Bubbles', decor, { x: 0, y: -150 });
  }

  private comeHome(): void {
    [...this.bowlWater.children].forEach((fish, index) => this.scheduleOnce(() => this.leap(fish, index), index * 0.35));
  }

  /** Out of the bowl, over the edge, and home. */
  private leap(fish: Node, index: number): void {
    const { shoal, view } = this;
    fish.moveInto(view);
    const goal = view.toLocal(shoal.toWorld({ x: 190 - index * 190, y: DEPTHS[index]! }));
    const top = 330;
    const arch = bezierTo(0.75, [{ x: fish.x - 40, y: top }, { x: goal.x + 60, y: top }, goal]);
    fish.run(
      together(arch, to(0.75, { scaleX: 1, scaleY: 1, angle: 30 }, sineInOut)),
      call(() => {
        Lite.audio?.playAudio('捕鱼');
        Lite.entity.showEntity('level111Splash', shoal, { x: shoal.toLocal(fish.worldPosition).x, y: DEPTH / 2 });
        fish.moveInto(shoal);
        fish.getComponent(Fish)!.swimIn(shoal, [290, 34], DEPTHS[index]);
        fish.run(to(0.3, { angle: 0 }));
      }),
    );
  }
}
