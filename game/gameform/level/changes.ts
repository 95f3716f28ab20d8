import { backOut, by, call, change, easeIn, frames, hide, sineOut, Sprite, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';

/*
 * Words for a thing that becomes another one before the player's eyes.
 */

/** What takes its place: a node that was hidden, or a change of the thing itself, such as another picture. */
export type Other = Node | (() => void);

const fast = easeIn(2);

/** Turns over like a card: from its edge on, the other side is seen. */
export function turnOver(node: Node, other: Other, seconds = 0.4): void {
  const half = seconds / 2;
  const front = node.scaleX;
  const swap = (): void => {
    node.scaleX = front;
    const back = typeof other === 'function' ? node : other;
    if (typeof other === 'function') other();
    else Object.assign(node, { active: false });
    back.active = true;
    const { scaleX, scaleY } = back;
    back.scaleX = 0;
    back.run(to(half, { scaleX }, sineOut), to(0.07, { scaleY: scaleY * 0.93 }), to(0.2, { scaleY }, backOut));
  };
  node.run(to(half, { scaleX: 0 }, fast), call(swap));
}

/** A box, bag or book, the first of the open things, falls shut over what is in it, is squeezed a little and hops. It can be taken at once. */
export function shut(open: Node | readonly Node[], closed: Node): void {
  const { opacity, scaleX, scaleY } = closed;
  const [box] = [open].flat();
  const wider = box!.width > 0 ? (box!.width * box!.scaleX) / closed.width : scaleX;
  Object.assign(closed, { active: true, opacity: 0, scaleX: wider, scaleY: scaleY * 1.25 });
  closed.run(to(0.08, { opacity }));
  closed.run(
    to(0.15, { scaleX: scaleX * 1.05, scaleY: scaleY * 0.86 }, fast),
    to(0.1, { scaleX: scaleX * 0.97, scaleY: scaleY * 1.05 }, sineOut),
    to(0.2, { scaleX, scaleY }, backOut),
  );
  closed.run(wait(0.22), by(0.12, { y: 26 }, sineOut), by(0.12, { y: -26 }, fast));
  for (const node of [open].flat()) node.run(wait(0.12), hide);
}

/** One lamp after the other, each with a little start. */
export function lightUp(lamps: readonly Node[], every = 0.14): void {
  for (const [index, lamp] of lamps.entries()) {
    const { opacity } = lamp;
    Object.assign(lamp, { opacity: 0, active: true });
    lamp.run(wait(index * every), to(0.06, { opacity }), to(0.07, { opacity: opacity * 0.4 }), to(0.12, { opacity }));
  }
}

/** Raw turns into fried, grey into white: the one shows through the other, and nothing behind them does. */
export function becomes(before: Node, after: Node, seconds = 1): void {
  const { opacity } = after;
  Object.assign(after, { opacity: 0, active: true });
  after.run(
    to(seconds, { opacity }),
    call(() => (before.active = false)),
  );
}

/**
 * A vessel fills. A plain liquid, `fill: 'up'` in its scene, is uncovered from the bottom; one with a surface of its own
 * rises behind the mask that it lies in, from a vessel's bottom that may be narrower.
 */
export function rise(liquid: Node, seconds = 1, { bottom = 1 } = {}): void {
  const sprite = liquid.getComponent(Sprite);
  Object.assign(liquid, { active: true, opacity: 255 });
  if (sprite?.type === 'filled') liquid.run(change(seconds, 0, 1, (part) => (sprite.fillRange = part)));
  else {
    const { y, scaleX } = liquid;
    Object.assign(liquid, { y: y - liquid.height, scaleX: scaleX * bottom });
    liquid.run(to(seconds, { y, scaleX }));
  }
}

/** At once: for what happens behind something, or is as small as a bite. */
export function showPicture(node: Node, name: string): void {
  node.getComponent(Sprite)!.frame = frames.get(name, levelBundle(Lite.myGame.currentLevelId));
}
