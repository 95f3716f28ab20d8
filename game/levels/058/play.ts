import type { Play } from '../../../player/player';
import type { levelMap58 } from './map';

export const win: Play = async (player) => {
  const { tap, follow, take, wait, lift, moment, level, drag } = player;
  const map = level() as levelMap58;
  await tap('compact');
  await wait(0.8);
  await carryPieces(player, map);
  moment();
  await lift();
  await follow();
  await wait(0.6);
  moment();
  await tap('shell');
  await follow({ until: ({ tool }) => tool === '打磨机' });
  await wait(2);
  // From the nearer one to the farther one: the crusher sets to work wherever it passes.
  for (const { node } of [...map.jars].reverse()) {
    const moveTip = await take('打磨机');
    await moveTip(node);
    await lift();
    await wait(2);
    moment();
    await wait(4);
  }
  for (const [index, { node }] of map.jars.entries()) {
    await drag(node).onto(map.pans[index]!);
    await wait(0.9);
    moment();
    await wait(1.5);
  }
  for (const pan of [...map.pans]) {
    const moveTip = await take('印章');
    await moveTip(pan);
    await lift();
    await wait(1.3);
    moment();
    await wait(1.6);
  }
  await wait(1);
  await follow();
  await wait(2);
  for (const [index, pan] of map.ironPlaste.children.entries()) await drag(pan).onto(map.downshell.children[index]!);
  // Photographs show who looks into the mirror.
  await wait(2.4);
};

/** What the tweezers pass on their way is as good as any. */
async function carryPieces({ take, look }: Parameters<Play>[0], map: levelMap58): Promise<void> {
  const step = map.progress.due[0]!;
  const moveTip = await take('镊子');
  const held = () => look('镊子').children.find(({ name }) => name.startsWith('item'));
  for (const piece of map.parts.of(step)) {
    while (!map.progress.isFinished(step, piece)) {
      await moveTip(piece);
      await moveTip(map.jars[held()!.name.endsWith('left') ? 0 : 1]!.node);
    }
  }
}

/** The brush before its turn, twice; right after a slip another one costs nothing. */
export const lose: Play = async ({ tap, wait, giveUp }) => {
  await tap('compact');
  await wait(0.8);
  await tap('刷子');
  await tap('刷子');
  await wait(2.5);
  await tap('刷子');
  await giveUp();
};
