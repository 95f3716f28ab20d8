import { Armature, bezierTo, to, together, type Node } from '../../../engine';
import { patientMap } from '../../gameform/care/patient-map';
import type { LossEnding, WinEnding } from '../../gameform/level/ending';
import { enter, leave } from '../../gameform/level/moves';
import { Watcher } from '../../gameform/tools/watching-cat';
import { course } from './course';
import { REACH } from './hoof';
import { tools } from './tools';

/** Where the cat sits to be licked, from the cow's head, and how high it leaps for that. */
const SEAT = { y: -406, scale: 0.8 };
const LEAP = { seconds: 0.45, height: 130 };
const RELIEF_AFTER = 0.3;

/** A cow holds out her hoof. */
export class levelMap12 extends patientMap {
  /** She stays beside it. */
  cow!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  protected override readonly ownRules = { lit: true, near: [0.5, 0.5], misuse: 'worked' } as const;
  protected override readonly voice = { hello: '牛叫', farewell: '牛叫' };
  /** From the right, where the tray lies. */
  protected override readonly trayWay = -400;

  protected override get win(): WinEnding {
    return { sparkle: { on: this.roleNode, at: [0, -REACH] } };
  }
  protected override get loss(): LossEnding {
    return { sweeps: [this.showItemNode], towards: 'left', margin: 300, rest: 1 };
  }

  protected override onHeldOut(): void {
    this.cow.active = true;
    enter(this.cow, 'top', { seconds: 0.5 });
  }

  override onGameOver(isWin: boolean): void {
    if (!isWin && !this.isSettled) leave(this.cow, 'top', { seconds: 0.2 });
    super.onGameOver(isWin);
  }

  protected override onAllDone(): void {
    super.onAllDone();
    this.scheduleOnce(() => this.thank(), RELIEF_AFTER);
  }

  /** What a relief. Somebody has to be licked for it. */
  private thank(): void {
    const { cow } = this;
    const cat = this.view.need('cat');
    const seat = { x: cow.x, y: cow.y + SEAT.y };
    const top = seat.y + LEAP.height;
    cat.run(together(bezierTo(LEAP.seconds, [{ x: cat.x, y: top }, { x: seat.x, y: top }, seat]), to(LEAP.seconds, { scale: SEAT.scale })));
    cow.getComponent(Watcher)!.usual = 'waving';
    cow.getComponent(Armature)!.play('licks');
    cat.getComponent(Armature)!.play('licked', 1);
  }
}
