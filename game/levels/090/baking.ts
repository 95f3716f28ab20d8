import { backOut, by, call, easeIn, hide, repeat, sineOut, to, wait, type Node, type Point } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { follow, gleamOver, hop } from '../../gameform/items/feedback';
import { becomes } from '../../gameform/level/changes';
import { enter, fade, reveal } from '../../gameform/level/moves';
import type { levelMap90 } from './map';

/** From one cut to the next. */
const CHOP = 0.8;
/** From the dough to the mould, before that comes down. */
const RAISED = 26;
const SECONDS = { press: 0.45, bakes: 6, opens: 0.35, admired: 2.9 };

/** The dough grows longer and thinner under the pin. */
export function rolled(share: number, { roleNode }: levelMap90): void {
  Object.assign(roleNode.need('面团'), { scaleX: 1 + share * 0.9, scaleY: 1 - share * 0.4 });
  Object.assign(roleNode.need('面条1'), { scaleX: 0.36 + share * 0.64, scaleY: 1.2 - share * 0.2 });
}

/** A knife goes along the strip by itself; what it cuts off lies down flat. */
export function cut(_: Node, __: Node, { roleNode, knife, slices, fillings }: levelMap90): number {
  const pieces = slices.children;
  const flatten = (piece: Node): void => {
    becomes(piece.need('slice'), piece.need('round'), 0.25);
    hop(piece, 20);
  };
  const chop = (index: number): void => {
    Lite.audio?.playAudio('切');
    flatten(pieces[index]!);
    if (index === 4) flatten(pieces[5]!);
  };
  slices.active = true;
  fade(roleNode.need('面条1'), 0.15);
  reveal(knife, 0.2);
  const strokes = pieces
    .slice(1)
    .flatMap((_piece, index) => [
      to(CHOP * 0.6, { x: pieces[index]!.x + 110, y: 70 }, sineOut),
      by(CHOP * 0.1, { y: -90 }, easeIn(2)),
      call(() => chop(index)),
      by(CHOP * 0.3, { y: 90 }),
    ]);
  knife.run(wait(0.2), ...strokes, to(0.2, { opacity: 0 }), hide);
  const seconds = 0.9 + CHOP * 5;
  enter(fillings, 'top', { seconds: 0.6, after: seconds - 0.3 });
  return seconds;
}

/** The mould comes down, and the dough has closed around its filling. */
export function press(piece: Node, tool: Node, map: levelMap90): number {
  const [look, holder] = [tool.need('look'), tool.parent!];
  const [from, onto] = [tool.need('trigger'), piece].map((node) => holder.toLocal(node.worldPosition)) as [Point, Point];
  follow(tool, () => (tool.position = { x: tool.x + onto.x - from.x, y: tool.y + onto.y - from.y + RAISED }));
  look.run(by(0.08, { y: -RAISED }, easeIn(2)), wait(0.12), by(0.16, { y: RAISED }, sineOut));
  Lite.audio?.playAudio('盖章');
  map.scheduleOnce(() => map.close(piece), 0.1);
  return SECONDS.press;
}

/** The timer runs down, the tops turn golden, the bell rings; then the door opens, and out they come. */
export function bake(knob: Node, _: Node, map: levelMap90): number {
  const { rack, roleNode } = map;
  const [oven, glow] = [roleNode.need('oven'), roleNode.need('oven/glow')];
  Lite.audio?.playAudio('开关');
  loop(oven, '加热器');
  loop(knob, '时钟');
  knob.need('knob').run(to(0.3, { angle: -180 }, backOut), to(SECONDS.bakes - 0.3, { angle: 0 }));
  reveal(glow, 0.5, 150);
  glow.run(wait(0.5), repeat(11, to(0.25, { opacity: 100 }), to(0.25, { opacity: 170 })));
  for (const [index, cake] of rack.need('cakes').children.entries()) {
    const rises = 1.6 + index * 0.3;
    map.scheduleOnce(() => becomes(cake.need('raw'), cake.need('baked'), 2.6), rises);
    cake.run(wait(rises), to(2, { scaleY: 1.12, scaleX: 1.04 }, sineOut));
  }
  // Baked, the glaze is part of their crust.
  map.scheduleOnce(() => fade(rack.need('glaze'), 3), 1.6);
  map.scheduleOnce(() => serve(map), SECONDS.bakes);
  return SECONDS.bakes + SECONDS.admired;
}

function serve(map: levelMap90): void {
  const { rack, roleNode } = map;
  const oven = roleNode.need('oven');
  const open = oven.need('open');
  hush(oven);
  hush(oven.need('开关'));
  Lite.audio?.playAudio('叮');
  hop(oven.need('开关'), 20);
  fade(oven.need('glow'), 0.4);
  oven.need('door').run(wait(0.2), to(SECONDS.opens, { scaleY: 0.04 }, easeIn(2)), hide);
  map.scheduleOnce(() => {
    Object.assign(open, { active: true, scaleY: 0.1 });
    open.run(to(0.2, { scaleY: 1 }, backOut));
  }, 0.2 + SECONDS.opens);
  rack.zIndex = 5;
  rack.run(wait(0.2 + SECONDS.opens), to(0.55, { y: -60, scaleX: 1.24, scaleY: 1.24 }, backOut));
  reveal(roleNode.need('steam'), 0.6);
  for (const [index, cake] of rack.need('cakes').children.entries()) {
    cake.run(
      wait(0.95 + index * 0.1),
      call(() => gleamOver(cake.need('baked'))),
    );
  }
}
