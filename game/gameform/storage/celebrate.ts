import { later, screen, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { gleamOver, hop } from '../items/feedback';

/** After the last thing has settled. */
const START = 0.4;
const WAVE_SECONDS = 0.9;
const HEIGHT = 16;

/** All is tidy: a wave of joy runs through the things from left to right, and the whole picture gleams. */
export function celebrate(things: readonly Node[], view: Node, sparkle = 1): void {
  for (const thing of things) {
    const turn = START + (thing.worldPosition.x / screen.width) * WAVE_SECONDS;
    later(turn, () => {
      if (!thing.isValid) return;
      hop(thing, HEIGHT);
      gleamOver(thing);
    });
  }
  later(START, () => {
    const gleam = view.isValid && Lite.entity.showEntity('ef_ganjing', view, {});
    if (gleam) gleam.node.scale = sparkle;
  });
}
