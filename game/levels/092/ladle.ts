import {
  backOut,
  bezierTo,
  call,
  Component,
  easeIn,
  make,
  Node,
  picture,
  random,
  sineInOut,
  sineOut,
  to,
  type Point,
} from '../../../engine';
import { Common } from '../../core/common/common';
import { Lite } from '../../core/lite';
import { flyFrom } from '../../gameform/items/feedback';
import { reveal, vanish } from '../../gameform/level/moves';
import type { Dish } from './dishes';

export const SCOOP = { goes: 0.25, dips: 0.15, back: 0.3 };
const POUR = { goes: 0.2, back: 0.25 };
export const SHAKE_SECONDS = 1;
/** In the ladle, from its middle: a heap. */
const HEAP = { x: 46, y: 26, rise: 20 };
const SPILL = { up: 200, apart: 50, flies: 0.5, falls: 0.25, depth: 600 };

/** It brings a helping out of a tray, and waits until somebody says where to pour it. */
export class Ladle extends Component {
  /** What is in it. */
  pile!: Node;
  /** Shows while something is in it. */
  button!: Node;
  bundle = '';
  /** How far it swings when it is shaken, and the most that it loses. */
  swing = 30;
  spills = 5;
  holds: Dish | null = null;
  private home: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.home = this.node.position;
  }

  get isEmpty(): boolean {
    return this.pile.children.length === 0;
  }

  scoop(dish: Dish, tray: Node, count: number): void {
    const { node, home, pile, button } = this;
    const { x, y } = node.parent!.toLocal(tray.worldPosition);
    this.holds = dish;
    Lite.audio?.playAudio('拖动音效');
    node.run(
      to(SCOOP.goes, { x: x + 30, y: y + 60 }, sineOut),
      to(SCOOP.dips, { y: y + 10, angle: 14 }),
      call(() => strew(pile, dish, count, this.bundle)),
      to(SCOOP.back, { ...home, angle: 0 }, backOut),
      call(() => reveal(button, 0.15)),
    );
  }

  /** Everything flies into the compartment. */
  pour(into: Node): void {
    const { node, home, pile, button } = this;
    const above = node.parent!.toLocal(into.worldPosition);
    vanish(button, 0.1);
    this.holds = null;
    node.run(
      to(POUR.goes, { x: above.x + 70, y: above.y + 70, angle: 24 }, sineOut),
      call(() => {
        for (const piece of [...pile.children]) {
          const start = piece.worldPosition;
          piece.moveInto(into);
          piece.position = inHeap(into.width * 0.34, into.height * 0.26, 8);
          flyFrom(piece, start, 30, 0.25 + random() * 0.1);
        }
        Lite.audio?.playAudio('物品吸附音效');
      }),
      to(POUR.back, { ...home, angle: 0 }, backOut),
    );
  }

  /** Some of it jumps over the rim, and the floor gets it. */
  shake(): void {
    const { node, home, pile, swing, spills } = this;
    const lost = pile.children.slice(-Common.randomNumBoth(2, spills));
    Lite.audio?.playAudio('抖动');
    for (const [index, piece] of lost.entries()) {
      piece.moveInto(node.parent!);
      piece.zIndex = 40;
      const { x, y } = piece;
      const far = x + (index + 1) * SPILL.apart * (random() < 0.5 ? -1 : 1);
      piece.run(
        bezierTo(SPILL.flies, [
          { x, y },
          { x: (x + far) / 2, y: y + SPILL.up },
          { x: far, y },
        ]),
        to(SPILL.falls, { y: y - SPILL.depth }, easeIn(2)),
        call(() => piece.destroy()),
      );
    }
    const swings = [1, -1, 1, -1, 1, -1, 1, -1].map((way) =>
      to(SHAKE_SECONDS / 9, { x: home.x + way * swing, angle: way * -4 }, sineInOut),
    );
    node.run(...swings, to(SHAKE_SECONDS / 9, { x: home.x, angle: 0 }));
  }
}

const inHeap = (x: number, y: number, rise: number): Point => {
  const [way, angle] = [Math.sqrt(random()), random() * 2 * Math.PI];
  return { x: Math.cos(angle) * way * x, y: Math.sin(angle) * way * y + (1 - way) * rise };
};

/** A helping of small pieces, the ones at the back first. */
function strew(pile: Node, dish: Dish, count: number, bundle: string): void {
  const places = Array.from({ length: count }, () => inHeap(HEAP.x, HEAP.y, HEAP.rise)).sort((one, other) => other.y - one.y);
  for (const { x, y } of places) pile.addChild(make(picture(dish, { at: [x, y], angle: random() * 60 - 30, scale: 0.72 }), bundle));
}
