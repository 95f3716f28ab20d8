import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { levelItem58contain } from './jar';

/** How far above what they work on the fingers hold them. */
const GRIP = { 打磨机: 102, 印章: 107 };
const pressing = Object.keys(GRIP);
const jars = ['透明容器_1', '透明容器_2'] as const;
const isPiece = ({ name }: Node): boolean => name.startsWith('item');

export const win: Play = async (player) => {
  const { tap, drag, follow, wait, moment, look, childrenOf, middleOf, press, slide, lift } = player;
  const use = (tool: keyof typeof GRIP, place: Node): Promise<void> => {
    const { x, y } = middleOf(place);
    return drag(tool).to({ x, y: y + GRIP[tool] });
  };
  moment();
  await tap('compact');
  await wait(0.8);
  await carryPieces(player);
  await follow();
  await wait(0.6);
  moment();
  await tap('shell');
  await wait(0.5);
  // The other sides are washed like the first one.
  await follow({ shows: ({ tool }) => tool === '清理液', until: ({ tool = '' }) => pressing.includes(tool) });
  await wait(2);
  // From the nearer jar to the farther one: the crusher sets to work wherever it passes.
  for (const jar of [...jars].reverse()) {
    await use('打磨机', look(jar));
    await wait(4.4);
    if (jar === jars[1]) moment();
    await wait(1.6);
  }
  const pans = childrenOf('press').filter(({ name }) => name === 'iron');
  for (const [index, pan] of pans.entries()) {
    await drag(jars[index]!).onto(pan);
    await wait(0.9);
    if (index === 0) moment();
    await wait(1.5);
  }
  for (const [index, pan] of pans.entries()) {
    await use('印章', pan);
    await wait(1.6);
    if (index === 0) moment();
    await wait(1.6);
  }
  await wait(1);
  await follow();
  await wait(2);
  for (const pan of childrenOf('repaired/ironPlaste')) {
    const place = childrenOf('downshell').find(({ lock }) => !lock);
    if (!place || pan.tss?.isPutOver) continue;
    const { x, y } = middleOf(place);
    await press(middleOf(pan));
    await slide({ x: x + 50, y: y + 30 });
    if (pan === pans[1]) moment();
    await slide({ x, y });
    await lift();
  }
  // Photographs show who looks into the mirror.
  await wait(2.4);
};

/** What the tweezers pass on their way is as good as any. */
async function carryPieces({ take, lift, look, childrenOf, moment }: Player): Promise<void> {
  const left = (): Node[] => childrenOf('open').filter(isPiece);
  if (left().length === 0) return;
  const moveTip = await take('镊子');
  for (let tries = 0; tries < 20 && left().length > 0; tries++) {
    await moveTip(left()[0]!);
    const piece = look('镊子').children.find(isPiece);
    const near = piece?.name.endsWith('left') ? jars : [...jars].reverse();
    const jar = near.find((name) => piece && look(name).getComponent(levelItem58contain)!.takes(piece));
    if (jar) await moveTip(jar);
    if (tries === 2) moment();
  }
  await lift();
}

/** The brush before its turn, right after which another slip costs nothing. Then a piece over the jar of the other colour. */
export const lose: Play = async ({ tap, wait, take, giveUp }) => {
  await tap('compact');
  await wait(0.8);
  await tap('刷子');
  await tap('刷子');
  await wait(2.5);
  const moveTip = await take('镊子');
  for (const place of ['item2_right', jars[1], 'item5_right', jars[0]]) await moveTip(place);
  await giveUp();
};
