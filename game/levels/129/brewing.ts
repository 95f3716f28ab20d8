import { backOut, by, call, change, easeIn, hide, repeat, sineOut, Sprite, to, together, wait, type Node } from '../../../engine';
import { hush, loop, playOn } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import { becomes } from '../../gameform/level/changes';
import { fade, liftOff, reveal } from '../../gameform/level/moves';
import type { levelMap129 } from './map';

const SECONDS = { swells: 2.5, flares: 2.4, steams: 7, covers: 2, day: 0.8, sinks: 1.5, pours: 2.3 };
const LADLES = 3;

/** In the water they grow fat. */
export function soak(water: Node): number {
  const vat = water.parent!;
  Lite.audio?.playAudio('戴美瞳');
  becomes(vat.need('黄豆1'), vat.need('黄豆2'), SECONDS.swells);
  return SECONDS.swells;
}

/** The lid rattles, and rattles more, and then nobody holds it any more. */
export function steam(place: Node, lid: Node, map: levelMap129): number {
  const { roleNode } = map;
  const cover = place.need('锅盖');
  lid.opacity = 0;
  cover.active = true;
  Lite.audio?.playAudio('物品吸附音效');
  playOn(roleNode, '火焰');
  map.scheduleOnce(() => loop(cover, '蒸汽'), SECONDS.flares);
  reveal(roleNode.need('anim1'), 0.4);
  reveal(roleNode.need('anim2'), 1);
  becomes(roleNode.need('黄豆2ticket'), roleNode.need('黄豆3'), 2);
  const shake = (angle: number, seconds: number) => [to(seconds, { angle }), to(seconds * 2, { angle: -angle }), to(seconds, { angle: 0 })];
  cover.run(
    wait(1),
    call(() => loop(cover, '抖动')),
    repeat(2, ...shake(4, 0.2), wait(0.2)),
    repeat(6, ...shake(8, 0.05)),
    by(0.06, { y: 110 }),
    by(0.1, { y: -110 }),
    repeat(3, ...shake(9, 0.05)),
    call(() => hush(cover, '抖动')),
    together(by(0.3, { y: 900 }, sineOut), by(0.3, { angle: 160 })),
    to(0, { x: 380 }),
    together(by(1, { y: -1700 }, easeIn(2)), by(1, { angle: 300 })),
    call(() => Lite.audio?.playAudio('掉落')),
  );
  return SECONDS.steams;
}

/** All that lies on the tray goes round with the hands. */
export function turn(share: number, { roleNode }: levelMap129): void {
  roleNode.need('盘').angle = Math.sin(share * 30) * 2.5 * (1 - share);
}

/** No salt to be seen any more: the jar gets its hat, and stands in the sun. */
export function stirred(vat: Node, paddle: Node): number {
  const hat = vat.parent!.need('盖子');
  paddle.run(to(0.3, { opacity: 0 }));
  hat.active = true;
  hat.y += 500;
  hat.run(by(0.6, { y: -500 }, easeIn(2)), to(0.06, { scaleY: 0.9 }), to(0.2, { scaleY: 1 }, backOut));
  return SECONDS.covers;
}

/** Three nights, and each is a season. Then the hat comes off. */
export function daysGoBy(_: Node, __: Node, { nights, question, roleNode }: levelMap129): number {
  fade(question, 0.2);
  const days = nights.need('days').children;
  nights.active = true;
  nights.need('night').run(repeat(days.length, to(SECONDS.day * 0.4, { opacity: 150 }), to(SECONDS.day * 0.6, { opacity: 0 })));
  for (const [index, day] of days.entries()) {
    const last = index === days.length - 1;
    Object.assign(day, { active: true, opacity: 0, scale: 0.7 });
    day.run(
      wait(index * SECONDS.day),
      to(0.2, { opacity: 255, scale: 1 }, backOut),
      wait(last ? 1 : SECONDS.day - 0.35),
      to(0.15, { opacity: 0 }),
    );
  }
  const seconds = days.length * SECONDS.day;
  liftOff(roleNode.need('盖子'), { after: seconds });
  return seconds + 0.5;
}

/** Down into the mash, and what is clear and dark runs into it. */
export function sink(place: Node, basket: Node): number {
  const [strainer, sauce, rim] = ['篓子', '酱油', 'rim'].map((name) => place.need(name)) as [Node, Node, Node];
  basket.opacity = 0;
  strainer.active = true;
  strainer.y += 150;
  strainer.run(
    by(SECONDS.sinks * 0.6, { y: -150 }),
    call(() => {
      strainer.active = false;
      rim.active = true;
    }),
  );
  Lite.audio?.playAudio('水');
  Object.assign(sauce, { active: true, scale: 0 });
  sauce.run(wait(SECONDS.sinks * 0.6), to(SECONDS.sinks * 0.4, { scale: 1 }, sineOut));
  return SECONDS.sinks;
}

/** One ladle after the other: what would be poured in on top of it would run over. */
export const takesMore = (bottle: Node): boolean => !bottle.need('stream').active;

/** It runs in through the neck, and the bottle fills. */
export function ladle(bottle: Node, _: Node, map: levelMap129): number {
  const [sauce, stream] = [bottle.need('sauce'), bottle.need('stream')];
  const sprite = sauce.getComponent(Sprite)!;
  const full = sauce.active ? sprite.fillRange : 0;
  const ladles = Math.round(full * LADLES) + 1;
  sauce.active = true;
  Lite.audio?.playAudio('倒溶液');
  Object.assign(stream, { active: true, opacity: 255, scaleY: 0 });
  stream.run(to(0.25, { scaleY: 1 }, easeIn(2)), wait(SECONDS.pours - 0.5), to(0.25, { opacity: 0 }), hide);
  sauce.run(change(SECONDS.pours, full, ladles / LADLES, (part) => (sprite.fillRange = part)));
  return ladles === LADLES ? map.endAfter(SECONDS.pours) : SECONDS.pours;
}
