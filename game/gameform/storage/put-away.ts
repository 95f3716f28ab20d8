import type { Node } from '../../../engine';
import type { Player } from '../../../player/player';

/** For plays: drags a thing onto a free place of its name, a container after all that goes into it. */
export async function putAway(player: Player, thing: Node): Promise<void> {
  for (const part of partsOf(thing, player.level().view)) await onto(player, part, thing.child('hideItemNode')!);
  await onto(player, thing, player.level().hideItemNode!);
}

/** What feeds the container's count lies about in the level. */
function partsOf({ uuid }: Node, view: Node): Node[] {
  return view.children.filter(({ tss }) => tss?.data?.uuid === uuid);
}

async function onto({ drag }: Player, thing: Node, places: Node): Promise<void> {
  const place = places.children.find((slot) => slot.name === thing.name && !slot.lock);
  if (!place) throw new Error(`no place is free for "${thing.name}"`);
  await drag(thing).onto(place);
}
