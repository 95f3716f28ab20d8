import type { Play, Player } from '../../../player/player';
import { CELL } from './snacks';

/** Each thing, how often it is turned, and the cells between which its middle comes. */
const PACKED = [
  ['dango', 0, 1, 3],
  ['spoon', 1, 1.5, 0],
  ['tusiCombo', 0, 0.5, 1.5],
  ['berries', 0, 2.5, 1.5],
  ['riceBalls', 0, 3.5, 1],
  ['juice', 0, 4, 2.5],
  ['chuiPhone', 2, 4.5, 1],
  ['egg', 0, 3, 3],
  ['egg', 0, 5, 3],
] as const;

/** Brings something onto something else; the hint shows it on its way. */
async function bring({ press, slide, lift, wait, look, moment }: Player, thing: string, target: string, seconds: number): Promise<void> {
  const { x, y } = look(target).worldPosition;
  await press(look(thing).worldPosition);
  await slide({ x: x + 60, y: y + 30 });
  moment(target);
  await lift();
  await wait(seconds);
}

export const win: Play = async (player) => {
  const { drag, tap, wait, look, childrenOf, moment } = player;
  await bring(player, 'suannai', 'tusiCombo', 2.2);
  await bring(player, 'ham', 'biscuit', 1.6);
  await drag('biscuit').onto('tusiCombo');
  await wait(0.5);
  await bring(player, 'ham', 'chuiPhone', 1.6);
  const packed = new Set<unknown>();
  for (const [name, turns, column, row] of PACKED) {
    const snack = childrenOf('showItemNode').find((node) => node.name === name && !packed.has(node))!;
    packed.add(snack);
    for (let turn = 0; turn < turns; turn++) {
      await tap(snack);
      await wait(0.3);
    }
    const corner = look('cell00');
    await drag(snack).to(corner.toWorld({ x: column * CELL, y: -row * CELL }));
    await wait(0.3);
    if (name === 'chuiPhone') moment('lunchBox');
  }
  await wait(3.2);
};

/** The phone first. */
export const lose: Play = async (player) => {
  await bring(player, 'ham', 'chuiPhone', 3.6);
};
