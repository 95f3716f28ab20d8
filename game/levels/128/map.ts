import { backOut, sineInOut, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { courseMap } from '../../gameform/course/course-map';
import { usualLoss, type LossEnding, type WinEnding } from '../../gameform/level/ending';
import { enter, fade, leave, reveal, unroll } from '../../gameform/level/moves';
import { course } from './course';
import { Strap } from './strap';
import { TapeRoll } from './tape-roll';
import { tools } from './tools';

/** Seconds for each strip. */
const TAPED = 1;
/** Where the case lies: near to the tools, and then to the box. */
const NEAR = { tools: 166, box: 62 };
/** The box of beads stands on the other side of the cord: all that is left in it lies on its right. */
const BESIDE_CORD = -232;
/** With its strap, the case has to fit under the hand. Until it has that, the strap lies beside it. */
const STRAPPED = { scale: Strap.scale, x: -90, y: -130 };
const BESIDE = { scale: Strap.scale, x: 270, y: -60 };
const HELD_UP = { scale: 1.06, y: 290 };
/** How far it swings to either side, ever less. */
const SWINGS = [15, -13, 11, -9, 7, -5, 3, 0] as const;
const SWING = 0.62;
/** Stars and hearts would suit the case too, but are kept for the strap: until then one hardly sees them. */
const FAINT = 80;

export class levelMap128 extends courseMap {
  box!: Node;
  kept!: Node;
  sweets!: Node;
  beads!: Node;
  spots!: Node;
  bracelet!: Node;
  cord!: Node;
  needle!: Node;
  /** The cord's ends, knotted. */
  closing!: Node;
  /** A hand, and what hangs from it. */
  hanging!: Node;
  pendulum!: Node;
  worn!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** Any of the tools would leave its trace on the case, and cream comes in four tubes. */
  protected override readonly ownRules = { spares: 'all', lit: true } as const;

  protected override get win(): WinEnding {
    const { hanging, node } = this;
    return {
      scene: [
        { shows: node.need('bedroom') },
        { after: 0.2, does: () => enter(hanging, 'top', { seconds: 0.6 }) },
        { after: 0.9, does: () => this.lift() },
      ],
      cat: { plays: 'fallsAsleep', at: [330, -335], after: 2.2 },
      after: 1.2,
      result: 4,
      clips: ['变干净', '收纳成功'],
    };
  }
  protected override get loss(): LossEnding {
    return usualLoss(this);
  }

  putBoxAway(): void {
    leave(this.box, 'right', { seconds: 0.5, after: 0.2 });
    this.roleNode.run(wait(0.2), to(0.6, { x: NEAR.tools }, backOut));
  }

  /** From now on what was put in there can be taken out again. */
  openBox(): void {
    const { beads, box, kept, roleNode, spots, sweets } = this;
    kept.active = false;
    beads.active = sweets.active = true;
    beads.run(wait(0.6), to(0.4, { opacity: FAINT }));
    roleNode.run(to(0.6, { x: NEAR.box }, backOut));
    enter(box, 'right', { seconds: 0.6, after: 0.2 });
    reveal(spots, 0.5);
  }

  /** The roll runs along the edge and leaves a strip behind. */
  tape(strip: Node, roll: Node): number {
    const { height, width } = strip;
    const isAcross = width > height;
    const [x, y] = isAcross ? [width / 2, 0] : [0, height / 2];
    const [start, end] = [strip.toWorld({ x: -x, y }), strip.toWorld({ x, y: -y })].map((point) => roll.parent!.toLocal(point));
    roll.getComponent(TapeRoll)!.clearShades();
    Lite.audio?.playAudio('胶带');
    roll.run(to(0.1, start!, sineOut), to(TAPED - 0.1, end!, sineInOut));
    this.scheduleOnce(() => unroll(strip, isAcross ? 'left' : 'top', TAPED - 0.1, sineInOut), 0.1);
    return TAPED;
  }

  /** The scraper doesn't stop at the edge: that is what the tape is for. */
  smearTape(): void {
    for (const strip of this.strips) reveal(strip.need('smear'), 0.3);
  }

  /** The tape has done its work: its ends come loose, and nothing else lies about. */
  loosenTape(): void {
    leave(this.box, 'right', { seconds: 0.5, after: 0.2 });
    for (const strip of this.strips) reveal(strip.need('curl'), 0.4);
  }

  showCord(): void {
    const { beads, box } = this;
    const bringBox = (): void => {
      beads.opacity = 255;
      box.x = BESIDE_CORD;
      enter(box, 'left', { seconds: 0.5 });
    };
    // Tape can be off before the box is.
    this.scheduleOnce(bringBox, 0.6);
    leave(this.roleNode, 'top', { seconds: 0.6, after: 0.2 });
    enter(this.bracelet, 'bottom', { seconds: 0.6, after: 0.3 });
  }

  /** The cord is knotted, and the case comes back for it. */
  tieUp(): void {
    const { box, bracelet, closing, cord, needle, roleNode, worn } = this;
    fade(needle, 0.3);
    reveal(closing, 0.3);
    leave(box, 'left', { seconds: 0.6, after: 0.3 });
    Object.assign(roleNode, STRAPPED);
    enter(roleNode, 'top', { seconds: 0.6, after: 0.4 });
    bracelet.run(wait(0.3), to(0.7, BESIDE, backOut));
    cord.addComponent(Strap).into = worn;
  }

  private get strips(): Node[] {
    return this.roleNode.children.filter(({ name }) => name === '胶布');
  }

  /** The hand takes it by its strap, and it swings. */
  private lift(): void {
    const { hanging, pendulum, roleNode } = this;
    roleNode.moveInto(pendulum);
    hanging.run(to(0.4, HELD_UP, backOut));
    pendulum.run(...SWINGS.map((angle) => to(SWING, { angle }, sineInOut)));
  }
}
