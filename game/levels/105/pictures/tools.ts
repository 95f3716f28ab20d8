import { flat, solid, steel, teal, tool, white } from '../../../../art/props/prop';
import { art } from '../../../../art/props';
import type { Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { glow, gradient, paint } from '../../../../art/style';

/** Sucks up whatever there is. */
const suction = tool(160, 160, { tip: [20, 20], turn: -45 },
  solid(stroke('M0 6C-2 40 0 70 0 96', 17, '#bfeaf7'), 3), flat(stroke('M-4 12C-5 40 -4 64 -4 90', 4, '#ffffff', 'opacity=".9"') + oval(0, 5, 9, 5, '#4a8aa0')),
  solid(bar(-16, 88, 32, 96, 14, teal), 4), flat(many(range(3), (index) => stroke(`M-9 ${108 + index * 14}H9`, 4, '#ffffff', 'opacity=".6"'))),
);
/** A jet as thin as a hair. */
const flosser = tool(160, 160, { tip: [20, 20], turn: -45 },
  solid(stroke('M0 4V70', 8, '#d5dfe8'), 2), solid(bar(-10, 58, 20, 20, 6, steel), 3), solid(bar(-20, 72, 40, 112, 18, white), 4), flat(oval(0, 104, 10, 13, '#5bb8f2') + bar(-6, 132, 12, 34,
    6, '#5bb8f2', 'opacity=".4"')),
);
const lamp = tool(160, 160, { tip: [34, 34], turn: -45 },
  solid(bar(-8, 18, 16, 60, 6, steel), 3), solid(bar(-17, 66, 34, 110, 16, white), 4), solid(bar(-36, -20, 72, 42, 20, white), 4),
  flat(bar(-28, -14, 56, 26, 13, gradient(['#d3f6ff', '#5bc8ff'])) + oval(0, 96, 8, 8, '#5bb8f2')),
);
/** Bent like a tongue is broad. */
const scraper = tool(160, 160, { tip: [30, 30], turn: -45 },
  solid(shape('M-34 -6C-34 -20 34 -20 34 -6C34 24 12 34 8 60H-8C-12 34 -34 24 -34 -6ZM-22 -2C-20 14 -6 24 0 36C6 24 20 14 22 -2C12 -8 -12 -8 -22 -2Z', gradient(['#ffd9c0', '#f2a07a',
    '#c9683f']), 'fill-rule="evenodd"'), 3),
  solid(bar(-13, 54, 26, 120, 13, teal), 4),
);

export const toolPictures: Pictures = {
  水管: art('washerGun', 0.62),
  吸管: suction.picture,
  冲牙器: flosser.picture,
  镊子: art('tweezers', 0.8),
  喷雾: art('sprayBottle', 0.69),
  美白仪: lamp.picture,
  刮舌仪: scraper.picture,
  shine: paint(220, 220, oval(110, 110, 108, 108, glow('#e6fbff 0.9', '#8fdcff 0.5', '#8fdcff 0')), 0.5),
};
