import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import type { levelMap70 } from './map';
import { CELL } from './snacks';

/** Each thing, the angle at which it fits, and the cells between which its middle comes. */
const PACKED = [
  ['dango', 0, 1, 3],
  ['spoon', 90, 1.5, 0],
  ['tusiCombo', 0, 0.5, 1.5],
  ['berries', 0, 2.5, 1.5],
  ['riceBalls', 0, 3.5, 1],
  ['juice', 0, 4, 2.5],
  ['chuiPhone', 180, 4.5, 1],
  ['egg', 0, 3, 3],
  ['egg', 0, 5, 3],
] as const;

/** Brings something onto something else; the hint shows it on its way. */
async function bring({ press, slide, lift, wait, moment }: Player, thing: Node, target: Node): Promise<void> {
  const { x, y } = target.worldPosition;
  await press(thing.worldPosition);
  await slide({ x: x + 60, y: y + 30 });
  moment(target);
  await lift();
  await wait(2.2);
}

async function pack({ drag, tap, wait, look, level, childrenOf, moment, pointAt }: Player): Promise<void> {
  const packed = new Set<Node>();
  for (const [name, angle, column, row] of PACKED) {
    const snack = childrenOf('showItemNode').find((node) => node.name === name && !packed.has(node));
    // Still in the hand.
    if (!snack) continue;
    packed.add(snack);
    if (name === 'spoon' && snack.angle !== angle) pointAt(snack);
    while (snack.angle % 360 !== angle) {
      await tap(snack);
      await wait(0.3);
    }
    const place = look('cell00').toWorld({ x: column * CELL, y: -row * CELL });
    const { x, y } = snack.worldPosition;
    // There already: whoever only touches it takes it out.
    if (Math.hypot(x - place.x, y - place.y) < CELL / 4) continue;
    await drag(snack).to(place);
    if (level().isSettled) moment('lunchBox');
    await wait(0.3);
  }
}

export const win: Play = async (player) => {
  const { wait, level } = player;
  const map = level() as levelMap70;
  for (let due = map.due; due; due = map.due) await bring(player, ...due);
  // What lies in the way of others is moved itself in time.
  for (let tries = 0; tries < 3 && !map.isSettled; tries++) await pack(player);
  await wait(3.2);
};

/** The phone first, though it is hard. A quick blow is only refused. */
export const lose: Play = async (player) => {
  const { look, press, slide, lift, wait } = player;
  const [hammer, phone] = [look('ham'), look('chuiPhone')];
  await bring(player, hammer, phone);
  await press(hammer.worldPosition);
  await slide(phone.worldPosition);
  await wait(4.5);
  await lift();
};
