import { backOut, by, call, easeIn, hide, repeat, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import { fade, lower, reveal } from '../../gameform/level/moves';
import type { levelMap120 } from './map';

const SECONDS = { pounces: 2, basket: 3.1, falls: 4, drops: 0.9 };

/** Somebody has no patience with socks. What is left of them falls into a basket. */
export function scratch({ paw, basket, roleNode }: levelMap120): void {
  const { children } = roleNode.need('stockings');
  const tear = (): void => {
    Lite.audio?.playAudio('愤怒猫叫');
    for (const stocking of children) {
      showPicture(stocking, 'tornStocking');
      stocking.run(to(0.08, { angle: -14 }), to(0.12, { angle: 9 }), to(0.12, { angle: -4 }), to(0.1, { angle: 0 }));
    }
  };
  const drop = (stocking: Node): void => void stocking.run(to(0.4, { x: stocking.x * 0.4, y: -140, scale: 0.4 }, easeIn(2)), hide);
  const fill = (): void => {
    showPicture(basket, 'fullBasket');
    basket.run(to(0.08, { scaleY: 0.92 }), to(0.2, { scaleY: 1 }, backOut));
  };
  paw.active = true;
  paw.run(
    wait(SECONDS.pounces),
    to(0.2, { x: 490 }, sineOut),
    call(tear),
    by(0.16, { y: -190, angle: 10 }, easeIn(2)),
    wait(0.2),
    to(0.3, { x: 1400 }),
    hide,
  );
  lower(basket, { seconds: 0.6, after: SECONDS.basket });
  roleNode.run(
    wait(SECONDS.falls),
    call(() => children.forEach(drop)),
    wait(0.4),
    call(fill),
  );
}

/** At both marks; then the ends fall off, and a tube of silk is left. */
export function snip(mark: Node, scissors: Node, { stocking }: levelMap120): number {
  Lite.audio?.playAudio('剪刀');
  scissors.need('look').run(repeat(2, to(0.07, { scaleY: 0.84 }), to(0.07, { scaleY: 1 })));
  fade(mark, 0.2);
  const isTop = mark.name === 'jian1';
  const end = stocking.need(isTop ? 'top' : 'foot');
  end.run(by(0.2, { x: isTop ? -24 : 24 }), by(SECONDS.drops - 0.2, { y: -500, angle: isTop ? 30 : -30 }, easeIn(2)));
  return SECONDS.drops;
}

/** The leaves give their colour, and steam rises. */
export function brew(tea: Node): void {
  reveal(tea.parent!.need('reqi'), 0.5);
  showPicture(tea.parent!.need('slots/siwadai'), 'bagWet');
}

/** Seconds for which it rocks by itself while it is held, and how often and how far. */
export const SHAKE = 2.8;
const SWINGS = 7;
const SWING = 45;

/** What lay in layers runs together. */
export function mix(_: Node, share: number, { shaker }: levelMap120): void {
  const mixed = shaker.need('奶茶混合');
  Object.assign(mixed, { active: true, opacity: 255 * share });
  shaker.angle = Math.sin(share * SWINGS * 2 * Math.PI) * SWING;
}

/** It only has to be put down. */
export function shaken(_: Node, shaker: Node): void {
  for (const layer of ['茶水', '奶茶分离']) shaker.need(layer).active = false;
  gleamOver(shaker.need('奶茶混合'));
}
