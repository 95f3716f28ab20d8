import { node, part, Particles, prefab, type Emission, type Prefab } from '../../../engine';
import { levelEf } from '../effects/level-ef';

/*
 * Effects of tools that work at a distance. A level says from where to where, in the space of the effect: what one sees
 * land is where its tool works.
 */
type Place = readonly [x: number, y: number];

const WATER = [0xffffff, 0xd5f1ff, 0xa6defc];
const WARM_AIR = [0xffffff, 0xffe9c9];

interface Way {
  from: Place;
  to: Place;
}

/** Particles that need `seconds` for the way; the picture's top points back to where they come from. */
function along({ from, to }: Way, seconds: number): Emission & { shows: string } {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const speed = Math.hypot(dx, dy) / seconds;
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  return { shows: 'drop', life: [seconds * 0.85, seconds * 1.1], speed: [speed * 0.92, speed * 1.08], angle, turn: angle + 90 };
}

const effect = (name: string, ...jets: [at: Place, emits: Emission][]): Prefab =>
  prefab(
    name,
    levelEf,
    {},
    jets.map(([at, emits]) => node('jet', { at, with: [part(Particles, { emits })] })),
  );

/** Soft rain that splashes where it lands. */
export const shower = (name: string, way: Way): Prefab =>
  effect(
    name,
    [way.from, { ...along(way, 0.3), rate: 110, spread: 7, area: [60, 40], size: [0.5, 1], opacity: [0.9, 0.9, 0.4], tint: WATER }],
    [
      way.to,
      {
        shows: ['drop', 'bubble3'],
        rate: 46,
        life: [0.25, 0.45],
        speed: [90, 220],
        angle: 90,
        spread: 70,
        gravity: 700,
        area: [70, 40],
        size: [0.25, 0.5],
        opacity: [0.9, 0],
        tint: WATER,
      },
    ],
  );

export const warmAir = (name: string, way: Way): Prefab =>
  effect(name, [
    way.from,
    {
      ...along(way, 0.45),
      shows: 'glow',
      rate: 34,
      spread: 10,
      area: [10, 26],
      size: [0.35, 0.55],
      scale: [0.4, 1.3],
      opacity: [0, 0.8, 0],
      tint: WARM_AIR,
    },
  ]);

export const steam = (name: string, from: Place): Prefab =>
  effect(name, [
    from,
    {
      shows: 'dust',
      rate: 26,
      life: [0.6, 1],
      speed: [60, 140],
      angle: 90,
      spread: 60,
      area: [120, 10],
      size: [0.3, 0.6],
      scale: [0.4, 1.5],
      opacity: [0, 0.7, 0],
    },
  ]);
