import { resize, type Pictures } from '../../../../art/picture';
import { art } from '../../../../art/props';
import { coral, flat, plum, solid, teal, tool, wood } from '../../../../art/props/prop';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';
import { down } from '../../../../art/style';

/** One half of a pair that holds together through the glass. */
const magnet = (hue: string, bristles: string) => tool(130, 120, { tip: [65, 60] },
  solid(many(range(8), (index) => bar(-49 + index * 13, 18, 8, 34, 3, bristles)), 2),
  solid(bar(-56, -38, 112, 62, 18, hue), 5),
  flat(stroke('M-18 -24V-10A18 18 0 0 0 18 -10V-24', 12, '#ffffff') + stroke('M-18 -24V-20M18 -24V-20', 12, '#b4aac8'))).picture;

const net = tool(190, 190, { tip: [62, 62], turn: -45 },
  solid(bar(-8, 48, 16, 112, 8, wood), 3),
  flat(shape('M-46 0C-46 60 -20 70 0 70C20 70 46 60 46 0Z', '#ffffff', 'opacity=".45"') +
    many(range(6), (index) => stroke(`M${-40 + index * 16} -30V${56 - Math.abs(index - 2.5) * 8}M-44 ${-24 + index * 15}H44`, 2.4, '#3fb3b5', 'opacity=".8"'))),
  solid('<ellipse cx="0" cy="0" rx="48" ry="44" fill="none" stroke="#f2675c" stroke-width="10"/>', 3)).picture;

const pump = tool(150, 160, { tip: [75, 80] },
  solid(stroke('M-30 -10C-66 -10 -62 -66 -40 -66C-20 -66 -34 30 -46 66', 15, '#5bb8f2'), 3),
  solid(bar(-36, -30, 92, 84, 20, plum), 5), solid(bar(-18, -56, 56, 32, 10, coral), 3),
  flat(`<circle cx="10" cy="12" r="26" fill="${down('#ffffff', '#d9d0e2')}"/>${shape('M10 -6C20 8 24 14 24 20A14 14 0 0 1 -4 20C-4 14 0 8 10 -6Z', '#5bb8f2')}`)).picture;

export const toolPictures: Pictures = {
  清洁剂: art('sprayBottle', 0.74),
  海绵刷: art('sponge', 0.84),
  磁力刷内: magnet(teal, '#bfe9ff'),
  磁力刷外: magnet(coral, '#ffe3b8'),
  渔网: resize(net, 0.9),
  抽水: pump,
  铲子: art('scraper', 0.8),
  缝隙刷: art('smallBrush', 0.84),
};
