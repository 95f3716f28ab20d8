import { call, Component, Mask, node, part, picture, to, type Node, type NodeSpec, type Point } from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { settle } from '../items/feedback';
import { fade } from '../level/moves';

const RISE_SECONDS = 0.12;
/** How high above the rim things are laid out. */
const HEIGHT = 180;
/** Things that come out together lie in rows of four. */
const CELL = { columns: 4, size: 50, seconds: 0.1 };

/** A basket full of things that nobody sees yet: each tap brings one of them out, or all that belong together. */
export class Basket extends Component {
  /** Only what has come over the rim can be seen. */
  mask!: Node;
  /** What is in it goes there. */
  showItemNode!: Node;
  /** Names of things that come out together. */
  groups: readonly (readonly string[])[] = [];
  private pile: Node[] = [];
  private cameOut = 0;
  private isBusy = false;

  override onLoad(): void {
    this.node.events.on('touchstart', this.onShowItem, this);
  }

  override onDestroy(): void {
    this.node.events.off('touchstart', undefined, this);
  }

  get isEmpty(): boolean {
    return this.pile.length === 0;
  }

  fill(things: readonly Node[]): void {
    this.pile = [...things];
    for (const thing of things) {
      thing.moveInto(this.mask);
      thing.position = { x: 0, y: -thing.height / 2 };
      thing.touchShape = () => false;
    }
  }

  onShowItem(): void {
    if (this.isBusy || this.isEmpty || Lite.myGame.currentLevelMap?.isSettled) return;
    const [{ name }] = Common.getRandomArrayElements(this.pile, 1) as [Node];
    const group = this.groups.find((names) => names.includes(name)) ?? [name];
    const leaving = this.pile.filter((thing) => group.includes(thing.name));
    this.pile = this.pile.filter((thing) => !leaving.includes(thing));
    Lite.audio?.playAudio('拖动音效');
    const { columns, size, seconds } = CELL;
    const [left, wait] = leaving.length > 1 ? [-size, seconds] : [0, 0];
    for (const [cell, thing] of leaving.entries()) {
      const place = { x: left + size * (cell % columns), y: HEIGHT - size * Math.floor(cell / columns) - thing.height / 2 };
      this.scheduleOnce(() => this.bringOut(thing, place), cell * wait);
    }
    this.isBusy = true;
    this.scheduleOnce(() => (this.isBusy = false), leaving.length * wait);
  }

  private bringOut(thing: Node, place: Point): void {
    thing.run(
      to(RISE_SECONDS, { y: thing.height / 2 }),
      call(() => this.layOut(thing, place)),
    );
  }

  private layOut(thing: Node, place: Point): void {
    const { mask, showItemNode } = this;
    const start = thing.worldPosition;
    thing.touchShape = null;
    thing.moveInto(showItemNode);
    thing.position = showItemNode.toLocal(mask.toWorld(place));
    settle(thing, start);
    this.cameOut += 1;
    thing.tss!.onChangeInitZindex(this.cameOut);
    thing.tss!.onChangeInitPos(thing.position);
    if (mask.children.length === 0) fade(this.node, 0.5);
  }
}

/** From its middle to its rim. */
const RIM = 66;

/** Needs `basketPictures` (`furniture.ts`). `peeps` is the picture of what shows over the rim, so that one looks inside. */
export function basket(
  groups: readonly (readonly string[])[],
  { at, peeps }: { at: readonly [x: number, y: number]; peeps: string },
): NodeSpec {
  const own = part(Basket, { groups, mask: '#maskNode', showItemNode: '#showItemNode' });
  return node('basketNode', { id: 'basketNode', at, size: [270, 240], with: [own] }, [
    picture('basketBack', { at: [0, RIM + 6] }),
    picture('peeps', { shows: peeps, at: [0, RIM + 26] }),
    node('maskNode', { id: 'maskNode', at: [0, RIM], size: [300, 320], anchor: [0.5, 0], with: [part(Mask)] }),
    picture('basketFront'),
  ]);
}
