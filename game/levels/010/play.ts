import type { Play, Player } from '../../../player/player';

/** Each way of doing something is shown in the middle of it. */
async function push({ press, slide, lift, look, middleOf, moment, wait }: Player, way: number): Promise<void> {
  const { x, y } = middleOf(look('lid'));
  await press({ x, y });
  await slide({ x: x + way, y });
  moment();
  await lift();
  await wait(1);
}

const placeOf = ({ look, level }: Player, name: string) => look('mainboard').child(name) ?? level().hideItemNode!.need(name);

export const win: Play = async (player) => {
  const { drag, look, press, slide, lift, middleOf, moment, wait } = player;
  await push(player, -240);
  for (const name of ['mainboard', 'cpu', 'memory', 'graphics', 'fan', 'disk', 'supply', 'cooler']) {
    const part = look(`showItemNode/${name}`);
    if (name === 'fan') {
      const { x, y } = middleOf(placeOf(player, name));
      await press(middleOf(part));
      await slide({ x: x - 40, y: y - 100 });
      moment();
      await lift();
    }
    await drag(part).onto(placeOf(player, name));
  }
  await push(player, 420);
  const plug = look('插头');
  await press(middleOf(plug));
  await slide({ x: middleOf(plug).x, y: middleOf(look('插头2')).y - 90 });
  moment();
  await slide(middleOf(look('插头2')));
  await lift();
  // Photographs show the computer awake.
  await wait(2.8);
};

/** The power comes on while hardly anything is there. */
export const lose: Play = async (player) => {
  await push(player, -120);
  await player.drag('showItemNode/supply').onto(placeOf(player, 'supply'));
  await player.drag('插头').onto('插头2');
};
