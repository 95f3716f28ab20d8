import { node, part, Particles, prefab, type Emission, type Place, type Prefab } from '../../../engine';
import { Bundles } from '../../core/resource/bundle-names';
import { levelEf } from '../effects/level-ef';
import { runnels, splash, streaks, type Stream, type Way } from './water';

/*
 * Effects that tools bring along, made by their levels: `shower('level60Huasa', { from, to })` among a bundle's entities
 * is shown by its name. Places are in the space of the effect, and what one sees land there is where the tool works.
 * `prefabs/effects.ts` has those that any level may show; how all of them look: README.md of the levels.
 */
type Tint = Emission['tint'];

/** What water and dust are made of is the same everywhere: a level may mean something else by "mist". */
const effect = (name: string, ...jets: (readonly [at: Place, emits: Emission])[]): Prefab =>
  prefab(
    name,
    levelEf,
    {},
    jets.map(([at, emits]) => node('jet', { at, with: [part(Particles, { bundle: Bundles.gameform, emits })] })),
  );

const TIP: Place = [0, 0];

/**
 * Water: thin streaks that splash where they land and run down the thing. `strength` 2 makes a hose of it, `runs` gives
 * the runnels the colours of what they wash off.
 */
export const shower = (name: string, way: Way, stream: Stream = {}): Prefab =>
  effect(name, [way.to, runnels(stream)], [way.from, streaks(way, stream)], ...splash(stream).map((emits) => [way.to, emits] as const));

/** What a bottle sprays: fine drops and a cloud that widens. It flies to the left, about 200 units; tools turn it. */
export const spray = (name: string, { drops = 60, tint }: { drops?: number; tint?: Tint } = {}): Prefab =>
  effect(
    name,
    [
      TIP,
      {
        shows: 'mist',
        rate: 34,
        life: [0.4, 0.7],
        speed: [280, 460],
        angle: 180,
        spread: 11,
        drag: 0.85,
        size: [0.6, 1],
        scale: [0.2, 1, 1.5],
        opacity: [0.5, 1, 0.5, 0],
        tint,
      },
    ],
    [
      TIP,
      {
        shows: 'bead',
        rate: drops,
        life: [0.25, 0.45],
        speed: [380, 620],
        angle: 180,
        spread: 13,
        gravity: 260,
        faces: true,
        area: [8, 14],
        size: [0.25, 0.6],
        opacity: [0.8, 1, 0],
        tint,
      },
    ],
  );

/** Bubbles that come loose where something foams. */
export const froth = (name: string, rate: number): Prefab =>
  effect(name, [
    TIP,
    {
      shows: ['bubble1', 'bubble2', 'bubble3', 'bubble3'],
      rate,
      life: [0.6, 1.2],
      speed: [30, 130],
      spread: 180,
      gravity: -70,
      drag: 0.6,
      area: [80, 50],
      size: [0.3, 0.8],
      scale: [0.3, 1, 1],
      opacity: [1, 0.9, 0],
    },
  ]);

/** Warm air: a shimmer that is felt more than seen. Without a way, it leaves the mouth of a `dryer`. */
export const warmAir = (name: string, { from, to }: Way = { from: [-200, 0], to: [-320, 0] }): Prefab => {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const speed = Math.hypot(dx, dy) / 0.45;
  return effect(name, [
    from,
    {
      shows: 'mist',
      rate: 40,
      life: [0.4, 0.5],
      speed: [speed * 0.9, speed * 1.1],
      angle: (Math.atan2(dy, dx) * 180) / Math.PI,
      spread: 10,
      area: [10, 26],
      size: [0.6, 0.9],
      scale: [0.4, 1.3],
      opacity: [0, 1, 0],
      tint: [0xffffff, 0xffe9c9],
    },
  ]);
};

/** Rises from a hot tool, widens and is gone. */
export const steam = (name: string, from: Place): Prefab =>
  effect(name, [
    from,
    {
      shows: 'mist',
      rate: 36,
      life: [0.7, 1.2],
      speed: [50, 140],
      spread: 40,
      drag: 0.4,
      area: [130, 14],
      size: [0.7, 1.1],
      scale: [0.4, 1.8],
      opacity: [0, 1, 0.6, 0],
    },
  ]);

/** Out of a shaker: grains that fall about 110 units. */
export const sprinkle = (name: string, tint: Tint): Prefab =>
  effect(name, [
    TIP,
    {
      shows: 'bead',
      rate: 60,
      life: [0.35, 0.5],
      speed: [60, 140],
      angle: -90,
      spread: 16,
      gravity: 700,
      area: [44, 6],
      size: [0.5, 0.9],
      opacity: [1, 1, 0],
      tint,
    },
  ]);

/** What a brush stirs up. */
export const dust = (name: string, tint: Tint = [0xd9cabb, 0xb5a696]): Prefab =>
  effect(name, [
    TIP,
    {
      shows: 'dust',
      rate: 16,
      life: [0.4, 0.8],
      speed: [40, 130],
      angle: 90,
      spread: 80,
      area: [50, 20],
      size: [0.2, 0.5],
      scale: [0.5, 1.4],
      opacity: [0, 0.6, 0],
      tint,
    },
  ]);

/** Where something is soldered. */
export const sparks = (name: string): Prefab =>
  effect(name, [
    TIP,
    {
      shows: 'sparkle',
      rate: 60,
      life: [0.15, 0.4],
      speed: [120, 360],
      spread: 180,
      gravity: 700,
      size: [0.3, 0.8],
      scale: [1, 0.2],
      tint: [0xffffff, 0xa9e6ff, 0xffe27a],
    },
  ]);
