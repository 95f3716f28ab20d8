import { by, call, repeat, to, type Node } from '../../../engine';
import { hush, loop } from '../../core/audio/loop';
import { Lite } from '../../core/lite';
import type { Course } from '../../gameform/course/step';
import { hop } from '../../gameform/items/feedback';
import { fade, reveal } from '../../gameform/level/moves';
import type { levelMap32 } from './map';
import { names } from './recipe';

/** Turns of the clock's hands while it freezes. */
const FREEZING = { seconds: 5, minute: -3600, hour: -120 };

/** It hums, and shakes a little with it. */
const SHAKE = { way: 2, seconds: 0.05 };

/** The door falls shut, a clock runs while frost grows on it, and it rings. */
function freeze(open: Node, _: Node, map: levelMap32): number {
  const freezer = open.parent!;
  const dial = freezer.need('表盘');
  const { seconds, minute, hour } = FREEZING;
  const ring = (): void => {
    hush(freezer);
    if (map.isSettled) return;
    Lite.audio?.playAudio('叮');
    hop(freezer, 16);
  };
  const door = freezer.need('关闭冰柜');
  const { way, seconds: moment } = SHAKE;
  reveal(door, 0.12);
  reveal(freezer.need('rime'), seconds);
  door.run(repeat(seconds / moment / 2, to(moment, { x: way }), to(moment, { x: 0 })));
  fade(open, 0.25);
  Lite.audio?.playAudio('关冰箱门');
  loop(freezer, '时钟');
  dial.need('分针').run(by(seconds, { angle: minute }));
  dial.need('时针').run(by(seconds, { angle: hour }), call(ring));
  return seconds + 1;
}

/** Ice cream by recipe: weighed, stirred, frozen, and freed from its frost. */
export const course: Course<levelMap32> = [
  // The recipe knows what comes next.
  { done: 'weighed', lays: [...names, '搅拌棍'] },
  { done: '搅拌棍' },
  { on: 'freezerNode', taps: '打开冰柜', does: freeze },
  { on: 'plateNode', tool: '喷火枪', touches: '雪糕', does: (bar) => fade(bar.need('frost'), 0.6), atRelease: true },
];
