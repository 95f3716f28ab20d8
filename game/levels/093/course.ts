import { oneByOne } from '../../gameform/course/step';
import { enter, fade, leave, reveal } from '../../gameform/level/moves';
import { peel, press, soak } from './handwork';
import type { levelMap93 } from './map';

/** Comes up from below with its step, and goes with it. */
const withJar = (jar: 'maskJar' | 'oilJar') => ({
  before: (map: levelMap93) => enter(map[jar], 'bottom', { seconds: 0.5 }),
  after: (map: levelMap93) => leave(map[jar], 'bottom', { seconds: 0.5 }),
});

/** The skin around dry lips is healed, then the lips themselves, and then they are painted. */
export const course = oneByOne<levelMap93>(
  { tool: '刮刀', wipes: '胡子ticket' },
  { tool: '挤逗器', touches: '痘痘', does: press },
  { tool: '芦荟胶', paints: '芦荟胶显示ticket', shown: 80 },
  { tool: '棉签', paints: '芦荟胶抹匀ticket', along: ['芦荟胶显示ticket', '红肿ticket'], ends: soak('痘痘') },
  {
    tool: '棉签',
    paints: '药膏ticket',
    along: '疱疹ticket',
    ends: soak(),
    before: ({ ointment }) => reveal(ointment, 0.3),
    after: ({ ointment }) => fade(ointment, 0.3),
  },
  { tool: '镊子', touches: '撕皮肤', does: peel },
  { tool: '唇膜', dips: '../唇膜罐', paints: ['唇膜2ticket', '唇膜1ticket'], along: '伤口ticket', ...withJar('maskJar') },
  { tool: '棉签', wipes: '唇膜1ticket' },
  { tool: '棉片', wipes: '唇膜2ticket' },
  { tool: '棉签', dips: '../唇油罐', paints: '唇油显示ticket', along: '唇纹ticket', ...withJar('oilJar') },
  { tool: '膜', puts: '膜', after: ({ roleNode }) => fade(roleNode.need('mouth/膜'), 1) },
  { tool: '口红', paints: '口红ticket', covers: '唇油显示ticket' },
);
