import {
  call,
  forever,
  node,
  part,
  Particles,
  picture,
  to,
  wait,
  type Emission,
  type Node,
  type NodeSpec,
  type Place,
} from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { fade } from './moves';

const rain: Emission = {
  shows: 'streak',
  rate: 80,
  life: [0.7, 0.8],
  speed: [1150, 1300],
  angle: -102,
  spread: 1,
  faces: true,
  area: [1700, 20],
  size: [0.7, 1.1],
  opacity: [0.9, 0.7],
  tint: 0xd9ecff,
};
/** How bright they are when lightning strikes, which it does every few seconds. */
const LIGHTS = { dianshan: 255, liangguang: 130 } as const;
const EVERY = 7;

/** Rain and lightning over a scene, from `breakLoose` until `calm`. It wants the picture "bolt" and the clip "下雨". */
export const storm = (name: string, { id, bolt }: { id: string; bolt: Place }): NodeSpec =>
  node(name, { id, hidden: true }, [
    picture('dianshan', { shows: 'bolt', at: bolt }),
    node('rain', { at: [80, 440], with: [part(Particles, { emits: rain })] }),
    picture('liangguang', { shows: 'white', size: [2600, 1500] }),
  ]);

export function breakLoose(storm: Node): void {
  storm.active = true;
  loop(storm, '下雨');
  flash(storm, 1);
}

/** Lightning strikes, now or in a moment, and from then on every few seconds. */
export function flash(storm: Node, after = 0): void {
  for (const [name, opacity] of Object.entries(LIGHTS)) {
    const light = storm.need(name);
    const strikes = call(() => (light.opacity = opacity));
    light.stopActions();
    light.opacity = 0;
    light.run(
      wait(after),
      forever(strikes, to(0.12, { opacity: opacity * 0.3 }), to(0.05, { opacity }), to(0.4, { opacity: 0 }), wait(EVERY)),
    );
  }
}

export function calm(storm: Node): void {
  hush(storm);
  fade(storm, 0.4);
}
