import type { Play, Player } from '../../../player/player';
import { level39Phone } from './old-phone';
import { CARD, fitting, parts } from './parts';

const biscuit = parts.find(({ shows }) => shows === 'biscuit')!.name;

/** Turns the wheel to a part. */
async function turnTo({ look, tap, wait, childrenOf }: Player, name: string): Promise<void> {
  for (let turns = 0; Math.abs(look(`showItemNode/${name}`).y) > 1; turns++) {
    if (turns > childrenOf('showItemNode').length) throw new Error(`the wheel never comes to "${name}"`);
    await tap(look(`showItemNode/${name}`).y > 0 ? 'turnUp' : 'turnDown');
    await wait(0.5);
  }
}

/** Each step only where it is still due. */
async function assemble(player: Player): Promise<void> {
  const { childrenOf, drag, look, lift, middleOf, moment, press, slide, wait } = player;
  const isLeft = (wanted: string) => childrenOf('showItemNode').some(({ name }) => name === wanted);
  for (const { name } of fitting.filter((part) => part.name !== CARD && isLeft(part.name))) {
    await turnTo(player, name);
    const part = look(`showItemNode/${name}`);
    const goal = middleOf(look(`hideItemNode/${name}`));
    await press(middleOf(part));
    await slide({ x: goal.x + 60, y: goal.y - 10 });
    if (name === '2' || name === '8') moment();
    await slide(goal);
    await lift();
    await wait(0.3);
  }
  if (isLeft(biscuit)) {
    await turnTo(player, biscuit);
    await drag(`showItemNode/${biscuit}`).off();
    await wait(0.6);
  }
  if (childrenOf('coverNode').length > 0) await drag('coverNode/手机背').onto(look('hideItemNode/手机背'));
  await wait(0.8);
  if (isLeft(CARD)) await drag(`showItemNode/${CARD}`).onto(`outlines/${CARD}`);
  await wait(5);
  const phone = look('手机');
  if (phone.active) {
    await press(middleOf(phone));
    await slide({ x: middleOf(phone).x + 260, y: middleOf(phone).y });
    moment();
    await lift();
    await drag(phone).off();
  }
  await wait(0.5);
}

export const win: Play = async (player) => {
  const { look, pointAt, tap, wait } = player;
  await assemble(player);
  for (const key of ['btn1', 'btn5', 'btn2'].slice(look('level39Phone').getComponent(level39Phone)!.mStep)) {
    pointAt(key);
    await tap(key);
    await wait(0.5);
  }
  await wait(1.5);
};

/** The red key, while the phone is still locked. */
export const lose: Play = async (player) => {
  await assemble(player);
  await player.tap('btn3');
};
