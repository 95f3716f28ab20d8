import type { Node } from '../../../engine';
import type { Player } from '../../../player/player';

/** For plays: drags a thing onto a free place of its name. */
export async function putAway({ childrenOf, drag }: Player, thing: Node): Promise<void> {
  const place = childrenOf('hideItemNode').find((slot) => slot.name === thing.name && !slot.lock);
  if (!place) throw new Error(`no place is free for "${thing.name}"`);
  await drag(thing).onto(place);
}
