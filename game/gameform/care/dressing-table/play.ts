import type { Node, Point } from '../../../../engine';
import { namedIn } from '../../course/parts';
import type { Play, Player } from '../../../../player/player';

const partsOf = ({ look }: Player, name: string): readonly Node[] => namedIn(look('roleNode'), name);

/** Lifts a tool. The answer moves its tip, not the finger, to a point. */
async function lift({ press, slide, middleOf, look }: Player, name: string): Promise<(point: Point) => Promise<void>> {
  const tool = look(`tools/${name}`);
  const tip = tool.child('trigger')!;
  const finger = middleOf(tool);
  await press(finger);
  await slide(finger);
  const { x, y } = tip.worldPosition;
  return (point) => slide({ x: point.x - x + finger.x, y: point.y - y + finger.y });
}

/** One piece after the other. */
async function put(player: Player, name: string, halfway?: () => void): Promise<void> {
  const places = partsOf(player, name);
  for (const place of places) {
    const moveTip = await lift(player, name);
    await moveTip(player.middleOf(place));
    if (place === places[1]) halfway?.();
    await player.lift();
    await player.wait(0.3);
  }
}

async function drip(player: Player, bottle: string, drops: string, halfway?: () => void): Promise<void> {
  const moveTip = await lift(player, bottle);
  for (const drop of partsOf(player, drops)) await moveTip(player.middleOf(drop));
  halfway?.();
  await player.lift();
}

/** Into the colour first, and then over its layer. */
async function dip(player: Player, brush: string, colour: string, layer: string, halfway?: () => void): Promise<void> {
  const { x, y, width, height } = player.look(layer).worldBox;
  const pan = player.middleOf(player.look(`boxNode/${brush}/${colour}`));
  const moveTip = await lift(player, brush);
  await moveTip(pan);
  await player.wait(0.2);
  for (let row = 0; row <= height; row += 15) {
    await moveTip({ x: x + width, y: y + row });
    await moveTip({ x, y: y + row });
  }
  halfway?.();
  await player.lift();
}

export const makeUp: Play = async (player) => {
  const { sweep, wait, moment, pointAt } = player;
  const paint = (tool: string, layer: string, rows: number, halfway?: () => void) => sweep(`tools/${tool}`, layer, { rows, halfway });
  await drip(player, '神仙水', '神仙水滴', moment);
  await sweep('神仙水ticket', '神仙水ticket', { halfway: moment });
  await wait(1);
  await put(player, '眼膜', moment);
  await paint('唇膏笔', '润唇ticket', 20, moment);
  await paint('喷雾', '脸', 150, moment);
  await put(player, '美瞳', moment);
  // From here on one tool lies there at a time.
  await drip(player, '粉底液', '粉底液滴');
  await paint('粉底刷', '粉底刷ticket', 50);
  await paint('画眉', '画眉ticket', 14);
  for (const colour of ['1', '2', '3']) await dip(player, '眼影', colour, `眼影${colour}ticket`, colour === '3' ? moment : undefined);
  await put(player, '睫毛');
  await dip(player, '腮红', '1', '腮红1ticket', moment);
  await paint('口红', '口红ticket', 20);
  await put(player, '耳环');
  // Touched, it hides the hand that the game has put on it.
  await player.press(player.touchPoint(player.look('发箍'))!);
  pointAt('发箍', 'up');
  await player.lift();
  // The hair falls, and she looks at herself.
  await wait(1.8);
};

/** One wrong tool is forgiven. */
export const lose: Play = async (player) => {
  await put(player, '眼膜');
  await player.giveUp();
};
