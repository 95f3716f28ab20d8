import {
  by,
  call,
  Component,
  Mask,
  node,
  part,
  picture,
  to,
  wait,
  type Node,
  type NodeSpec,
  type Place,
  type Point,
} from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { flyFrom, settle } from '../items/feedback';
import { fade } from '../level/moves';
import { freeSpot, type Room } from './free-spot';

const RISE_SECONDS = 0.12;
/** How high above the rim things are laid out that come out together: in rows of four. */
const HEIGHT = 180;
const CELL = { columns: 4, size: 50, seconds: 0.1 };
const LID = { height: 50, seconds: 0.05 };
/** How high things fly that it throws. */
const THROW = 230;

/** A basket full of things that nobody sees yet: each tap brings one of them out, or all that belong together. */
export class Basket extends Component {
  /** Only what has come over the rim can be seen. */
  mask!: Node;
  /** What is in it goes there. */
  showItemNode!: Node;
  /** Names of things that come out together. */
  groups: readonly (readonly string[])[] = [];
  /** Names of what comes out first, in this order; the rest comes by chance. */
  first: readonly string[] = [];
  /** Where single things are laid out, from the middle of its rim. */
  room: Room = { at: [0, 120], size: [0, 0] };
  /** It throws things out, as fast as anybody taps, in place of lifting them over its rim. */
  throws = false;
  /** Seconds until it gives out the next one. A group takes its own time. */
  pause = RISE_SECONDS + 2 * LID.seconds;
  /** Jumps up for whatever comes out. */
  lid: Node | null = null;
  /** So many things have come out. */
  protected cameOut = 0;
  private pile: Node[] = [];
  private isBusy = false;

  override onLoad(): void {
    this.node.events.on('touchstart', this.onShowItem, this);
  }

  get isEmpty(): boolean {
    return this.pile.length === 0;
  }

  fill(things: readonly Node[]): void {
    this.pile = [...things];
    for (const thing of this.pile) {
      thing.moveInto(this.mask);
      thing.position = { x: 0, y: -thing.height / 2 };
      thing.touchShape = () => false;
    }
  }

  onShowItem(): void {
    if (this.isBusy || this.isEmpty || Lite.myGame.currentLevelMap?.isSettled) return;
    const next = this.pickNext();
    const group = this.groups.find((names) => names.includes(next.name));
    const leaving = group ? this.pile.filter((thing) => group.includes(thing.name)) : [next];
    this.pile = this.pile.filter((thing) => !leaving.includes(thing));
    Lite.audio?.playAudio('拖动音效');
    this.lid?.run(by(LID.seconds, { y: LID.height }), wait(RISE_SECONDS), by(LID.seconds, { y: -LID.height }));
    for (const [cell, thing] of leaving.entries()) this.scheduleOnce(() => this.bringOut(thing, group ? cell : null), cell * CELL.seconds);
    const pause = group ? group.length * CELL.seconds : this.pause;
    this.isBusy = pause > 0 && !this.throws;
    this.scheduleOnce(() => (this.isBusy = false), pause);
  }

  /** Where a single thing is laid out, in the space of all others. */
  protected homeOf(thing: Node): Point {
    // It has to be tapped again, as long as there is more in it.
    return this.showItemNode.toLocal(freeSpot(thing, this.loose, this.mask, this.room, this.isEmpty ? undefined : this.node));
  }

  /** Something has come out, maybe the last of it. */
  protected gaveOut(): void {
    if (this.mask.children.length === 0) fade(this.node, 0.5);
  }

  private get loose(): readonly Node[] {
    return this.showItemNode.children.filter(({ active, tss }) => active && tss && !tss.isPutOver);
  }

  private pickNext(): Node {
    const due = this.first.find((name) => this.pile.some((thing) => thing.name === name));
    return this.pile.find(({ name }) => name === due) ?? Common.getRandomArrayElements(this.pile, 1)[0]!;
  }

  /** Things of a group have a cell each. */
  private bringOut(thing: Node, cell: number | null): void {
    thing.run(
      to(RISE_SECONDS, { y: thing.height / 2 }),
      call(() => this.layOut(thing, cell)),
    );
  }

  private layOut(thing: Node, cell: number | null): void {
    const start = thing.worldPosition;
    const place = cell === null ? this.homeOf(thing) : this.placeInGroup(thing, cell);
    thing.touchShape = null;
    thing.moveInto(this.showItemNode);
    thing.position = place;
    if (this.throws) flyFrom(thing, start, THROW);
    else settle(thing, start);
    this.cameOut += 1;
    // It may have been hidden and shown in the basket: that is no place to come back to.
    thing.tss!.parentNode = this.showItemNode;
    thing.tss!.onChangeInitZindex(this.cameOut);
    thing.tss!.onChangeInitPos(place);
    this.gaveOut();
  }

  private placeInGroup({ height }: Node, cell: number): Point {
    const { columns, size } = CELL;
    const place = { x: size * ((cell % columns) - 1), y: HEIGHT - size * Math.floor(cell / columns) - height / 2 };
    return this.showItemNode.toLocal(this.mask.toWorld(place));
  }
}

/** From its middle to its rim. */
const RIM = 66;

/** Needs `basketPictures` (`furniture.ts`). `peeps` is the picture of what shows over the rim, so that one looks inside. */
export function basket(
  groups: readonly (readonly string[])[],
  { at, peeps, ...own }: { at: Place; peeps: string } & Partial<Pick<Basket, 'room' | 'throws' | 'pause'>>,
): NodeSpec {
  const basketPart = part(Basket, { groups, mask: '#maskNode', showItemNode: '#showItemNode', ...own });
  return node('basketNode', { id: 'basketNode', at, size: [270, 240], with: [basketPart] }, [
    picture('basketBack', { at: [0, RIM + 6] }),
    picture('peeps', { shows: peeps, at: [0, RIM + 26] }),
    node('maskNode', { id: 'maskNode', at: [0, RIM], size: [300, 320], anchor: [0.5, 0], with: [part(Mask)] }),
    picture('basketFront'),
  ]);
}
