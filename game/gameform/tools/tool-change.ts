import { by, call, easeIn, later, screen, sineOut, together, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { dropIn, slideFrom } from '../items/feedback';
import { likeness } from '../items/likeness';
import type { levelMap } from '../level/level-map';
import { RowTool } from './row-tool';
import { Watcher } from './watching-cat';

/*
 * A used tool is thrown over the nearer edge, and the next one falls into its place. For whoever counts tools or looks for them,
 * the one is gone and the other lies there at once.
 */

const OFF = { seconds: 0.28, aside: 420, up: 160, spin: -160 };
const NEXT = { after: 0.2, apart: 0.08, height: 780, lands: 0.45, glance: 0.7 };

const viewOf = (): Node => (Lite.myGame.currentLevelMap as levelMap).view;

/** Call it while the thing is still seen. What only slides, such as a panel, doesn't spin. */
export function throwOff(thing: Node, spins = true): void {
  // The work may have ended while it was still in the hand.
  thing.getComponent(RowTool)?.dress(false);
  const picture = likeness(thing, viewOf());
  const { x, width, height } = picture;
  const side = x < 0 ? -1 : 1;
  // Some stand about in the scene, far from the edge.
  const way = Math.max(OFF.aside, screen.width / 2 / viewOf().scale - Math.abs(x) + Math.hypot(width, height) / 2);
  const over = by(OFF.seconds, { x: side * way, angle: spins ? side * OFF.spin : 0 }, easeIn(1.5));
  picture.run(
    together(over, by(OFF.seconds, { y: spins ? OFF.up : 0 }, sineOut)),
    call(() => picture.destroy()),
  );
}

/** They fall in, the first one lands with a pop, and the cat turns its head. */
export function dropTools(tools: readonly Node[]): void {
  for (const [index, tool] of tools.entries()) dropIn(tool, NEXT.height, NEXT.after + index * NEXT.apart);
  announce(tools);
}

/** Their tray wasn't there: it brings them along. */
export function bringTray(parts: readonly Node[], tools: readonly Node[]): void {
  for (const thing of [...parts, ...tools]) slideFrom(thing, OFF.aside);
  announce(tools);
}

function announce([first]: readonly Node[]): void {
  if (!first) return;
  later(NEXT.lands, () => first.isValid && Lite.audio?.playAudio('弹出'));
  later(NEXT.glance, () => first.isValid && viewOf().findComponent(Watcher)?.lookAt(first));
}

/** Of tools that stand about in a scene only these are there now. */
export function changeTools(tools: readonly Node[], names: readonly (string | null)[], isSeen: boolean): void {
  const isNamed = ({ name }: Node): boolean => names.includes(name);
  const gone = tools.filter((tool) => tool.active && !isNamed(tool));
  const next = tools.filter((tool) => !tool.active && isNamed(tool));
  if (isSeen) for (const tool of gone) throwOff(tool);
  for (const tool of gone) tool.active = false;
  for (const tool of next) tool.active = true;
  if (isSeen) dropTools(next);
}
