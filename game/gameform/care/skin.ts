import { backOut, by, call, frames, hide, sineInOut, Sprite, to, wait, type Easing, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { levelBundle } from '../../core/resource/bundle-names';
import { hop } from '../items/feedback';
import { complete } from '../tools/layer';

/*
 * What tools do to skin. A blackhead has a mark that the needle shows and a plug that comes out; a pimple has a head.
 */
const RISE = 38;
/** Holds on for a while, and gives way all at once. */
const givesWay: Easing = (part) => (part < 0.4 ? part * 0.3 : 0.12 + 0.88 * backOut((part - 0.4) / 0.6));
const WIGGLE = [16, -14, 12, -9, 0];

const markOf = (spot: Node): Node => (spot.child('黑头挤') ?? spot.child('大黑头'))!;
export const isOpen = (spot: Node): boolean => spot.lock === true || markOf(spot).active;

export function open(spot: Node): void {
  const mark = markOf(spot);
  Lite.audio?.playAudio('扎针');
  mark.active = true;
  mark.scale = 0.3;
  mark.run(to(0.25, { scale: 1 }, backOut));
}

/** The plug comes out, is glad to be free, and vanishes; its pore closes. */
export function squeeze(spot: Node): void {
  const plug = spot.find('大黑头油脂/node')!;
  const [before, after] = [plug.child('油脂1')!, plug.child('油脂2')!];
  spot.lock = true;
  Lite.audio?.playAudio('挤大黑头');
  const comeFree = () => {
    before.active = false;
    after.active = true;
    after.run(...WIGGLE.map((angle) => to(0.1, { angle })));
  };
  const closeUp = () => {
    markOf(spot).active = false;
    for (const part of ['pore', 'rim']) spot.child(part)!.run(to(0.4, { scale: 0.6, opacity: 150 }, sineInOut));
  };
  plug.run(by(0.5, { y: RISE }, givesWay), call(comeFree), wait(0.5), call(closeUp), to(0.5, { opacity: 0 }));
}

/** Cream spreads over the rest of its layer, soaks in and leaves the skin glowing. What it heals is gone by then. */
export const soakIn =
  (heals: string) =>
  (layer: Node, from: Point): void => {
    const healed = layer.parent!.children.filter(({ name }) => name === heals);
    complete(layer, from, () => {
      for (const spot of healed) spot.active = false;
      layer.run(to(1, { opacity: 0 }), hide);
      Lite.entity.showEntity('particle', layer.parent!, layer.position);
    });
  };

/** A pimple that has been pressed out is only a pink spot any more. */
export function calmDown(swelling: Node): void {
  const pimple = swelling.parent!.child('痘痘')!;
  Lite.audio?.playAudio('挤大黑头');
  const calm = frames.get('texture/挤完的痘', levelBundle(Lite.myGame.currentLevelId));
  swelling.run(to(1, { opacity: 0 }));
  markOf(pimple).active = false;
  if (calm) pimple.getComponent(Sprite)!.frame = calm;
  hop(pimple, 24);
}
