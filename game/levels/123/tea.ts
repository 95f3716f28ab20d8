import { backOut, by, call, easeIn, random, repeat, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { land } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import type { levelMap123 } from './map';

const SECONDS = { falls: 0.4, presses: 1.5 };
/** Where leaves lie in the basket, from its middle. */
const IN_BASKET = { x: 84, y: 40, deep: 22 };
/** As far around the turner leaves jump. */
const REACH = 110;
/** Where they lie in the pan, from its middle. */
const HALF = { x: 190, y: 44 };

const within = (half: number, place: number): number => Math.max(-half, Math.min(half, place));
const around = (half: number): number => (random() * 2 - 1) * half;

/** It falls, and the basket is there. */
export function snip(shoot: Node, scissors: Node, { basket }: levelMap123): number {
  Lite.audio?.playAudio('剪刀');
  scissors.need('look').run(to(0.05, { scaleY: 0.82 }), to(0.07, { scaleY: 1 }));
  basket.stopActions();
  basket.run(to(0.25, { x: shoot.x }, sineOut));
  const arrive = (): void =>
    land(shoot, () => {
      shoot.moveInto(basket);
      Object.assign(shoot, { x: around(IN_BASKET.x), y: IN_BASKET.y + around(IN_BASKET.deep), scale: 0.8, angle: around(70) });
    });
  shoot.zIndex = 1;
  shoot.run(to(SECONDS.falls, { y: basket.y + IN_BASKET.y + 40, angle: around(160) }, easeIn(1.6)), call(arrive));
  return SECONDS.falls + 0.4;
}

/** Green turns to olive, and olive to black; what the turner touches jumps. */
export function toss(share: number, map: levelMap123): void {
  const { roleNode, lastTip } = map;
  map.flare(share);
  const looks = [roleNode.need('炒青'), roleNode.need('炒黑')];
  for (const [index, look] of looks.entries()) {
    const part = Math.min(1, Math.max(0, share * 2 - index));
    Object.assign(look, { active: part > 0, opacity: part * 255 });
  }
  const pan = roleNode.need('茶节点');
  const tip = pan.toLocal(lastTip);
  // Before the rim, too, it moves what lies nearest.
  const [x, y] = [within(HALF.x, tip.x), within(HALF.y, tip.y)];
  const shows = share > 0.75 ? 'leafDark' : share > 0.35 ? 'leafFried' : 'leafDried';
  for (const leaf of pan.children) {
    if (leaf.opacity < 255 || Math.hypot(leaf.x - x, leaf.y - y) > REACH) continue;
    showPicture(leaf, shows);
    const place = { x: within(HALF.x, leaf.x + around(50)), y: within(HALF.y, leaf.y + around(20)) };
    leaf.opacity = 254;
    leaf.run(
      by(0.1, { y: 34, angle: around(90) }, sineOut),
      to(0.12, place, easeIn(2)),
      call(() => (leaf.opacity = 255)),
    );
  }
}

/** Stone is heavy: once makes a cake, twice makes a good one. */
export function press(mould: Node, tool: Node): number {
  const [leaves, rough, cake, stone] = ['叶', '茶饼1', '茶饼2', '石碾'].map((name) => mould.need(name)) as [Node, Node, Node, Node];
  const [before, after] = rough.active ? [rough, cake] : [leaves, rough];
  tool.opacity = 0;
  Object.assign(stone, { active: true, y: 210 });
  const landed = (): void => {
    Lite.audio?.playAudio('盖章');
    before.active = false;
    after.active = true;
    mould.run(to(0.05, { scaleY: 0.94 }), to(0.2, { scaleY: 1 }, backOut));
  };
  stone.run(
    by(0.6, { y: 70 }, sineOut),
    by(0.2, { y: -170 }, easeIn(2)),
    call(landed),
    repeat(2, by(0.08, { angle: 4 }), by(0.08, { angle: -4 })),
    by(0.25, { y: 170 }),
    call(() => {
      stone.active = false;
      tool.opacity = 255;
    }),
  );
  return SECONDS.presses;
}

/** Curled up they lie at the bottom, and in the hot water each remembers what it was. */
export function openUp(leaves: readonly Node[]): void {
  for (const [index, leaf] of leaves.entries()) {
    const [curled, open] = [leaf.need('curled'), leaf.need('open')];
    const after = 0.2 + index * 0.12;
    const up = 30 + ((index * 53) % 150);
    // The glass is wider above.
    leaf.run(wait(after), by(1.2, { x: (leaf.x * up) / 160 + around(16), y: up, angle: around(50) }, sineOut));
    Object.assign(open, { active: true, scaleX: 0.3, scaleY: 0.1, opacity: 0 });
    open.run(wait(after + 0.4), to(0.9, { scaleX: 1, scaleY: 1, opacity: 255 }, backOut));
    curled.run(wait(after + 0.5), to(0.4, { opacity: 0 }));
  }
}
