import { pick } from '../../../art/sounds';
import type { BundleContent } from '../../../engine';
import { particleEffect } from '../../gameform/effects/particle-effect';
import { warmAir } from '../../gameform/tools/jets';
import { level94 } from './scene';

/** What falls out of a bag that is shaken, or off wood that is ground. */
const falling = (name: string, shows: string | string[], rate: number, spread: number) =>
  particleEffect(name, {
    shows,
    rate,
    life: [0.3, 0.5],
    speed: [120, 260],
    angle: -90,
    spread,
    gravity: 300,
    area: [50, 10],
    size: [0.6, 1.2],
    spin: [-200, 200],
    opacity: [1, 1, 0],
  });

export default {
  entities: [
    level94,
    falling('polished', 'grain', 40, 180),
    falling('shazi', 'grain', 110, 14),
    falling('beike', ['littleShell', 'grain'], 26, 16),
    warmAir('chuifengji'),
  ],
  sounds: pick('打磨', '涂抹保湿霜', '喷火枪', '搅拌', '倒粉状', '倒瓜子'),
} satisfies BundleContent;
