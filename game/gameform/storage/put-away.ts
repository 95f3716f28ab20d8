import type { Node } from '../../../engine';
import type { Player } from '../../../player/player';
import { levelPutItem } from '../items/level-put-item';
import { Basket } from './basket';

/** For plays: everything goes where it belongs, one thing after the other as their rules allow, and rubbish last. */
export async function tidyUp(player: Player, except: readonly Node[] = []): Promise<void> {
  const { childrenOf, drag } = player;
  let left = childrenOf('showItemNode').filter((thing) => thing.tss && !except.includes(thing));
  while (left.length > 0) {
    const next = left.find((thing) => isDue(thing, left));
    if (!next) throw new Error(`each waits for another: ${left.map(({ name }) => name).join(', ')}`);
    await putAway(player, next);
    left = left.filter((thing) => thing !== next);
  }
  for (const rubbish of childrenOf('dropItemNode').filter(({ active }) => active)) {
    const bin = rubbish.getComponent(levelPutItem)?.bin;
    if (bin) await drag(rubbish).onto(bin);
    else await drag(rubbish).off();
  }
  // Photographs show the last thing at rest.
  await player.wait(0.3);
}

/** For plays: five things at a time come out of the basket and are put away. The hint shows how the first one is. */
export async function emptyBasket(player: Player): Promise<void> {
  const { childrenOf, level, look, pointAt, tap, wait } = player;
  const basket = look('basketNode');
  const isEmpty = (): boolean => basket.getComponent(Basket)!.isEmpty;
  pointAt(basket);
  for (let isFirst = true; !isEmpty(); isFirst = false) {
    for (let taps = 0; taps < 5 && !isEmpty(); taps++) await tap(basket);
    await wait(0.8);
    const things = childrenOf('showItemNode');
    const loose = things.find(({ tss }) => tss && !tss.isPutOver)!;
    if (isFirst) pointAt(loose, level().hideItemNode!.need(loose.name));
    await tidyUp(
      player,
      things.filter(({ tss }) => tss?.isPutOver),
    );
  }
}

function isDue(thing: Node, left: readonly Node[]): boolean {
  const waits = thing.getComponent(levelPutItem)?.after.some((other) => left.includes(other));
  return !waits && !left.some((other) => other.getComponent(levelPutItem)?.before.includes(thing));
}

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
