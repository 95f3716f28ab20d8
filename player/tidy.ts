import type { Node } from '../engine';
import { Lite } from '../game/core/lite';
import { levelBub } from '../game/gameform/tools/level-bub';
import { wait, waitUntil } from './clock';

/** Seconds in which the last foam runs off. */
const RUNS_OFF = 1;

const puffsOn = (node: Node): Node[] =>
  node.active ? [...(node.getComponent(levelBub) ? [node] : []), ...node.children.flatMap(puffsOn)] : [];

/** Complains about foam that nobody has rinsed off: it would lie over the finished work. */
export async function lookForFoam(): Promise<void> {
  await waitUntil('the win', () => Lite.myGame.isLevelOver);
  await wait(RUNS_OFF);
  const puffs = puffsOn(Lite.myGame.currentLevelMap!.node);
  const layers = new Set(puffs.map(({ parent }) => parent?.parent?.name));
  if (puffs.length > 0)
    console.error(
      `${puffs.length} puffs of foam stay after the win: the step that rinses has to name ${[...layers].join(', ')} as "along"`,
    );
}
