import { backOut, by, call, easeIn, hide, repeat, sineOut, to, wait, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { land } from '../../gameform/items/feedback';
import { centreIn, type Fit } from '../../gameform/items/fits';
import { fade, reveal } from '../../gameform/level/moves';
import { comeOver } from '../../gameform/tools/come-over';
import type { levelMap102 } from './map';
import { onTile } from './places';

const SECONDS = { chops: 1.5, opens: 1, looks: 0.5, kindles: 0.8, roasts: 6 };

/** Three strokes, and the chamber lies open. */
export function chop(mark: Node, knife: Node, { roleNode, stalk }: levelMap102): number {
  comeOver(knife, mark.worldPosition);
  const shell = roleNode.need('竹子2');
  const stroke = [
    by(0.3, { y: 60, angle: -18 }, sineOut),
    by(0.1, { y: -60, angle: 18 }, easeIn(2)),
    call(() => {
      Lite.audio?.playAudio('砍竹子');
      for (const part of [stalk, shell]) part.run(by(0.03, { y: -7 }), by(0.12, { y: 7 }, backOut));
    }),
    by(0.05, { y: 6 }),
    by(0.05, { y: -6 }),
  ];
  knife.need('look').run(repeat(3, ...stroke));
  // A third of it with each.
  for (const [index, opacity] of [170, 85, 0].entries()) mark.run(wait(0.4 + index * 0.5), to(0.05, { opacity }));
  shell.run(wait(SECONDS.chops), by(SECONDS.opens, { y: 760, angle: -45 }, easeIn(1.6)), hide);
  return SECONDS.chops + SECONDS.opens + SECONDS.looks;
}

export const complain = (): void => void Lite.audio?.playAudio('吱吱');

/** Each gets a place of its own on the leaf. Some complain. */
export function lay(grub: Node, target: Node): void {
  const bed = target.parent!.need('chongNode');
  const { at, angle } = onTile[bed.children.length]!;
  if (bed.children.length % 2) complain();
  land(grub, () => {
    grub.moveInto(bed);
    Object.assign(grub, { x: at[0], y: at[1], angle, scale: 1, zIndex: 0 });
  });
}

/** Let go anywhere over the sticks, or over the fire, it goes to the nearest one with room, however high that is. */
export const inColumns: Fit = (thing, place) => {
  const all = place.parent!;
  const aside = (one: Node): number => Math.abs(one.worldPosition.x - thing.worldPosition.x);
  return centreIn()(thing, all) && all.children.every((other) => other.lock || aside(other) >= aside(place));
};

export function kindle(logs: Node, match: Node, { roleNode }: levelMap102): number {
  const fire = roleNode.need('锅/anim');
  Lite.audio?.playAudio('点火');
  fire.active = true;
  fire.scale = 0.2;
  fire.run(to(SECONDS.kindles, { scale: 1 }, sineOut));
  fade(roleNode.need('火柴盒'), 0.3);
  fade(match.need('load'), 0.3);
  loop(logs, '燃烧');
  return SECONDS.kindles;
}

/** It turns golden by and by, while the next one is still on its way. */
export function roast(kebab: Node): void {
  loop(kebab.parent!, '烤肉');
  kebab.need('1').run(to(SECONDS.roasts, { opacity: 255 }));
  const smoke = kebab.parent!.parent!.need('油');
  if (!smoke.active) reveal(smoke, 0.5);
}
