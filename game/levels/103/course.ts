import { by, easeIn, hide, sineInOut, sineOut, to, together, type Node } from '../../../engine';
import { Lite } from '../../core/lite';
import { oneByOne, type Course } from '../../gameform/course/step';
import { liftOff } from '../../gameform/level/moves';
import { findings, keys } from './keys';
import type { levelMap103 } from './map';

const pull = (key: Node): void => {
  Lite.audio?.playAudio('拆键');
  liftOff(key, { seconds: 0.35 });
};

/** Seconds from one puff of air to the next. */
const BREATH = 1;

/** It flies off as if it weighed nothing. */
const blow = (thing: Node, blower: Node): void => {
  Lite.audio?.playAudio('气');
  Lite.entity.showEntity('suixie', thing.parent!, thing.position);
  // Until it has drawn breath there is no air in it.
  blower.need('look').run(to(0.1, { scale: 0.62 }, sineOut), to(BREATH - 0.1, { scale: 1 }, sineInOut));
  const { x } = blower.worldPosition;
  const away = Math.sign(thing.worldPosition.x - x) || -1;
  thing.run(
    together(by(0.7, { x: away * 620, angle: away * -300 }, easeIn(1)), by(0.7, { y: 260 }, sineOut)),
    to(0.1, { opacity: 0 }),
    hide,
  );
};

/** The crust comes off first, then the keys, and what lies under them. The mushroom may go whenever somebody dares. */
export const course: Course<levelMap103> = [
  {
    together: [
      oneByOne<levelMap103>(
        { tool: '鸡毛刷子', wipes: 'ticket1' },
        { tool: '清洁剂', paints: 'ticket2' },
        { tool: '毛刷子', paints: '洗衣粉ticket', along: ['香皂ticket', 'ticket2'] },
        { tool: '抹布', wipes: 'ticket4', along: '洗衣粉ticket' },
        { tool: '镊子', touches: keys.map(({ name }) => `anjian/${name}`), does: pull, pace: 0.02, atRelease: true },
        { tool: '气球', touches: findings.map(({ name }) => `ticket5/${name}`), does: blow, pace: BREATH },
        { tool: '小刀1', wipes: 'ticket6', along: 'ticket3' },
        { tool: '抹布1', wipes: 'ticket7', after: (map) => map.clearTray() },
      ),
      [{ off: 'handremove/蘑菇' }],
    ],
  },
];
