import type { Node } from '../../../engine';
import type { Course } from '../../gameform/course/step';
import { showHome } from '../../gameform/items/show-home';
import type { levelMap78 } from './map';

/** Nothing else lies there that would tell what to do. */
const byHand = { as: { swaps: true }, beckons: showHome } as const;
/** Or the piece above would hang in the air. */
const isUppermost = ({ name, y, parent }: Node): boolean => parent!.children.every((other) => other.name !== name || other.y <= y);
const washing = ['棉线', '酒精棉', '溶液', '刷子'];

/** What is left of a broken lipstick is collected, melted and cast, and gets back into its clean tube. */
export const course: Course<levelMap78> = [
  {
    tool: '镊子',
    takes: '口红2',
    into: '量杯',
    does: (piece, cup, map) => map.collect(piece, cup),
    atRelease: true,
    lays: ['镊子', '铲子'],
  },
  {
    tool: '铲子',
    takes: '口红1',
    into: '量杯',
    guards: '断口',
    isRipe: isUppermost,
    atRelease: true,
    does: (piece, cup, map) => map.collect(piece, cup),
  },
  { tool: '棉线', wipes: 'ticket2', left: 55, cell: 50, brush: 50, lays: washing, before: (map) => map.clearCup() },
  { tool: '酒精棉', wipes: 'ticket1', left: 55, cell: 100, brush: 100 },
  { tool: '溶液', fills: '水滴' },
  // Three strokes, down and up again.
  { tool: '刷子', stirs: '外壳范围', way: 800, from: ['残渣2', '水滴'], becomes: 'ticket3', meanwhile: (share, map) => map.foamUp(share) },
  { tool: '酒精棉', wipes: 'ticket3', left: 55, cell: 100, brush: 100 },
  // The beaker stands on the heater meanwhile: nobody is blamed for trying to pour what is still solid.
  { on: 'layer2', tool: '膏体', fills: 'tools/量杯1/粉', harmless: ['量杯1'] },
  { taps: '加热器/开关', does: (_, __, map) => map.melt(), harmless: ['量杯1'] },
  { tool: '量杯1', fills: '磨具2/口红磨具' },
  { on: 'layer3', things: 'layer3/moulds', onto: 'layer3/冰柜/places', ...byHand },
  { done: '冰柜', before: (map) => map.freeze() },
  { off: '冰柜/places/磨具' },
  { on: 'layer4', things: 'layer4/moulds', onto: 'layer4/places', ...byHand, after: (map) => map.fit() },
  { off: 'places/橡胶模', before: (map) => map.pointUp() },
];
