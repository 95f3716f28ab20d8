import { countOpaque, display, readPixels } from '../../engine';
import { emptyScene, measure, type Measure } from './measure';
import { wipeLayer } from './things';

/** What a level does when a tool is let go: look how much of a layer is left. */
export function readLayer(): Measure[] {
  emptyScene();
  const layer = wipeLayer(400, 667, 375);
  for (let x = -200; x < 200; x += 20) layer.clearMask({ x, y: x });
  display.draw();
  return [1, 2].map((every) => measure(`read 400 x 400 units back, every ${every}`, () => countOpaque(readPixels(layer.node, every))));
}
