import type { Play, Player } from '../../../player/player';

const partsOf = ({ childrenOf }: Player, name: string) => childrenOf('roleNode').filter((part) => part.name === name);

/** With the piece, not the finger, on its place. */
async function put(player: Player, name: string, halfway?: () => void): Promise<void> {
  const tip = player.look(`tools/${name}/trigger`);
  for (const place of partsOf(player, name)) {
    const { x, y } = player.middleOf(place);
    await player.press(player.middleOf(player.look(`tools/${name}`)));
    await player.slide({ x: x - tip.x, y: y - tip.y });
    if (place === partsOf(player, name)[1]) halfway?.();
    await player.lift();
    await player.wait(0.3);
  }
}

async function drip(player: Player, bottle: string, drops: string): Promise<void> {
  const isDone = () => partsOf(player, drops).every(({ lock }) => lock);
  await player.sweep(`tools/${bottle}`, '脸', { rows: 40, until: isDone, halfway: player.moment });
}

export const win: Play = async (player) => {
  const { sweep, wait, moment, look, tap } = player;
  const paint = (tool: string, layer: string, rows = 22) => sweep(`tools/${tool}`, layer, { rows, halfway: moment });
  await drip(player, '神仙水', '神仙水滴');
  await sweep('神仙水ticket', '神仙水ticket', { halfway: moment });
  await wait(1);
  await put(player, '眼膜', moment);
  await paint('唇膏笔', '润唇ticket');
  await sweep('tools/喷雾', '脸', { rows: 150 });
  await put(player, '美瞳');
  await drip(player, '粉底液', '粉底液滴');
  await paint('粉底刷', '粉底刷ticket', 50);
  await paint('画眉', '画眉ticket', 14);
  for (const colour of ['1', '2', '3']) {
    await dip(player, '眼影', colour, `眼影${colour}ticket`);
  }
  await put(player, '睫毛', moment);
  await dip(player, '腮红', '1', '腮红1ticket');
  await paint('口红', '口红ticket');
  await put(player, '耳环', moment);
  await tap(look('发箍'));
};

/** Into its colour first, and then over the layer. */
async function dip({ press, slide, lift, look, middleOf, moment }: Player, brush: string, colour: string, layer: string): Promise<void> {
  const tool = look(`tools/${brush}`);
  const tip = look(`tools/${brush}/trigger`);
  const pan = middleOf(look(`boxNode/${brush}/${colour}`));
  await press(middleOf(tool));
  const goTo = ({ x, y }: { x: number; y: number }) => slide({ x: x - tip.x, y: y - tip.y });
  await goTo(pan);
  const { x, y, width, height } = look(layer).worldBox;
  for (let row = 0; row <= height; row += 20) {
    for (const across of row % 40 ? [x + width, x] : [x, x + width]) await goTo({ x: across, y: y + row });
    if (row === 60) moment();
  }
  await lift();
}

export const lose: Play = async (player) => {
  for (let times = 0; times < 2; times++) await put(player, '眼膜');
  await player.giveUp();
};
