import { call, sineOut, to, wait, type Node } from '../../../engine';
import type { EntityData } from '../../core/entity/entity-logic';
import { Lite } from '../../core/lite';
import type { Face } from '../../gameform/care/face';
import { fallOut } from '../../gameform/care/fall-out';
import { courseMap } from '../../gameform/course/course-map';
import { layersIn } from '../../gameform/course/step';
import { showPicture } from '../../gameform/level/changes';
import type { WinEnding } from '../../gameform/level/ending';
import { fade, liftOff, reveal } from '../../gameform/level/moves';
import { course } from './course';
import { tools } from './tools';

const FRONT = ['ticket1', 'ticket3', 'ticket5'];
const BACK = ['ticket2', 'ticket4', 'ticket6'];
/** Three of them are the wish. */
const YELLOW = '5';
const WHITE = '6';
const MIXES: Readonly<Record<string, number>> = {
  [YELLOW + WHITE]: 0xfff0a8,
  [YELLOW + '7']: 0xff9a3c,
  [WHITE + '7']: 0xffb3bd,
  [YELLOW + WHITE + '7']: 0xffaba6,
};
const RIGHT_COLOURS = 3;
/** Seconds until she is half round. */
const TURN = 0.12;
/** Out of sight above her. */
const CAP_TOP = 460;

export class levelMap30 extends courseMap {
  /** What she wishes for. */
  logo!: Node;
  /** Its child "logo" is the dye in it. */
  bowlNode!: Node;
  face!: Face;
  /** When this side is done and the other is not. */
  turnSign!: Node;
  override readonly course = course;
  override readonly toolRows = tools;
  /** No tool can be out of turn: only one is there. */
  protected override readonly ownRules = { misuse: 'never', used: [0.5, 0.5] } as const;
  /** She faces the player. */
  private isOpen = true;
  private isClickRole = false;
  private readonly colours = new Set<string>();
  isMixed = false;

  protected override get win(): WinEnding {
    return {
      scene: [{ does: () => this.unveil() }],
      cat: { plays: 'wears', with: { thing: this.showItemNode.need('浴帽_4'), at: [0, -16], scale: 1.1 }, after: 1 },
      result: 5,
      sparkle: { at: [-40, 0] },
    };
  }

  override willShow(data?: EntityData): void {
    super.willShow(data);
    this.roleNode.events.on('touchstart', this.onClickRole, this);
  }

  override onShow(data?: EntityData): void {
    super.onShow(data);
    this.bowlNode.active = false;
    this.showSide();
    this.schedule(() => (this.turnSign.active = this.wantsTurning), 0.3);
  }

  get wantsTurning(): boolean {
    const due = this.progress.due.flatMap(layersIn);
    const isHere = (layer: string): boolean => (this.isOpen ? FRONT : BACK).includes(layer);
    return this.isClickRole && !this.isSettled && due.length > 0 && !due.some(isHere);
  }

  /** She shows a picture, and then waits. */
  onInitCatJoo(): void {
    const { logo } = this;
    logo.active = true;
    logo.scale = 0;
    const tell = () => {
      logo.active = false;
      this.finish('logo');
    };
    logo.run(wait(1.5), to(0.2, { scale: 1 }), wait(2), to(0.5, { opacity: 0 }), call(tell));
  }

  /** A tool for both sides: a tap turns her. */
  lend(tool: string): void {
    this.isClickRole = true;
    this.turn(true);
    this.layTools([tool]);
  }

  onClickRole(): void {
    if (!this.isClickRole || this.isSettled) return;
    Lite.audio?.playAudio('拖动音效');
    this.turn(!this.isOpen);
    const [next] = this.progress.due;
    // On this side the tool has something to do: it lies in the light.
    if (next?.tool && !this.wantsTurning) this.prompter.leftUndone = next;
  }

  showBowl(): void {
    this.turn(true);
    this.bowlNode.active = true;
  }

  wants(tube: string): boolean {
    return Number(tube) >= 5;
  }

  /** False for a colour that spoils the mix. */
  takeColour(tube: string, colour: number): boolean {
    const isWanted = this.wants(tube);
    if (isWanted) this.colours.add(tube);
    this.bowlNode.need('logo').color = (isWanted && MIXES[[...this.colours].sort().join('')]) || colour;
    return isWanted || this.countdownNum === 0;
  }

  mix(): void {
    if (this.isMixed || this.colours.size < RIGHT_COLOURS) return;
    this.isMixed = true;
    this.finish('bowl');
  }

  /** Her eyebrows match, and she turns round for good. */
  dyed(): void {
    this.isClickRole = false;
    this.turn(true);
    for (const brow of this.roleNode.find('brows')!.children) showPicture(brow, 'texture/眉毛3');
  }

  gatherHair(): void {
    for (const name of ['ticket5', 'ticket6']) fade(this.roleNode.need(name), 0.25);
    reveal(this.roleNode.need('盘发'), 0.25);
  }

  /** It does its work by itself. */
  heat(): void {
    const waves = this.roleNode.need('烘发机2');
    waves.active = true;
    Lite.audio?.playAudio('烫头发');
    this.endAfter(3);
  }

  /** The cap springs off, the hair falls out of it, and she tosses her head. The cat gets the cap. */
  private unveil(): void {
    const { roleNode, showItemNode, view, face } = this;
    roleNode.need('盘发').active = false;
    for (const cover of ['浴帽', '烘发机1', '烘发机2'].map((name) => roleNode.need(name))) {
      cover.zIndex = 1;
      if (cover.active) liftOff(cover);
    }
    for (const hair of ['造型后', '造型正']) fallOut(roleNode.need(hair));
    const cap = showItemNode.need('浴帽_4');
    cap.moveInto(view);
    cap.position = { x: roleNode.x, y: CAP_TOP };
    face.smile();
    for (const delay of [0.6, 1.9]) this.scheduleOnce(() => face.lids.blink(), delay);
  }

  private turn(isOpen: boolean): void {
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    const { roleNode } = this;
    roleNode.stopActions();
    roleNode.run(
      to(TURN, { scaleX: 0.3 }),
      call(() => this.showSide()),
      to(TURN, { scaleX: roleNode.scaleY }, sineOut),
    );
  }

  private showSide(): void {
    const { isOpen, roleNode } = this;
    roleNode.need('role正').active = isOpen;
    roleNode.need('role背').active = !isOpen;
    for (const name of FRONT) roleNode.need(name).opacity = isOpen ? 255 : 0;
    for (const name of BACK) roleNode.need(name).opacity = isOpen ? 0 : 255;
  }
}
