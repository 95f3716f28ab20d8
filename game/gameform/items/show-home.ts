import { call, sineInOut, to, wait, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, hop } from './feedback';
import type { levelMap } from '../level/level-map';
import { levelPutItem } from './level-put-item';
import { likeness } from './likeness';

const SHADE = 150;

/** It hops in a light, and a shade of it flies to its place: it comes first, whatever tools lie there. */
export function showHome(thing: Node): void {
  // Its scene is still to come, and calls again then.
  if (!thing.awake) return;
  hop(thing, 24);
  gleamOver(thing);
  const free = thing.getComponent(levelPutItem)!.data?.targetNodeArr?.filter(({ lock }) => !lock) ?? [];
  const twins = thing.parent!.children.filter(({ name }) => name === thing.name);
  const place = free[twins.indexOf(thing) % free.length];
  if (!place) return;
  const { view } = Lite.myGame.currentLevelMap as levelMap;
  const shade = Object.assign(likeness(thing, view), { opacity: SHADE });
  const leave = (): void => {
    thing.events.off('touchstart', leave, shade);
    shade.stopActions();
    shade.run(
      to(0.2, { opacity: 0 }),
      call(() => shade.destroy()),
    );
  };
  // Whoever takes it has understood.
  thing.events.on('touchstart', leave, shade);
  shade.run(wait(0.3), to(0.8, view.toLocal(place.worldPosition), sineInOut), call(leave));
}
