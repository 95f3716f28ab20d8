import type { Pictures } from '../../../../art/picture';
import { bar, many, range, stroke } from '../../../../art/shapes';
import { brass, flat, solid, steel, teal, tool } from '../../../../art/props/prop';
import { art, props } from '../../../../art/props';

/** A blunt little hook that gets under every nail. */
const hook = tool(136, 136, { tip: [12, 12], turn: -45 },
  solid(stroke('M0 2C-13 2 -15 18 -4 24C1 27 0 34 0 40V78', 8, '#c9c0d8'), 2),
  solid(bar(-5, 40, 10, 44, 4, steel), 2),
  solid(bar(-11, 76, 22, 86, 11, teal) + bar(-12, 74, 24, 16, 6, brass), 3),
  flat(many(range(6), (index) => stroke(`M-6 ${104 + index * 8}H6`, 3, '#14606e', 'opacity=".45"'))),
);

export const careTools: Pictures = {
  水枪: art('washerGun', 0.62),
  甲缝勾: hook.picture,
  指甲钳: art('nailClipper', 0.7),
  logo2: art('nailClipperPressed', 0.7),
  刮刀: art('scraper', 0.73),
  钳子: art('pliers', 0.72),
  棉签: art('swab', 0.8),
  打磨机: art('grinder', 0.62),
  logo: props['sandingDisc']!,
  喷雾: art('sprayBottle', 0.69),
};
