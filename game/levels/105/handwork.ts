import { backOut, by, call, easeIn, hide, sineInOut, to, wait, type Node } from '../../../engine';
import { Common } from '../../core/common/common';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { soakIn } from '../../gameform/care/skin';
import { Gripped } from './gripped';
import type { levelMap105 } from './map';
import { leftovers } from './places';

const SUCKS = 2;

/** It is washed off, and swims in what collects below. */
export function rinse(piece: Node, _hose: Node, map: levelMap105): void {
  map.rinsed += 1;
  map.fill(map.rinsed / leftovers.length, 0.5);
  const place = { x: Common.randomNumBoth(-200, 200), y: Common.randomNumBoth(-190, -120) };
  piece.run(to(0.7, { ...place, angle: piece.angle + Common.randomNumBoth(360, 540) }, sineInOut));
}

export function suckUp(pool: Node, tube: Node, map: levelMap105): number {
  loop(tube, '吸管');
  map.fill(0, SUCKS);
  const end = pool.parent!.toLocal(tube.need('trigger').worldPosition);
  for (const [index, piece] of map.leftovers.children.entries())
    piece.run(wait(index * 0.15), to(SUCKS / 3, { x: end.x, y: end.y, scale: 0.15, angle: piece.angle + 200 }, easeIn(2)), hide);
  tube.run(
    ...[6, -6, 6, -6, 4, 0].map((angle) => to(SUCKS / 6, { angle })),
    call(() => hush(tube)),
  );
  return SUCKS;
}

export function knockLoose(lump: Node): void {
  const some = (): number => Common.randomNumBoth(26, 42) * (Common.randomNumBoth(0, 1) || -1);
  lump.run(by(0.2, { x: some(), y: some() * 0.8, angle: some() }));
}

/** The lodger goes along in the tweezers, and its den closes. The left one was the plug: water comes back. */
export function pull(den: Node, tweezers: Node, map: levelMap105): void {
  Lite.audio?.playAudio('戴美瞳');
  den.need('stone').addComponent(Gripped).by(tweezers, map.view);
  den.run(to(0.25, { scale: 1.2 }, backOut), to(0.5, { scale: 0.5, opacity: 0 }, sineInOut), hide);
  if (den.x < 0) map.fill(1, 2);
}

export const soothe = soakIn('溃疡');
