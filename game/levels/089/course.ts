import { within } from '../../gameform/items/fits';
import type { Course, Step } from '../../gameform/course/step';
import { cutJoint, hammer, pry, pushOut, season, shellOff, showCut, snipLegs, split } from './crab';
import type { levelMap89 } from './map';

/** A heap of meat goes into the bowl. */
const served = (things: string): Step<levelMap89> => ({
  things,
  onto: '碗/places',
  as: { swaps: true, fits: within(170) },
  lays: [],
});

/** A crab is taken apart from its legs to its back, and all that is good of it comes together in one bowl. */
export const course: Course<levelMap89> = [
  { tool: '剪刀', touches: ['左腿', '右腿'], does: snipLegs, lays: ['剪刀'] },
  { tool: '剪刀', on: 'layer2', touches: ['关节1', '关节2'], does: cutJoint, lays: ['剪刀'] },
  { tool: '针', touches: '肉', does: pushOut, pace: 1, lays: ['针'] },
  { tool: '锤子', on: 'layer3', at: '蟹背1', does: hammer, lays: ['锤子'] },
  { tool: '铲子', at: '蟹背2', does: pry, lays: ['铲子'] },
  { tool: '镊子', takes: '垃圾', heldUntil: 200, lays: ['镊子'] },
  { tool: '剪刀', touches: '蟹背3', does: split, lays: ['剪刀'], before: showCut },
  {
    tool: '勺子',
    wipes: ['左斜蟹膏ticket', '右斜蟹膏ticket'],
    into: '../碗',
    left: 10,
    lays: ['勺子'],
    before: (map) => map.bringBowl(),
  },
  { tool: '剪刀', touches: ['左肉壳', '右肉壳'], does: shellOff, lays: ['剪刀'] },
  { tool: '刀', wipes: ['左壳肉ticket', '右壳肉ticket'], left: 20, lays: ['刀'], after: (map) => map.heapUp(1) },
  served('layer3/挖出肉'),
  { tool: '镊子', on: 'layer4', takes: '垃圾', lays: ['镊子'] },
  { tool: '刀', wipes: '背壳肉ticket', left: 20, lays: ['刀'], after: (map) => map.heapUp(1) },
  served('layer4/挖出肉'),
  { tool: '勺', on: 'layer5', dips: '肉', at: '调料', share: 0.3, does: season, lays: ['勺'], before: (map) => map.clearBowl() },
];
