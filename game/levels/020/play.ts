import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, level, press, slide, lift, middleOf, moment, wait }) => {
  const parcel = middleOf(look('parcel'));
  await press(middleOf(look('knife')));
  await slide({ x: parcel.x + 130, y: parcel.y - 70 });
  await slide({ x: parcel.x - 10, y: parcel.y - 70 });
  moment('parcel');
  await slide({ x: parcel.x - 150, y: parcel.y - 70 });
  await lift();
  await wait(1.6);
  const last = ['helmet', 'key', 'can'];
  const lamps = childrenOf('showItemNode').filter(({ name }) => name === 'lamp');
  const parts = childrenOf('showItemNode').filter(({ name }) => !last.includes(name) && name !== 'lamp');
  for (const part of [...parts, ...lamps]) {
    const place = level().hideItemNode!.children.find(({ name, lock }) => name === part.name && !lock)!;
    if (part.name === 'tank') {
      const { x, y } = middleOf(place);
      await press(middleOf(part));
      await slide({ x: x + 40, y: y + 60 });
      moment();
      await lift();
    }
    await drag(part).onto(place);
  }
  const lid = look('tank').need('lid');
  await press(middleOf(look('key')));
  await slide(middleOf(lid));
  moment();
  await lift();
  await wait(0.4);
  const can = look('can');
  const [hand, spout] = [middleOf(can), middleOf(can.need('spout'))];
  await press(hand);
  await slide({ x: hand.x + lid.worldPosition.x - spout.x, y: hand.y + lid.worldPosition.y - spout.y + 30 });
  await lift();
  await wait(0.8);
  moment('can', 'tank');
  await wait(2);
  await drag('helmet').onto(level().hideItemNode!.need('helmet'));
  await wait(0.5);
  const ignition = middleOf(level().hideItemNode!.need('key'));
  await press(middleOf(look('key')));
  await slide({ x: ignition.x + 12, y: ignition.y + 52 });
  moment();
  await slide(ignition);
  await lift();
  // Photographs show it with the engine running.
  await wait(1);
};

export const lose: Play = ({ letTimeRunOut }) => letTimeRunOut();
