import { node, part, prefab, type Prefab } from '../../../engine';
import type { Emission } from '../../../engine/particles/emission';
import { Particles } from '../../../engine/particles/particles';
import { levelEf } from '../effects/level-ef';

const WATER = [0xffffff, 0xc9ecff, 0x9fdcfb] as const;
const DOWN = -90;

/** A jet of water from above: the drops fall where the tool points. */
const jet = (width: number, rate: number): Emission => ({
  shows: 'drop',
  rate,
  life: [0.25, 0.45],
  speed: [380, 560],
  angle: DOWN,
  spread: 12,
  gravity: 500,
  area: [width, 10],
  size: [0.5, 1],
  opacity: [0.95, 0.8, 0],
  tint: WATER,
});

/** What a spray bottle gives: it flies to the left, as far as levels let it work. Tools turn it the way they spray. */
const spray: Emission = {
  shows: ['drop', 'drop', 'glow'],
  rate: 70,
  life: [0.28, 0.42],
  speed: [420, 620],
  angle: 180,
  spread: 13,
  area: [10, 24],
  size: [0.25, 0.6],
  scale: [0.5, 1, 1.2],
  opacity: [0.95, 0.8, 0],
  turn: -90,
  tint: WATER,
};

const mist = (tint: Emission['tint']): Emission => ({
  shows: 'glow',
  rate: 34,
  life: [0.5, 0.9],
  speed: [120, 260],
  angle: 180,
  spread: 24,
  drag: 0.7,
  size: [0.35, 0.7],
  scale: [0.4, 1, 1.5],
  opacity: [0.7, 0.5, 0],
  tint,
});

const froth = (rate: number): Emission => ({
  shows: ['bubble1', 'bubble2', 'bubble3'],
  rate,
  life: [0.5, 1.1],
  speed: [40, 150],
  angle: 90,
  spread: 180,
  gravity: -60,
  drag: 0.6,
  area: [70, 50],
  size: [0.4, 1],
  scale: [0.3, 1, 1],
  opacity: [1, 0.9, 0],
});

const gleam: Emission = {
  shows: ['sparkle', 'sparkle', 'confetti-star'],
  rate: 26,
  burst: 18,
  duration: 1.6,
  life: [0.6, 1.2],
  speed: [20, 110],
  angle: 90,
  spread: 180,
  area: [620, 420],
  size: [0.5, 1.3],
  scale: [0, 1, 0.8, 0],
  spin: [-90, 90],
  tint: [0xffffff, 0xffe27a, 0xfff7ea],
};

const powder: Emission = {
  shows: 'glow',
  rate: 60,
  life: [0.4, 0.7],
  speed: [60, 160],
  angle: DOWN,
  spread: 20,
  gravity: 500,
  area: [50, 6],
  size: [0.06, 0.14],
  tint: [0xffffff, 0xcfe8ff],
};
const suction: Emission = {
  shows: 'drop',
  rate: 30,
  life: [0.25, 0.4],
  speed: [150, 260],
  angle: 90,
  spread: 30,
  area: [120, 20],
  size: [0.3, 0.6],
  scale: [1, 0.3],
  tint: WATER,
};
const smoke: Emission = {
  shows: 'dust',
  rate: 8,
  life: [1.2, 2],
  speed: [40, 80],
  angle: 90,
  spread: 18,
  size: [0.4, 0.9],
  scale: [0.5, 1.6],
  opacity: [0, 0.45, 0],
  tint: 0xd8d0c8,
};

/** Effects that tools of many levels bring along, by the names that levels use. */
const effects: Record<string, Emission> = {
  ef_ganjing: gleam,
  ef_001: spray,
  ef_002: jet(30, 60),
  ef_003: jet(120, 30),
  ef_004: froth(14),
  ef_007: froth(46),
  ef_008: froth(26),
  ef_010: froth(30),
  ef_penwu: { ...mist(WATER), shows: ['glow', 'drop'], rate: 60 },
  ef_shuiqiang: jet(24, 120),
  penwu_bai: mist(0xffffff),
  penwu_hong: mist([0xffb3ab, 0xffd9d2]),
  xichengqi: suction,
  xiyifen: powder,
  choushuibeng: jet(40, 70),
  particle: { ...gleam, area: [160, 160], burst: 8, duration: 0.8 },
};

/** Smoke over a grill: part of scenes, never shown by name. */
export const shaokaoyanwu = node('shaokaoyanwu', { with: [part(Particles, { emits: smoke })] });

export const effectPrefabs: Prefab[] = [
  ...Object.entries(effects).map(([name, emits]) => prefab(name, levelEf, {}, [], { with: [part(Particles, { emits })] })),
  { name: 'shaokaoyanwu', bundle: '', root: shaokaoyanwu },
];
