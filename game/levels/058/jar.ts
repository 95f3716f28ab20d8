import { call, hide, node, part, picture, repeat, to, wait, type Node, type NodeSpec } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { callOut, land } from '../../gameform/items/feedback';
import { BottleItem } from '../../gameform/kitchen/bottle-item';
import { Tipped } from '../../gameform/kitchen/tipped';
import { reveal } from '../../gameform/level/moves';
import type { levelMap58 } from './map';
import { jar as size } from './sizes';

/** How the pieces of one pan lie in it. */
const places = [
  { x: -30, y: -50, angle: 62 },
  { x: 32, y: -52, angle: -24 },
  { x: 2, y: -24, angle: 150 },
  { x: -26, y: 0, angle: -80 },
  { x: 30, y: 2, angle: 30 },
];
const PACKED = 0.56;
/** A stage of the crushing: one more piece is powder. */
const STAGE_SECONDS = 1;
const SHAKE = 4;

const sideOf = ({ name }: Node): string => name.split('_').at(-1)!;

/** A glass jar: takes the pieces of one side, has them crushed, and pours the powder into a pan. */
export class levelItem58contain extends BottleItem<levelMap58> {
  private isCrushing = false;
  private isEmpty = false;

  get content(): Node {
    return this.node.need('content');
  }
  private get heap(): Node {
    return this.node.need('heap');
  }
  /** The same powder when the jar is tipped. */
  private get slope(): Node {
    return this.node.need('slope');
  }

  /** Its powder still has to be poured. */
  get isFull(): boolean {
    return !this.isFrozen;
  }

  /** Colours don't mix: the first piece decides which jar is whose. */
  takes(piece: Node): boolean {
    return this.map.jars.every((jar) => {
      const [first] = jar.content.children;
      return !first || (sideOf(first) === sideOf(piece)) === (jar === this);
    });
  }

  add(piece: Node): void {
    Lite.audio?.playAudio('物品吸附音效');
    const place = places[this.content.children.length]!;
    land(piece, () => {
      piece.moveInto(this.content);
      Object.assign(piece, place, { scale: PACKED, zIndex: 0 });
    });
  }

  /** The crusher sits on the jar until all of it is powder. */
  crush(tool: Node): void {
    const { node, content, heap, slope } = this;
    const crusher = node.need('crusher');
    const { children } = content;
    const end = (): void => {
      hush(this.node);
      this.isCrushing = false;
      tool.active = true;
      crusher.active = false;
      callOut(this.node);
    };
    loop(this.node, '打碎器');
    this.isCrushing = true;
    tool.active = false;
    crusher.active = true;
    Object.assign(heap, { active: true, scaleY: 0, color: children[0]!.color });
    slope.color = heap.color;
    for (const [index, piece] of children.entries()) piece.run(wait((index + 0.7) * STAGE_SECONDS), to(0.3, { scale: 0 }), hide);
    const grows = children.flatMap((_, index) => [
      wait(0.7 * STAGE_SECONDS),
      to(0.3 * STAGE_SECONDS, { scaleY: (index + 1) / children.length }),
    ]);
    heap.run(...grows, call(end));
    node.run(repeat(children.length * 5, to(0.05, { angle: -SHAKE }), to(0.1, { angle: SHAKE }), to(0.05, { angle: 0 })));
  }

  protected override get isFrozen(): boolean {
    return super.isFrozen || this.isCrushing || this.isEmpty || !this.map.isTurnOf('powder');
  }

  /** Each pan takes one. */
  override onItemMove(): void {
    const pan = this.map.pans.find((one) => !one.lock && this.isOver(one));
    if (!pan) return;
    const { color: colour } = this.heap;
    const powder = pan.need('powder');
    this.isEmpty = true;
    pan.lock = true;
    for (const layer of [powder, pan.need('pressed')]) layer.color = colour;
    this.pour({ over: pan, into: powder, drop: 74, tilt: 70, seconds: [0.45, 0.7, 0.35], flow: 'powder', colour, clip: '倒粉状' });
    reveal(powder, 1.2);
    for (const powder of [this.heap, this.slope]) powder.run(wait(0.5), to(0.7, { scaleY: 0 }));
  }

  protected override poured(): void {
    this.map.finish('powder');
  }
}

const jarOn = (node: Node): levelItem58contain => node.getComponent(levelItem58contain)!;

export const isOfItsColour = (piece: Node, jar: Node): boolean => jarOn(jar).takes(piece);
export const addTo = (piece: Node, jar: Node): void => jarOn(jar).add(piece);
export const crush = (jar: Node, tool: Node): void => jarOn(jar).crush(tool);

/** A jar on its shelf. */
export const jar = (name: string, side: string, x: number): NodeSpec =>
  node(side, { at: [x, -10], hidden: true }, [
    picture('shelf', { at: [0, -104] }),
    node(name, { id: name, size }, [
      picture('crusher', { at: [0, 54], hidden: true }),
      picture('jarBack', { z: -1 }),
      picture('heap', { at: [0, -80], anchor: [0.5, 0], hidden: true, with: [part(Tipped, { vessel: `#${name}`, then: { opacity: 0 } })] }),
      picture('slope', { at: [-68, 58], anchor: [0, 1], opacity: 0, with: [part(Tipped, { vessel: `#${name}`, then: { opacity: 255 } })] }),
      node('content'),
      picture('jarFront'),
      node('look', { size }),
      node('trigger', { at: [-70, 62], size: [40, 30] }),
    ]),
  ]);
