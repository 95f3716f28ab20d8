import type { Recipe } from '../../engine/sound/recipe';
import { knock, rubbed, scatter, tick } from './gestures';

/** What the things on the table say when they are handled. */
export const things = {
  // Bubble wrap.
  点击泡沫: {
    takes: 6,
    vary: 0.06,
    parts: [
      { tone: 'sine', hz: [1050, 420], ring: 0.045, stray: 0.18 },
      { noise: 'band', hz: 2100, narrow: 1.3, ring: 0.03, stray: 0.25 },
      scatter(2, 0.05, { noise: 'high', hz: 3600, ring: 0.02, stray: 0.3 }, 0.3),
    ],
  },
  // A wooden doll closes over a smaller one: a short twist, then the halves meet.
  套娃: {
    room: 0.25,
    parts: [
      { noise: 'band', hz: [700, 1000], narrow: 4, grit: 170, length: 0.12, attack: 0.03, release: 0.05, volume: 0.8 },
      ...knock(392, 0.13),
      ...knock(523, 0.2, 0.55),
    ],
  },
  // A row of them moves up.
  套娃音效: {
    room: 0.15,
    volume: 0.8,
    parts: [{ repeat: 4, every: 0.07, climb: 1.122, loose: 0.15, volume: [0.6, 1], parts: knock(440) }],
  },
  烧烤: {
    volume: 0.65,
    parts: [
      { noise: 'high', hz: 3000, grit: 2500, length: 2.6, attack: 0.12, release: 0.9, swell: [2.3, 0.3], volume: 0.6 },
      { noise: 'band', hz: 1300, length: 2.4, attack: 0.15, release: 0.9, volume: 0.35 },
      scatter(45, 2.3, { noise: 'band', hz: 2300, narrow: 2, ring: 0.025, stray: 0.5 }, [2.2, 2.2, 0.6]),
    ],
  },
  // Wooden blocks: the first ones slip, then all of them tumble over the table.
  叠高高掉落: {
    room: 0.35,
    vary: 0,
    parts: [
      { tone: 'triangle', hz: [520, 760, 420], length: 0.4, attack: 0.05, release: 0.1, vibrato: [11, 0.05], volume: 0.16 },
      { repeat: 16, every: 0.075, at: 0.42, loose: 0.9, climb: 0.975, volume: [0.6, 1, 0.8, 0.3], parts: knock(560) },
      { repeat: 7, every: 0.13, at: 0.6, loose: 0.9, volume: [1, 0.3], parts: knock(300) },
    ],
  },
  盒子打开: {
    room: 0.2,
    parts: [
      { noise: 'band', hz: [700, 1600], grit: 400, length: 0.16, attack: 0.05, release: 0.07, volume: 0.6 },
      { tone: 'sine', hz: [380, 700], at: 0.13, ring: 0.1, volume: 0.5 },
      ...knock(494, 0.14, 0.8),
    ],
  },
  盒子关上: {
    room: 0.2,
    parts: [
      { noise: 'band', hz: [1500, 700], length: 0.1, attack: 0.04, release: 0.04, volume: 0.4 },
      ...knock(494, 0.09),
      ...knock(350, 0.1, 0.5),
    ],
  },
  // Latch, hinge, and air that moves.
  开门: {
    room: 0.3,
    parts: [
      tick(1200, 0, 0.6),
      ...knock(620, 0.05, 0.5),
      {
        tone: 'triangle', hz: [310, 420, 380, 520], at: 0.14, length: 0.34, attack: 0.05, release: 0.1,
        vibrato: [23, 0.06], volume: [0.05, 0.15, 0.08],
      },
      { noise: 'band', hz: [500, 900], at: 0.12, length: 0.4, attack: 0.15, release: 0.2, volume: 0.5 },
    ],
  },
  关门: {
    room: 0.3,
    parts: [
      { noise: 'band', hz: [900, 500], length: 0.16, attack: 0.08, release: 0.04, volume: 0.4 },
      { tone: 'sine', hz: [240, 130], at: 0.15, ring: 0.15, volume: 0.3 },
      ...knock(560, 0.15), ...knock(370, 0.155, 0.5),
      tick(1100, 0.19, 0.5),
    ],
  },
  开关: { parts: [...knock(1150, 0, 0.5), ...knock(760, 0.045)] },
  存钱: {
    room: 0.25,
    volume: 0.75,
    parts: [
      {
        repeat: 2, every: 0.08, climb: 1.33,
        parts: [
          { bell: 1.51, hz: 1500, bright: 0.6, attack: 0.004, ring: 0.4 },
          { bell: 1.51, hz: 2250, bright: 0.5, attack: 0.004, ring: 0.3, volume: 0.4 },
        ],
      },
      ...knock(440, 0.2, 0.6),
    ],
  },
  拉链: {
    parts: [
      {
        repeat: 30, every: 0.014, climb: 1.022, volume: [0.5, 1, 0.9],
        parts: [{ noise: 'band', hz: 1700, narrow: 2.5, ring: 0.014 }],
      },
      tick(1800, 0.43, 0.4),
    ],
  },
  // A fingertip on wet paint.
  点击: {
    takes: 4,
    vary: 0.05,
    room: 0.2,
    parts: [
      { tone: 'sine', hz: [380, 760], ring: 0.07, stray: 0.1 },
      { bell: 3, hz: 880, bright: 0.5, at: 0.02, ring: 0.14, volume: 0.4, stray: 0.06 },
    ],
  },
  // A pencil that writes; it goes on as long as the hand does.
  铅笔: rubbed(1350, { narrow: 1.4, grit: 900 }, { noise: 'band', hz: 800, narrow: 1.2, swell: [7.6, 0.6], volume: 0.3 }),
  // A soft brush, full of ink: it is set down, drawn and lifted.
  毛笔: {
    takes: 3,
    volume: 0.7,
    parts: [
      { tone: 'sine', hz: [260, 180], ring: 0.05, volume: 0.3 },
      { noise: 'band', hz: [900, 1700, 2400], narrow: 0.9, grit: 500, length: 0.42, attack: 0.08, release: 0.2 },
    ],
  },
  // A page: lifted with a rustle, laid down with a flap.
  翻书: {
    takes: 2,
    volume: 0.8,
    parts: [
      { noise: 'band', hz: [1200, 2300, 1600], grit: 500, length: 0.26, attack: 0.08, release: 0.1, volume: 0.7 },
      { noise: 'band', hz: [1500, 800], at: 0.27, attack: 0.01, ring: 0.1 },
    ],
  },
  撕: {
    takes: 2,
    volume: 0.8,
    parts: [
      {
        noise: 'band', hz: [1100, 1700, 2500], grit: 320, length: 0.4, attack: 0.02, release: 0.06,
        volume: [0.6, 0.8, 1],
      },
    ],
  },
  剪刀: {
    takes: 2,
    volume: 0.7,
    parts: [
      { noise: 'band', hz: [1200, 2300], narrow: 1.5, grit: 700, length: 0.12, attack: 0.04, volume: 0.6 },
      ...knock(900, 0.11, 0.5),
      tick(1700, 0.11, 0.35),
    ],
  },
  // A knife through something crisp, down to the board.
  切: {
    takes: 3,
    parts: [
      { noise: 'band', hz: [2200, 1300], grit: 500, length: 0.06, attack: 0.01, volume: 0.6 },
      ...knock(480, 0.055),
    ],
  },
  // A blade runs through cardboard.
  割破: {
    volume: 0.85,
    parts: [
      { noise: 'band', hz: [1200, 1900, 2600], narrow: 0.9, grit: 260, length: 0.42, attack: 0.03, release: 0.06 },
      ...knock(240, 0.42, 0.6),
    ],
  },
  // A ripe fruit lands on others.
  水果落: {
    takes: 3,
    volume: 0.7,
    parts: [
      { tone: 'sine', hz: [760, 460], attack: 0.002, ring: 0.07, stray: 0.12 },
      { noise: 'band', hz: 900, narrow: 1.4, attack: 0.002, ring: 0.03, volume: 0.6 },
    ],
  },
  // It sizzles for as long as the fire burns.
  烹饪: {
    loop: 2,
    volume: 0.4,
    parts: [
      { noise: 'high', hz: 3000, grit: 2200, volume: 0.6 },
      { noise: 'band', hz: 1200, volume: 0.25 },
      scatter(30, 2, { noise: 'band', hz: 2300, narrow: 2, ring: 0.025, stray: 0.5 }, 2),
    ],
  },
  // Scissors that go through a shell, snip by snip.
  切开: {
    loop: 1.6,
    volume: 0.5,
    parts: [
      {
        repeat: 4, every: 0.4, loose: 0.12,
        parts: [
          { noise: 'band', hz: [1100, 2000], narrow: 1.5, grit: 700, length: 0.16, attack: 0.05, release: 0.04, stray: 0.1 },
          { bell: 1.4, hz: 1500, bright: 0.5, at: 0.15, ring: 0.05, volume: 0.35, stray: 0.08 },
          { bell: 3, hz: 800, at: 0.15, ring: 0.08, volume: 0.5, stray: 0.08 },
        ],
      },
    ],
  },
  去虾线: rubbed(900, { narrow: 2.4, grit: 260 }, scatter(20, 3.4, { tone: 'sine', hz: [500, 900], ring: 0.06, stray: 0.3 }, 0.4)),
  // Clicks, and then the gas catches.
  燃气灶: {
    parts: [
      { repeat: 3, every: 0.09, parts: [tick(2300, 0, 0.5)] },
      { noise: 'low', hz: [300, 900, 500], at: 0.28, length: 0.6, attack: 0.04, release: 0.4 },
    ],
  },
  燃气灶关: { parts: [tick(1500, 0, 0.5), ...knock(420, 0.04), { noise: 'low', hz: [600, 200], length: 0.3, attack: 0.01, release: 0.25, volume: 0.5 }] },
  倒粉状: {
    volume: 0.6,
    parts: [
      { noise: 'high', hz: [2800, 3600, 3000], grit: 3500, length: 1.1, attack: 0.12, release: 0.35, swell: [6, 0.3] },
    ],
  },
  // A garden in the morning: one bird asks, another answers, and then all of them sing.
  鸟鸣: {
    room: 0.5,
    volume: 0.6,
    parts: [
      { repeat: 3, every: 0.14, parts: [{ tone: 'sine', hz: [1500, 2100, 1800], length: 0.1, attack: 0.02, release: 0.05 }] },
      { repeat: 2, every: 0.24, at: 0.75, parts: [{ tone: 'sine', hz: [2500, 1800], length: 0.18, attack: 0.03, release: 0.08, volume: 0.7 }] },
      {
        repeat: 7, every: 0.42, at: 1.4, loose: 0.5,
        parts: [
          { repeat: 3, every: 0.09, climb: 1.08, parts: [{ tone: 'sine', hz: [1650, 2200, 1750], length: 0.07, attack: 0.02, release: 0.03, stray: 0.14 }] },
        ],
      },
      { repeat: 3, every: 0.95, at: 1.7, parts: [{ tone: 'sine', hz: [1250, 1500, 1320], length: 0.5, attack: 0.05, release: 0.2, vibrato: [26, 0.05], volume: 0.7 }] },
      { repeat: 4, every: 0.7, at: 1.55, loose: 0.4, parts: [{ tone: 'sine', hz: [2900, 2300], length: 0.16, attack: 0.03, release: 0.08, volume: 0.3, stray: 0.1 }] },
    ],
  },
  // A piece of powder between tweezers.
  夹起来: { takes: 2, volume: 0.7, vary: 0.05, parts: [tick(2100, 0, 0.6), { noise: 'high', hz: 4200, at: 0.04, length: 0.08, release: 0.05, volume: 0.3 }] },
  // A wooden stamp comes down on powder, and leaves it with a soft pop.
  印章: {
    room: 0.25,
    parts: [
      ...knock(262),
      { noise: 'low', hz: 500, ring: 0.12, volume: 0.9 },
      { noise: 'high', hz: 3000, grit: 2600, at: 0.02, length: 0.3, release: 0.22, volume: 0.3 },
      { tone: 'sine', hz: [320, 720], at: 0.66, ring: 0.08, volume: 0.5 },
    ],
  },
  // It runs out of its tube for a second.
  挤胶水: {
    volume: 0.6,
    parts: [
      { noise: 'band', hz: [420, 900, 600], narrow: 2, grit: 60, length: 0.95, attack: 0.1, release: 0.2 },
      { tone: 'sine', hz: [210, 330, 260], length: 0.9, attack: 0.1, release: 0.2, volume: 0.3 },
    ],
  },
} satisfies Record<string, Recipe>;
