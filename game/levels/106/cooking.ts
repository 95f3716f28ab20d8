import { by, repeat, sineInOut, type Node } from '../../../engine';
import { loop } from '../../core/audio/loop';
import { becomes } from '../../gameform/level/changes';
import { heat } from '../../gameform/kitchen/stove';
import { reveal } from '../../gameform/level/moves';
import { comeOver } from '../../gameform/tools/come-over';
import type { levelMap106 } from './map';

/** What is cooked in the soup, in any order. */
export const dishes = ['腐竹盘', '花生米盘', '豆角盘', '酸笋盘', '白菜盘'];

const SECONDS = { beats: 3.2, fries: 2, boils: 5, simmers: 6 };

/** So far its wires stand above the middle of the eggs. */
const WIRES = 20;

/** The whisk goes into the bowl, wherever it has touched that, and round in there by itself. */
export function beat(bowl: Node, whisk: Node, map: levelMap106): number {
  comeOver(whisk, bowl.need('yolks').worldPosition, [0, WIRES]);
  becomes(bowl.need('yolks'), bowl.need('load'), SECONDS.beats);
  loop(whisk, '打蛋');
  whisk.need('look').run(map.whirls(SECONDS.beats));
  map.scheduleOnce(() => map.beaten(whisk), SECONDS.beats);
  return SECONDS.beats;
}

/** In boiling soup nothing lies still. */
function bob(things: readonly Node[], seconds: number): void {
  for (const [index, thing] of things.entries()) {
    const beat = 0.2 + (index % 3) * 0.04;
    const up = { y: 8, angle: index % 2 ? 5 : -5 };
    const down = { y: -up.y, angle: -up.angle };
    thing.run(repeat(Math.floor(seconds / beat / 2), by(beat, up, sineInOut), by(beat, down, sineInOut)));
  }
}

export function fry(stove: Node, _: Node, map: levelMap106): number {
  const pot = heat(stove, map, '油炸食物', SECONDS.fries);
  becomes(pot.need('蛋'), pot.need('炸蛋'), SECONDS.fries);
  return SECONDS.fries;
}

export function boil(stove: Node, _: Node, map: levelMap106): number {
  const pot = heat(stove, map, '水煮', SECONDS.boils);
  becomes(pot.need('米粉盘'), pot.need('米粉1'), SECONDS.boils);
  becomes(pot.need('水'), pot.need('白汤'), SECONDS.boils);
  return SECONDS.boils;
}

export function simmer(stove: Node, _: Node, map: levelMap106): number {
  const pot = heat(stove, map, '水煮', SECONDS.simmers);
  bob([...dishes.map((dish) => pot.need(dish).children[0]!), pot.need('米粉1')], SECONDS.simmers);
  map.scheduleOnce(() => reveal(pot.need('reqi'), 1), SECONDS.simmers / 2);
  return SECONDS.simmers;
}
