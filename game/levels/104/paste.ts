import { backOut, by, call, easeIn, repeat, sineOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { heat } from '../../gameform/kitchen/stove';
import { gleamOver } from '../../gameform/items/feedback';
import { becomes } from '../../gameform/level/changes';
import { fade, reveal } from '../../gameform/level/moves';
import { comeOver } from '../../gameform/tools/come-over';
import type { levelMap104 } from './map';

const SECONDS = { cuts: 1.7, boils: 5, settles: 0.5, stamps: 1.1 };
/** How full a bowl looks after the first of three spoons, and how much more after each. */
const FULL = { first: 0.56, more: 0.22 };

export function cut(mark: Node, knife: Node, { joint, stem }: levelMap104): number {
  comeOver(knife, mark.worldPosition);
  Lite.audio?.playAudio('切菜');
  knife.need('look').run(repeat(3, by(0.3, { y: 30 }, sineOut), by(0.1, { y: -30 }, easeIn(2))));
  for (const one of [mark, joint]) fade(one, 0.8);
  stem.run(wait(1.2), by(0.25, { x: 22 }, backOut));
  return SECONDS.cuts;
}

export function boil(stove: Node, _: Node, map: levelMap104): number {
  const pot = heat(stove, map, '沸腾', SECONDS.boils, '开关');
  becomes(pot.need('放蓖麻油_2'), pot.need('搅和搅和'), SECONDS.boils);
  const steam = pot.need('reqi');
  reveal(steam, SECONDS.boils / 2);
  map.scheduleOnce(() => fade(steam, 1), SECONDS.boils);
  for (const herb of ['放藜芦_3', '放干姜_4', '放桃仁_5']) fade(pot.need(herb), SECONDS.boils);
  return SECONDS.boils + SECONDS.settles;
}

function fillUp(content: Node): void {
  const scale = content.active ? content.scale + FULL.more : FULL.first;
  if (!content.active) Object.assign(content, { active: true, scale: 0.3 });
  content.run(to(0.25, { scale }, backOut));
}

export const ladle = (bowl: Node): void => fillUp(bowl.need('oil'));

export const scoop = (bowl: Node): void => fillUp(bowl.need('paste'));

/** So much for the spoon: it can be let go. */
export const stirred = (_: Node, __: Node, { roleNode }: levelMap104): void => gleamOver(roleNode.need('臼/藕丝搅和搅和'));

/** The silk goes into the red, and the red grows smooth: `share` of it by now. */
export function pound(mortar: Node, share: number): void {
  Lite.audio?.playAudio('捶打');
  const smooth = mortar.need('加藕丝后砸');
  Object.assign(smooth, { active: true, opacity: share * 255 });
  if (share === 1) gleamOver(smooth);
  mortar.need('places/藕丝').opacity = 255 * (1 - share);
  mortar.run(to(0.05, { scaleY: 0.96 }), to(0.2, { scaleY: 1 }, backOut));
}

/** Pressed down for a moment: what comes of it is seen when the stone is lifted. */
export function stamp(place: Node, seal: Node): number {
  const print = place.need('print');
  const press = (): void => {
    Lite.audio?.playAudio('盖章');
    Object.assign(print, { active: true });
    place.need('frame').active = false;
  };
  comeOver(seal, place.worldPosition, [0, -40]);
  seal.need('load').active = false;
  seal.need('look').run(by(0.2, { y: 30 }, sineOut), by(0.1, { y: -40 }, easeIn(2)), call(press), wait(0.35), by(0.1, { y: 10 }));
  // Off the print, so that it is seen.
  seal.run(wait(0.65), by(0.3, { y: 140 }, sineOut));
  place.run(
    wait(SECONDS.stamps - 0.4),
    call(() => gleamOver(print)),
  );
  return SECONDS.stamps;
}
