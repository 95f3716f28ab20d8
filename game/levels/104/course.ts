import { within } from '../../gameform/items/fits';
import type { Course, Step, Together } from '../../gameform/course/step';
import type { levelMap104 } from './map';
import { boil, cut, ladle, scoop, stamp, stirred } from './paste';

const oils = ['芝麻油_1', '蓖麻油_2'];
const herbs = ['藜芦_3', '干姜_4', '桃仁_5'];
const powders = ['藏红花_6', '朱砂_7', '珍珠_8', '蓖麻油高_9'];

/** In any order, but not before their turn: that is seen by the light. What is in there is called after them. */
const into = (vessel: string, tools: readonly string[], first: Step<levelMap104> = {}): Together<levelMap104> => ({
  together: tools.map((tool, index) => [{ tool, fills: `${vessel}/放${tool}`, guards: vessel, lit: true, ...(index === 0 ? first : {}) }]),
});

/** Red paste for seals: silk from a lotus, oils boiled with herbs, cinnabar, and a strong arm. */
export const course: Course<levelMap104> = [
  { tool: '小刀', at: '小刀1', does: cut, lays: ['小刀'] },
  { done: '莲藕杆', lays: [], before: (map) => map.letGo() },
  { things: 'hanks', onto: 'tray/places', as: { swaps: true, fits: within(150) }, before: (map) => map.gatherSilk() },
  into('锅', oils, { on: 'layer2', lays: [...oils, ...herbs] }),
  into('锅', herbs),
  { taps: '电磁炉', strict: true, does: boil, lays: [] },
  {
    tool: '勺子_11',
    scoops: '锅',
    into: '蓖麻油膏',
    times: 3,
    does: ladle,
    atRelease: true,
    lays: ['勺子_11'],
    before: (map) => map.bring('蓖麻油膏'),
  },
  into('臼', powders, { on: 'layer3', lays: [...powders, '勺子_12'] }),
  {
    tool: '勺子_12',
    stirs: '臼/streaks',
    way: 3600,
    from: powders.map((name) => `臼/放${name}`),
    becomes: '臼/藕丝搅和搅和',
    does: stirred,
    atRelease: true,
  },
  { things: 'silk', onto: '臼/places', as: { swaps: true, fits: within(150) }, lays: [] },
  { done: '棒子_10', before: (map) => map.letPound() },
  { tool: '勺子_13', scoops: '臼', into: '碗2', times: 3, does: scoop, atRelease: true, lays: ['勺子_13'], before: (map) => map.serve() },
  { tool: '玉玺_14', dips: '碗2', at: '红印章', does: stamp, on: 'layer4', lays: ['玉玺_14'] },
];
