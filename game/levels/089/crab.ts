import { backOut, by, call, easeIn, repeat, sineOut, to, together, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, land } from '../../gameform/items/feedback';
import { fade, liftOff, reveal } from '../../gameform/level/moves';
import type { levelMap89 } from './map';

const SECONDS = { snips: 1.1, joint: 2.1, pushes: 1, knock: 0.44, pries: 0.8, splits: 1, shells: 1, dips: 0.35, comesNear: 1 };
const KNOCKS = 5;
/** How much is still seen of a leg without its meat. */
const EMPTY = 100;

function snap(scissors: Node): void {
  Lite.audio?.playAudio('剪刀');
  scissors.need('look').run(repeat(2, to(0.06, { scaleY: 0.84 }), to(0.06, { scaleY: 1 })));
}
/** To the left or to the right, whichever side it is on. */
const outwards = ({ name }: Node): number => (name.startsWith('左') ? -1 : 1);

export function snipLegs(legs: Node, scissors: Node): number {
  snap(scissors);
  fade(legs.need('mark'), 0.2);
  legs.run(by(SECONDS.snips, { x: 70 * outwards(legs), angle: -6 * outwards(legs) }, backOut));
  return SECONDS.snips;
}

export function cutJoint(joint: Node, scissors: Node): number {
  snap(scissors);
  const up = joint.name === '关节1' ? 1 : -1;
  joint.run(by(0.16, { y: 26 * up, angle: 20 }, sineOut), by(0.9, { y: 34 * up, angle: 50 }), to(1, { opacity: 0 }));
  return SECONDS.joint;
}

/** Out of its shell at one go, and onto the plate. */
export function pushOut(meat: Node, _: Node, { plate }: levelMap89): number {
  Lite.audio?.playAudio('刮黑头');
  const lies = plate.children.length;
  // An empty one is seen through.
  meat.parent!.need('leg').run(to(0.4, { opacity: EMPTY }));
  const drop = (): void =>
    land(
      meat,
      () => {
        meat.moveInto(plate);
        Object.assign(meat, { x: ((lies * 53) % 150) - 75, y: 14 + lies * 5, angle: 78 + ((lies * 31) % 26), scale: 0.9 });
      },
      0.3,
    );
  meat.run(by(0.6, { y: 170 }, sineOut), call(drop));
  return SECONDS.pushes;
}

/** Five knocks, and each leaves a crack. */
export function hammer(_: Node, tool: Node, { lid }: levelMap89): number {
  const cracks = lid.need('cracks');
  cracks.active = true;
  cracks.opacity = 0;
  const land = (): void => {
    Lite.audio?.playAudio('锤螃蟹');
    cracks.opacity += 255 / KNOCKS;
    lid.run(to(0.04, { scaleX: 1.04, scaleY: 0.94 }), to(0.16, { scale: 1 }, backOut));
  };
  const lift = SECONDS.knock - 0.1;
  tool.need('look').run(repeat(KNOCKS, by(lift, { y: 70, angle: -30 }, sineOut), by(0.1, { y: -70, angle: 30 }, easeIn(2)), call(land)));
  return KNOCKS * SECONDS.knock + 0.2;
}

export function pry(_: Node, tool: Node, { lid }: levelMap89): number {
  Lite.audio?.playAudio('扎针1');
  tool.need('look').run(by(0.2, { angle: 24 }), by(0.2, { angle: -24 }));
  lid.run(to(0.2, { angle: 5, scaleY: 0.9 }, sineOut));
  liftOff(lid, { after: 0.2, seconds: 0.6 });
  return SECONDS.pries;
}

/** Where it is to be halved. */
export const showCut = ({ roleNode }: levelMap89): void => reveal(roleNode.need('螃蟹/蟹背3/mark'), 0.3);

export function split(mark: Node, scissors: Node, { roleNode }: levelMap89): number {
  snap(scissors);
  fade(mark, 0.2);
  for (const side of ['左半', '右半']) {
    const half = roleNode.need(`螃蟹/${side}`);
    half.run(by(SECONDS.splits, { x: 44 * outwards(half), angle: -5 * outwards(half) }, backOut));
  }
  return SECONDS.splits;
}

export function shellOff(walls: Node, scissors: Node): number {
  snap(scissors);
  walls.run(
    by(0.15, { y: 24 }, sineOut),
    together(by(0.8, { x: 190 * outwards(walls), y: -60, angle: -30 * outwards(walls) }), to(0.8, { opacity: 0 })),
  );
  return SECONDS.shells;
}

/** A dip into the vinegar, and it is ready. */
export function season(dish: Node, spoon: Node, { bite, view }: levelMap89): number {
  Lite.audio?.playAudio('刮黑头');
  dish.run(to(0.1, { scaleY: 0.94 }), to(0.2, { scaleY: 1 }, backOut));
  bite.position = view.toLocal(spoon.need('trigger').worldPosition);
  return SECONDS.dips;
}

/** The spoon comes near, and nearer. */
export function comeNear({ bite, dim, showItemNode }: levelMap89): void {
  for (const spoon of showItemNode.children) spoon.run(to(0.2, { opacity: 0 }));
  Object.assign(bite, { scale: 0.2, active: true, opacity: 0 });
  reveal(dim, SECONDS.comesNear, 150);
  bite.run(
    to(0.2, { opacity: 255 }),
    to(SECONDS.comesNear, { x: 0, y: -30, scale: 1.5 }, backOut),
    call(() => gleamOver(bite)),
    wait(0.3),
    to(0.3, { scale: 1.6 }, sineOut),
  );
}
