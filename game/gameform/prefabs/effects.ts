import { node, part, Particles, type Emission, type Prefab } from '../../../engine';
import { particleEffect } from '../effects/particle-effect';
import { froth, shower, spray } from '../tools/jets';

/** Stars over what is clean, in a box of this size. */
const gleam = (area: readonly [number, number], burst: number, duration: number): Emission => ({
  shows: ['sparkle', 'sparkle', 'confetti-star'],
  rate: 26,
  burst,
  duration,
  life: [0.6, 1.2],
  speed: [20, 110],
  spread: 180,
  area,
  size: [0.5, 1.3],
  scale: [0, 1, 0.8, 0],
  spin: [-90, 90],
  tint: [0xffffff, 0xffe27a, 0xfff7ea],
});

const powder: Emission = {
  shows: 'glow',
  rate: 70,
  life: [0.4, 0.7],
  speed: [60, 160],
  angle: -90,
  spread: 20,
  gravity: 500,
  area: [50, 6],
  size: [0.05, 0.13],
  tint: [0xffffff, 0xcfe8ff],
};

/** Beads that a machine draws in: towards its mouth, smaller and smaller. */
const suction: Emission = {
  shows: 'bead',
  rate: 44,
  life: [0.25, 0.4],
  speed: [150, 280],
  spread: 26,
  faces: true,
  area: [130, 20],
  size: [0.5, 1],
  scale: [1, 0.3],
  opacity: [0, 1, 1],
};

const smoke: Emission = {
  shows: 'dust',
  rate: 8,
  life: [1.2, 2],
  speed: [40, 80],
  spread: 18,
  size: [0.4, 0.9],
  scale: [0.5, 1.6],
  opacity: [0, 0.45, 0],
  tint: 0xd8d0c8,
};

/** Power that finds its way where it shouldn't. */
const lightning: Emission = {
  shows: ['bolt', 'bolt', 'sparkle'],
  burst: 4,
  rate: 24,
  duration: 0.7,
  life: [0.08, 0.2],
  speed: 0,
  area: [120, 90],
  size: [0.6, 1.3],
  turn: [-70, 70],
};

const soot: Emission = {
  ...smoke,
  rate: 14,
  duration: 2.6,
  speed: [50, 110],
  area: [90, 30],
  size: [0.6, 1.2],
  opacity: [0, 0.75, 0],
  tint: [0x6a5a66, 0x8a7a86],
};

/** As far below the tool as its water falls. */
const falls = { from: [0, 0], to: [0, -150] } as const;

/** Smoke over a grill: part of scenes, never shown by name. */
export const shaokaoyanwu = node('shaokaoyanwu', { with: [part(Particles, { emits: smoke })] });

/** What tools of many levels bring along, by the names that levels use. */
export const effectPrefabs: Prefab[] = [
  particleEffect('ef_ganjing', gleam([620, 420], 18, 1.6)),
  particleEffect('particle', gleam([160, 160], 8, 0.8)),
  spray('ef_001'),
  spray('ef_penwu', { drops: 90 }),
  spray('penwu_bai', { drops: 20 }),
  spray('penwu_hong', { drops: 50, tint: [0xff9d92, 0xffc4bb] }),
  shower('ef_002', falls, { width: 24 }),
  shower('ef_003', falls, { width: 120 }),
  shower('choushuibeng', falls, { width: 40 }),
  shower('ef_shuiqiang', falls, { width: 20, strength: 2 }),
  particleEffect('xichengqi', suction),
  froth('ef_004', 14),
  froth('ef_008', 26),
  froth('ef_010', 30),
  froth('ef_007', 46),
  particleEffect('xiyifen', powder),
  particleEffect('dianhu', lightning),
  particleEffect('fx_dianyan', soot),
  { name: 'shaokaoyanwu', bundle: '', root: shaokaoyanwu },
];
