import { by, hide, sineInOut, to, together, type Node, type Point } from '../../../engine';
import { Lite } from '../../core/lite';
import { hop } from '../../gameform/items/feedback';
import { showPicture } from '../../gameform/level/changes';
import { fade } from '../../gameform/level/moves';
import { complete } from '../../gameform/tools/layer';
import type { levelMap93 } from './map';

/** For which one still sees the tool at its work. */
const SECONDS = { pressed: 0.5, torn: 0.4 };

/** Nothing was ever as good as that: it is only a pink spot any more. */
export function press(pimple: Node): number {
  const picture = pimple.need('pimple');
  Lite.audio?.playAudio('挤大黑头');
  showPicture(picture, 'healed');
  hop(picture, 6);
  return SECONDS.pressed;
}

/** Balm spreads over the rest of its layer and soaks in; what it heals goes with it. */
export const soak =
  (heals?: string) =>
  (balm: Node, from: Point): void =>
    complete(balm, from, () => {
      const healed = heals ? balm.parent!.child(heals) : null;
      for (const node of [balm, healed]) if (node) fade(node, 1);
      // Not on the face: its sparks would be as large as that is.
      const { view } = Lite.myGame.currentLevelMap as levelMap93;
      Lite.entity.showEntity('particle', view, view.toLocal(balm.worldPosition));
    });

/** It curls up, tears, and sails down. */
export function peel(flake: Node): number {
  Lite.audio?.playAudio('嘶皮');
  flake.run(
    to(0.16, { scaleY: 1.5, angle: flake.angle + 30 }, sineInOut),
    together(by(1, { y: -80, angle: 200 }, sineInOut), to(1, { opacity: 0 })),
    hide,
  );
  return SECONDS.torn;
}
