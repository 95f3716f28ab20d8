import { easeIn, hide, to, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import type { Course } from '../../gameform/course/step';
import { gleamOver, nudge } from '../../gameform/items/feedback';
import type { levelMap130 } from './map';
import { STRIPS, TAPS } from './places';

const all = ['漂白剂', '刷子', '水龙头', '吹风机', '打气筒', '喷枪', '胶带', '笔'];

/** Almost out of its pit: a small movement is lost beside a cat that cheers. */
function strain(ball: Node): void {
  gleamOver(ball);
  nudge(ball, 0, 96);
}

/** A flat ball is dug out, washed, pumped up, painted, and thrown. */
export const course: Course<levelMap130> = [
  {
    tool: '铲子',
    takes: ['物5', '物4', '物3', '物2'],
    atRelease: true,
    lays: ['铲子'],
    does: (lump) => {
      Lite.audio?.playAudio('物品吸附音效');
      lump.run(to(0.5, { y: -900, angle: lump.angle + 40 }, easeIn(2)), hide);
    },
  },
  { tool: '高压水枪', wipes: '香皂ticket', lays: ['高压水枪'] },
  { off: 'wuqiu', lays: [], beckons: strain },
  { tool: '漂白剂', wipes: 'ticket1', left: 24, foam: 0, on: '浴室', through: 'gleam', lays: all, before: (map) => map.goTo('bathroom') },
  { tool: '刷子', paints: '洗衣粉ticket', along: ['洗衣液ticket', 'ticket8'], covers: '洗衣液ticket' },
  { tool: '水龙头', wipes: '洗衣粉ticket', before: ({ wet }) => (wet.active = true) },
  { tool: '吹风机', wipes: 'ticket3' },
  { tool: '打气筒', at: 'daqi', does: (_place, pump, map) => map.inflate(pump) },
  { tool: '喷枪', paints: 'ticket2' },
  { tool: '胶带', touches: 'taped', times: STRIPS },
  { tool: '笔', paints: 'ticket4' },
  { done: '篮球', lays: [], before: (map) => map.admire() },
  {
    taps: 'lanqiu',
    times: TAPS,
    on: '球场',
    through: 'gleam',
    does: (ball, _finger, map) => map.play(ball),
    before: (map) => map.enterCourt(),
  },
];
