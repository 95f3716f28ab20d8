import type { Node } from '../../../engine';
import type { Play } from '../../../player/player';

export const win: Play = async ({ childrenOf, drag, look, level, press, slide, lift, middleOf, moment, wait }) => {
  /** Held beside the place, so that both can be seen. */
  const showAt = async (thing: Node, place: Node, aside = 0, above = 0): Promise<void> => {
    const { x, y } = middleOf(place);
    await press(middleOf(thing));
    await slide({ x: x + aside, y: y + above });
    moment();
    await lift();
  };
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
    if (part.name === 'tank') await showAt(part, place, 40, 60);
    await drag(part).onto(place);
  }
  const lid = look('tank').need('lid');
  await showAt(look('key'), lid);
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
  // It is drawn in from there.
  await showAt(look('key'), level().hideItemNode!.need('key'), 12, 52);
  // Photographs show it with the engine running.
  await wait(1);
};
