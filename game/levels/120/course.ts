import { within } from '../../gameform/items/fits';
import type { Course } from '../../gameform/course/step';
import type { levelMap120 } from './map';
import { brew, mix, scratch, SHAKE, shaken, snip } from './tea';

const shaker = 'tools/雪克杯';

/** Milk tea: a torn stocking becomes a strainer, and what runs through it is mixed with milk and shaken. */
export const course: Course<levelMap120> = [
  { taps: '丝袜袋', before: scratch },
  { on: 'layer2', tool: '剪刀', touches: '丝袜/jian1', does: snip, lays: ['剪刀'] },
  { tool: '剪刀', touches: '丝袜/jian2', does: snip },
  {
    things: 'layer2/bag',
    onto: '雪克杯/slots',
    as: { swaps: true, fits: within(160) },
    lays: ['雪克杯'],
    before: (map) => map.makeBag(),
  },
  {
    tool: '茶勺',
    scoops: '茶罐',
    into: `${shaker}/slots/siwadai`,
    does: (bag, _, map) => map.fillBag(bag),
    atRelease: true,
    lays: ['雪克杯', '茶勺'],
    before: (map) => map.bringTin(),
  },
  { tool: '水壶', fills: `${shaker}/茶水`, does: brew, lays: ['雪克杯', '水壶'], before: (map) => map.clearTin() },
  { off: `${shaker}/slots/siwadai`, lays: ['雪克杯'] },
  { tool: '牛奶', fills: `${shaker}/奶茶分离`, lays: ['雪克杯', '牛奶'] },
  {
    tool: '雪克杯',
    touches: 'shaking',
    stay: SHAKE,
    during: mix,
    does: shaken,
    atRelease: true,
    lays: ['雪克杯'],
    before: (map) => map.close(),
  },
  {
    together: [
      [{ on: 'layer3', tool: '雪克杯1', fills: '奶茶杯/奶茶' }],
      [{ on: 'layer3', things: 'fruit', onto: '奶茶杯/places', as: { swaps: true, fits: within(320) } }],
    ],
  },
];
