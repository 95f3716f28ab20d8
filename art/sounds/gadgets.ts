import type { Recipe } from '../../engine/sound/recipe';
import { musicBox } from './band';
import { knock, scatter, tick } from './gestures';

/** Cameras, phones, motors: whatever has a switch. */
export const gadgets = {
  // The shutter opens and shuts.
  拍照: {
    room: 0.15,
    volume: 0.9,
    parts: [
      ...knock(980, 0, 0.6),
      { noise: 'band', hz: [1300, 1900], narrow: 1.2, grit: 500, at: 0.03, length: 0.1, attack: 0.01, volume: 0.5 },
      ...knock(720, 0.14),
    ],
  },
  咔嚓: { room: 0.15, volume: 0.9, parts: [...knock(820, 0, 0.7), ...knock(640, 0.09)] },
  扫码: { vary: 0, volume: 0.7, parts: [{ tone: 'triangle', hz: 1175, length: 0.13, attack: 0.005, release: 0.03 }] },
  鼠标点击: { volume: 0.8, parts: [...knock(1150, 0, 0.8), ...knock(900, 0.07, 0.5)] },
  开机: {
    vary: 0,
    room: 0.4,
    volume: 0.85,
    parts: [...knock(700, 0, 0.5), { notes: 'C5 G5 E5 C6:3', beat: 0.11, at: 0.12, on: musicBox }],
  },
  充电: {
    vary: 0,
    room: 0.3,
    volume: 0.75,
    parts: [{ notes: 'G4 C5:3', beat: 0.12, on: { tone: 'triangle', hz: 440, attack: 0.01, ring: 0.5 } }],
  },
  低电量: {
    vary: 0,
    room: 0.3,
    volume: 0.75,
    parts: [{ notes: 'E5 C5 G4:3', beat: 0.16, on: { tone: 'triangle', hz: 440, attack: 0.01, ring: 0.45 } }],
  },
  // A toy of a laser: it falls, and what it hit fizzles.
  激光: {
    volume: 0.65,
    parts: [
      { tone: 'triangle', hz: [1500, 700, 420], length: 0.3, attack: 0.005, release: 0.1 },
      { noise: 'band', hz: [1600, 900], narrow: 1, grit: 500, at: 0.12, length: 0.35, attack: 0.03, release: 0.25, volume: 0.5 },
    ],
  },
  // Fans and small motors.
  转动: {
    loop: 2,
    volume: 0.45,
    parts: [
      { noise: 'band', hz: 850, narrow: 0.6, swell: [12, 0.3] },
      { tone: 'triangle', hz: 230, volume: 0.08 },
      { tone: 'triangle', hz: 462, volume: 0.12, swell: [12, 0.4] },
    ],
  },
  // To and fro, with something heavy in the water.
  洗衣机转动: {
    loop: 3.2,
    volume: 0.5,
    parts: [
      { tone: 'triangle', hz: [420, 480, 380, 480, 420], volume: 0.12 },
      { noise: 'band', hz: [500, 1100, 600, 1000, 500], narrow: 0.8, volume: [0.2, 1, 0.25, 0.9, 0.2] },
      scatter(38, 3.2, { tone: 'sine', hz: [430, 620, 840], ring: 0.09, stray: 0.3 }, 0.5),
      ...knock(560, 0.8, 0.4),
      ...knock(530, 2.4, 0.4),
    ],
  },
  电钻: {
    loop: 1.6,
    volume: 0.45,
    parts: [
      { tone: 'buzz', hz: 233, dull: 1600, volume: 0.35, swell: [9, 0.2] },
      { noise: 'band', hz: 1250, narrow: 1.2, grit: 466, volume: 0.8 },
    ],
  },
  // A hand pump: air in, and air out.
  打气: {
    loop: 2,
    volume: 0.55,
    parts: [
      {
        repeat: 2,
        every: 1,
        parts: [
          { noise: 'band', hz: [600, 1500], narrow: 1, length: 0.42, attack: 0.1, release: 0.06, stray: 0.05 },
          ...knock(430, 0.42, 0.5),
          { noise: 'band', hz: [900, 500], narrow: 1.2, at: 0.54, length: 0.36, attack: 0.08, release: 0.16, volume: 0.5 },
        ],
      },
    ],
  },
  弹簧: {
    vary: 0.04,
    volume: 0.85,
    parts: [
      { tone: 'triangle', hz: [260, 620, 480, 700], length: 0.5, attack: 0.01, release: 0.3, vibrato: [17, 0.16] },
      ...knock(420, 0, 0.4),
    ],
  },
  // The bell over a shop's door.
  门铃: {
    room: 0.4,
    vary: 0,
    volume: 0.7,
    parts: [{ notes: 'E6 C6:3', beat: 0.16, on: { ...musicBox, bright: 0.5, length: 1.2 } }, tick(1200, 0, 0.2)],
  },
} satisfies Record<string, Recipe>;
