import { call, sineInOut, to, wait, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, hop } from './feedback';
import type { levelMap } from '../level/level-map';
import { levelPutItem } from './level-put-item';
import { likeness } from './likeness';

const SHADE = 150;
/** Whose shade is on its way. */
const shown = new WeakSet<Node>();

/** It hops in a light, and a shade of it flies to its place, `past` what it needs before: it comes first, whatever tools lie there. */
export function showHome(thing: Node, past?: Node): void {
  // Its scene is still to come, and calls again then.
  if (!thing.awake || shown.has(thing)) return;
  beckon(thing);
  const free = thing.getComponent(levelPutItem)!.data?.targetNodeArr?.filter(({ lock }) => !lock) ?? [];
  const twins = thing.parent!.children.filter(({ name }) => name === thing.name);
  const place = free[twins.indexOf(thing) % free.length];
  if (place) flyShade(thing, place.worldPosition, past);
}

/** As above, for what is used somewhere, or has to come out of where it lies: a point on screen. */
export function showWay(thing: Node, point: Point): void {
  if (shown.has(thing)) return;
  beckon(thing);
  flyShade(thing, point);
}

function beckon(thing: Node): void {
  hop(thing, 24);
  gleamOver(thing);
}

function flyShade(thing: Node, point: Point, past?: Node): void {
  const { view } = Lite.myGame.currentLevelMap as levelMap;
  const shade = Object.assign(likeness(thing, view), { opacity: SHADE });
  shown.add(thing);
  const leave = (): void => {
    shown.delete(thing);
    thing.events.off('touchstart', leave, shade);
    shade.stopActions();
    shade.run(
      to(0.2, { opacity: 0 }),
      call(() => shade.destroy()),
    );
  };
  // Whoever takes it has understood.
  thing.events.on('touchstart', leave, shade);
  const stop = past ? [to(0.6, view.toLocal(past.pointIn()), sineInOut), wait(0.4)] : [];
  shade.run(wait(0.3), ...stop, to(0.8, view.toLocal(point), sineInOut), call(leave));
}
