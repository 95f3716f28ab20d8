import { display } from '../../engine';
import { emptyScene, measure, type Measure } from './measure';
import { wipeLayer } from './things';

/** One move of a tool over a layer, and the frame that shows it. */
export function wipe(): Measure[] {
  return [10, 1000, 5000].map((before) => {
    emptyScene();
    const layer = wipeLayer(400, 667, 375);
    const move = (round: number) => layer.clearMask({ x: ((round * 37) % 400) - 200, y: ((round * 11) % 400) - 200 });
    for (let round = 0; round < before; round++) move(round);
    return measure(`wipe after ${before} strokes`, (round) => {
      move(before + round);
      display.draw();
    });
  });
}
