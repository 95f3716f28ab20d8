import { display, Mask } from '../../engine';
import { emptyScene, measure, type Measure } from './measure';
import { sprite, wipeLayer } from './things';

/** 60 things, eight half-wiped layers on a stage with a mask of its own, and one thing that moves. */
export function busyLevel(): Measure[] {
  emptyScene();
  const stage = sprite(700, 667, 375);
  stage.addComponent(Mask);
  for (let thing = 0; thing < 60; thing++) sprite(80, 40 + (thing % 20) * 65, 60 + Math.floor(thing / 20) * 90);
  for (let index = 0; index < 8; index++) {
    const layer = wipeLayer(400, ((index % 4) - 1.5) * 180, Math.floor(index / 4) * 200 - 100, stage);
    for (let x = -200; x < 200; x += 10) layer.clearMask({ x, y: 150 * Math.sin(x / 20 + index) });
  }
  const moving = sprite(100, 100, 600);
  return [
    measure('frame of a busy level', (round) => {
      moving.x = 100 + round;
      display.draw();
    }),
  ];
}
