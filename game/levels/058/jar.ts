import { call, hide, node, part, picture, repeat, to, wait, type Node, type NodeSpec } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { callOut, land } from '../../gameform/items/feedback';
import { Pourer } from '../../gameform/items/pourer';
import { PourerItem } from '../../gameform/items/pourer-item';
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

/** Powder flows in a cloud of its own. */
const stream = [{ width: 40, opacity: 0.25 }, { width: 26, opacity: 0.5 }, { width: 13 }, { line: 0xffffff, width: 4, opacity: 0.4 }];

const sideOf = ({ name }: Node): string => name.split('_').at(-1)!;

/** A glass jar: takes the pieces of one side, has them crushed, and pours the powder into a pan. */
export class levelItem58contain extends PourerItem {
  content!: Node;
  heap!: Node;
  crusher!: Node;
  private isCrushing = false;
  private isEmpty = false;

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
    const { node, content, heap, crusher } = this;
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
    for (const [index, piece] of children.entries()) piece.run(wait((index + 0.7) * STAGE_SECONDS), to(0.3, { scale: 0 }), hide);
    const grows = children.flatMap((_, index) => [
      wait(0.7 * STAGE_SECONDS),
      to(0.3 * STAGE_SECONDS, { scaleY: (index + 1) / children.length }),
    ]);
    heap.run(...grows, call(end));
    node.run(repeat(children.length * 5, to(0.05, { angle: -SHAKE }), to(0.1, { angle: SHAKE }), to(0.05, { angle: 0 })));
  }

  protected override get isFrozen(): boolean {
    return super.isFrozen || this.isCrushing || this.isEmpty || !this.map.stepFor('powder');
  }

  /** Each pan takes one. */
  protected override get vessel(): Node | null {
    return this.map.pans.find((pan) => !pan.lock && pan.holds(this.node.worldPosition)) ?? null;
  }

  protected override begin(pan: Node): Node {
    const powder = pan.need('powder');
    const { color } = this.heap;
    this.isEmpty = true;
    pan.lock = true;
    for (const layer of [powder, pan.need('pressed')]) layer.color = color;
    this.pourer.inks = stream.map((ink) => ({ line: color, ...ink }));
    this.heap.run(wait(0.5), to(0.7, { scaleY: 0 }));
    return powder;
  }

  protected override poured(): void {
    const step = this.map.stepFor('powder');
    if (step) this.map.report(step, this.node.worldPosition);
  }

  private get map(): levelMap58 {
    return this.levelMap as levelMap58;
  }
}

export const crush = (jar: Node, tool: Node): void => jar.getComponent(levelItem58contain)!.crush(tool);

/** A jar on its shelf. */
export const jar = (name: string, side: string, x: number): NodeSpec => {
  const parts = [
    part(levelItem58contain, { content: `#content${name}`, heap: `#heap${name}`, crusher: `#crusher${name}` }),
    part(Pourer, { spout: { x: -70, y: 62 }, tilt: 70, clip: '倒粉状' }),
  ];
  return node(side, { at: [x, 64], hidden: true }, [
    picture('shelf', { at: [0, -104] }),
    node(name, { size, with: parts }, [
      picture('crusher', { id: `crusher${name}`, at: [0, 54], hidden: true }),
      picture('jarBack', { z: -1 }),
      picture('heap', { id: `heap${name}`, at: [0, -80], anchor: [0.5, 0], hidden: true }),
      node('content', { id: `content${name}` }),
      picture('jarFront'),
    ]),
  ]);
};
