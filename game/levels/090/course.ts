import { within } from '../../gameform/items/fits';
import type { Course } from '../../gameform/course/step';
import { bake, cut, press, rolled } from './baking';
import type { levelMap90 } from './map';

const pantry = ['油_1', '黄_3', '面粉_2'];
/** Whatever is let go beside its place lies there. The holders are smaller than the scene, and so are their units. */
const packed = (reach: number) => ({ swaps: true, fits: within(reach), goesHome: false });

/** Mooncakes: stirred, kneaded, rolled, cut, filled, pressed, glazed, baked and packed. */
export const course: Course<levelMap90> = [
  { together: [[{ tool: '油_1', fills: '碗/油', lays: pantry }], [{ tool: '黄_3', fills: '碗/黄' }]] },
  { tool: '捣蛋器_4', stirs: '碗/beaten', way: 2600, from: ['碗/油', '碗/黄'], becomes: '碗/糖油混合', lays: [...pantry, '捣蛋器_4'] },
  { tool: '面粉_2', fills: '碗/面粉', lays: pantry },
  { tool: '刷子_5', stirs: '碗/kneaded', way: 2600, from: ['碗/糖油混合', '碗/面粉'], becomes: '碗/面团', lays: [...pantry, '刷子_5'] },
  {
    tool: '擀面杖_6',
    on: 'layer2',
    stirs: '擀面杖范围',
    way: 2400,
    from: '面团',
    becomes: '面条1',
    meanwhile: rolled,
    does: cut,
    lays: ['擀面杖_6'],
  },
  { things: 'showNode', onto: 'hideNode', as: { fits: within(50), goesHome: false, clip: '戴美瞳' }, lays: [] },
  { tool: '磨具_7', at: '面饼', does: press, lays: ['磨具_7'] },
  { tool: '刷子1_8', on: 'layer3', dips: '油碗', paints: 'ticket1', brush: 110, shown: 90, before: (map) => map.bring('layer3') },
  { on: 'layer4', taps: '开关', does: bake, before: (map) => map.bring('layer4') },
  { on: 'layer5', through: 'steam', things: 'last', onto: 'layer5/tray/礼盒', as: packed(62) },
  { things: 'layer5/tray', onto: 'gift/places', as: packed(130) },
  { things: 'layer5/tin', onto: 'gift/places', as: packed(130) },
];
