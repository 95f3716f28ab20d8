import { node, part, Particles, prefab, type Emission, type Prefab } from '../../../engine';
import { levelEf } from '../../gameform/effects/level-ef';

type Jet = Emission & { from: readonly [x: number, y: number] };

const effect = (name: string, ...jets: Jet[]): Prefab =>
  prefab(name, levelEf, {}, jets.map(({ from, ...emits }) => node('jet', { at: from, with: [part(Particles, { emits })] })));

const WATER = [0xffffff, 0xd5f1ff, 0xa6defc];

/** The tools hang them where their rows say; from there it is this far to where the jet begins and lands. */
export const level60Huasa = effect(
  'level60Huasa',
  { from: [-50, -80], shows: 'drop', rate: 110, life: [0.26, 0.34], speed: [620, 760], angle: 234, spread: 7, area: [60, 40], size: [0.5, 1], turn: -36, opacity: [0.9, 0.9, 0.4], tint: WATER },
  { from: [-180, -260], shows: ['drop', 'bubble3'], rate: 46, life: [0.25, 0.45], speed: [90, 220], angle: 90, spread: 70, gravity: 700, area: [70, 40], size: [0.25, 0.5], opacity: [0.9, 0], tint: WATER },
);

export const level60Chuifengji = effect(
  'level60Chuifengji',
  { from: [-200, 0], shows: 'glow', rate: 30, life: [0.4, 0.6], speed: [260, 380], angle: 180, spread: 10, area: [10, 30], size: [0.25, 0.4], scale: [0.4, 1.2], opacity: [0, 0.5, 0], tint: [0xffffff, 0xffe9c9] },
);

export const yundou_zhengqi = effect(
  'yundou_zhengqi',
  { from: [340, 170], shows: 'dust', rate: 26, life: [0.6, 1], speed: [60, 140], angle: 90, spread: 60, area: [120, 10], size: [0.3, 0.6], scale: [0.4, 1.5], opacity: [0, 0.7, 0], tint: 0xffffff },
);
