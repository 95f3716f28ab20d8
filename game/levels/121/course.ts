import { to } from '../../../engine';
import type { Course } from '../../gameform/course/step';
import { fade } from '../../gameform/level/moves';
import { press, prick, soothe } from './handwork';
import type { levelMap121 } from './map';
import { tools } from './tools';

/** Once all lashes are out, there is nothing left for the tweezers to hurt. */
const harmless = ['镊子'];

/** The foam has soaked in, and the lashes can be seen in what is left of it until they are out. */
const SOAKED = 120;

/** A stye is found behind a pair of glasses; its lashes are plucked, it is opened, pressed out and creamed. */
export const course: Course<levelMap121> = [
  { taps: '眼镜', lays: [], does: (_, __, map) => map.takeOffGlasses() },
  { tool: '眼贴', puts: '眼贴', lays: Object.keys(tools), after: (map) => map.goNear() },
  { tool: '睫毛膏', paints: '睫毛ticket', after: ({ roleNode }) => void roleNode.need('睫毛ticket').run(to(1, { opacity: SOAKED })) },
  { tool: '镊子', takes: '睫毛', heldUntil: 200, atRelease: true, after: ({ roleNode }) => fade(roleNode.need('睫毛ticket'), 1) },
  { tool: '卸妆巾', wipes: '眼状ticket', along: '泪痕ticket', harmless },
  { tool: '挤痘针', touches: '麦粒肿', does: prick, atRelease: true, harmless },
  { tool: '毛巾', at: '麦粒肿', after: press, harmless },
  { tool: '酒精棉片', wipes: '油脂ticket', guards: '麦粒肿', harmless },
  { tool: '棉签', paints: '药霜ticket', ends: soothe, harmless },
];
