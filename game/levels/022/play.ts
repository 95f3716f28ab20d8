import type { Node } from '../../../engine';
import type { Play, Player } from '../../../player/player';
import { putAway, tidyUp } from '../../gameform/storage/put-away';
import { GlassDoor } from './door';

/** Opens all doors, or shuts them. */
async function turnDoors({ look, tap, wait }: Player, open: boolean): Promise<void> {
  for (const name of ['left', 'middle', 'right']) {
    if (look(name).getComponent(GlassDoor)!.isShut === open) await tap(`${name}Button`);
  }
  await wait(0.6);
}

/** Shown on its way, a little before where it belongs. */
async function showOnto({ press, slide, lift, middleOf, moment }: Player, thing: Node, place: Node, aside: number): Promise<void> {
  const { x, y } = middleOf(place);
  await press(middleOf(thing));
  await slide({ x: x + aside, y: y - 20 });
  moment();
  await slide({ x, y });
  await lift();
}

export const win: Play = async (player) => {
  const { childrenOf, drag, look, level, pointAt, tap, wait } = player;
  pointAt('leftButton', null, 'left');
  await turnDoors(player, true);
  // What lies on the amplifier comes first.
  const [camera, lens] = ['camera', 'lens'].map((name) => look('showItemNode').child(name));
  if (camera) await showOnto(player, camera, level().hideItemNode!.need('camera'), -40);
  if (lens) await putAway(player, lens);
  const sleeve = look('showItemNode').child('sleeve');
  const record = level().view.children.find(({ tss }) => sleeve && tss?.data?.uuid === sleeve.uuid);
  if (sleeve && record) await showOnto(player, record, sleeve.need('hideItemNode/record'), 60);
  const umbrella = childrenOf('dropItemNode').at(-1);
  if (umbrella) {
    pointAt(umbrella, 'bin');
    await drag(umbrella).onto('bin');
  }
  await wait(0.6);
  await tidyUp(player);
  pointAt('leftButton', null, 'left');
  await turnDoors(player, false);
  if (look('plug').active) await tap('plug');
  await wait(0.6);
  await showOnto(player, look('插头'), look('插头2'), 0);
  // Photographs show it humming.
  await wait(1.6);
};

/** The power comes on while it is empty, in spite of the first spark. */
export const lose: Play = async ({ drag, tap, wait }) => {
  await tap('plug');
  await wait(0.6);
  await drag('插头').onto('插头2');
};
