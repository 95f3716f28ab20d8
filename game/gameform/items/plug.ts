import { frame, node, part, picture, Shapes, type MakeableClass, type NodeSpec, type Place } from '../../../engine';
import { events } from '../../core/event/events';
import { FrameworkEvent } from '../../core/event/framework-event';
import { Lite } from '../../core/lite';
import type { levelMap } from '../level/level-map';
import { Cord } from './cord';
import { follow } from './feedback';
import type { Fit } from './fits';
import type { ItemData } from './item-data';
import { levelPutItem } from './level-put-item';

/** So much may be missing when the power comes on: the plug itself, and one more. */
const NEARLY_DONE = 2;

/**
 * A power plug on its cord. It springs back unless it is pushed into its socket, and can be pulled out of that again.
 * What comes of it is for `pluggedIn` to say.
 */
export class plugItemNode<Level extends levelMap = levelMap> extends levelPutItem<Level> {
  override goesHome = true;
  /** It has blown the fuse, and stays where it is. */
  mIsCut = false;

  override onEnable(): void {
    super.onEnable();
    this.mIsCut = false;
  }

  override setData(data: ItemData): void {
    super.setData({ targetNodeArr: [this.node.parent!.need('插头2')], ...data });
  }

  /** In the hand it is upright and shows no prongs, as in the socket. */
  override onAreaAngle(): void {
    const { node, placeAngle } = this;
    this.showFitted(true);
    if (node.angle !== placeAngle) follow(node, () => (node.angle = placeAngle));
  }

  protected override get isFixed(): boolean {
    return this.mIsCut || super.isFixed;
  }

  protected override placed(): void {
    Lite.audio?.playAudio('物品吸附音效');
    this.pluggedIn();
  }

  /** So much is done that no fuse blows. */
  get isInTime(): boolean {
    const { itemNumCur, itemNumTotal } = this.levelMap!;
    return itemNumCur >= itemNumTotal - NEARLY_DONE;
  }

  /** Too early, it is a short circuit. */
  protected pluggedIn(): void {
    if (this.isInTime) {
      this.count(true);
      return;
    }
    this.mIsCut = true;
    events.send(FrameworkEvent.SHORT_CUT, undefined);
  }
}

interface PlugOptions {
  socket: Place;
  /** Where the cord comes out of the machine, and where it heads there. */
  from: Place;
  leaves?: Place;
  lies: Place;
  leans?: number;
  hidden?: boolean;
  /** Where it lies so near to its socket that one might touch the other by accident. */
  fits?: Fit;
}

const cable = [
  { line: 0x3a2a50, width: 13 },
  { line: 0x7a66a0, width: 5, opacity: 0.8 },
];

/** A plug, its cord and the socket that waits for it. */
export function plug(
  of: MakeableClass<plugItemNode>,
  { socket, from, leaves: [x, y] = [60, -60], lies, leans, hidden, fits }: PlugOptions,
): NodeSpec {
  const cord = { thing: '#插头', grip: '#plugEnd', inks: cable, leaves: { x, y }, arrives: { x: 0, y: -110 } } as const;
  return node('plugNode', { id: 'plugNode', hidden }, [
    picture('插头2', { shows: 'socket', at: socket, z: -2 }),
    node('线3', { at: from, with: [part(Shapes), part(Cord, cord)] }),
    picture('插头', { id: '插头', at: lies, angle: leans, with: [part(of, { fitted: frame('插头绑定'), ...(fits && { fits }) })] }, [
      node('plugEnd', { id: 'plugEnd', at: [0, -44] }),
    ]),
  ]);
}
