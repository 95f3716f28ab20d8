import { catParts, catPuppet, cream, fur, furFlat, softVolume, stripe, toe, volume } from '../../../../art/cat';
import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blur, colour, inside, lit, mirrored, paint, relief, tube, type Point } from '../../../../art/style';
import { dirtFor } from '../../../../art/dirt';
import { lather, water } from '../../../../art/textures';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/*
 * The cat without its face, as it comes, as it is when it is wet, and blown dry. Drawn in the space of the whole cat, x 0 is its
 * middle, y 0 the floor, up is negative.
 */
const BOX = { left: -200, top: -340, width: 400, height: 370 } as const;
/** The middle of such a picture, y up. */
const whole = (markup: string, density = 2): Picture => paint(BOX.width, BOX.height, `<g transform="translate(${-BOX.left} ${-BOX.top})">${markup}</g>`, density);
const texture = (picture: (width: number, height: number) => Picture): string => place(picture(BOX.width, BOX.height), BOX.left, BOX.top);

// ---- dry, and dirty

const dryParts = ['tail1', 'tail2', 'tail3', 'body', 'pawLeft', 'pawRight', 'chest', 'head'];
const dry = many(dryParts, (name) => {
  const { middle: [x, y], pictures } = catPuppet.find((one) => one.name === name)!;
  const { width, height } = catParts[pictures[0]!]!;
  return place(catParts[pictures[0]!]!, x - width / 2, -y - height / 2);
});
const dryOutline = mirrored([0, -288], [46, -289, 86, -270, 99, -224], [106, -190, 106, -160, 84, -143], [70, -130, 60, -126, 54, -120], [70, -92, 94, -70, 92, -34], [91, -12, 80, -3, 60, -3],
  [40, -2, 20, -2, 0, -2]);
/** One sees whose face that is. */
const face = [-BOX.left, -196 - BOX.top, 70, 52] as const;
const puddles = `<g transform="translate(${BOX.left} ${BOX.top})">${dirtFor([BOX.width, BOX.height], { kind: 'mud', covers: 0.5, seed: 6, size: 0.6, spares: [face] })}</g>`;
const dirty = whole(`${dry}${inside(dryOutline, puddles)}`, 1.6);

// ---- wet: who would have thought how thin it is

const wetFur = lit('#e39a54', '#cf7f38', '#a85f24');
const wetFlat = '#c87936';
const wetStripe = '#9a5420';
const thinHead = mirrored([0, -284], [44, -285, 84, -266, 92, -228], [95, -198, 86, -172, 77, -154], [58, -128, 30, -121, 0, -121]);
const thinBody = mirrored([0, -140], [16, -140, 26, -132, 28, -116], [34, -92, 36, -74, 44, -58], [62, -48, 66, -30, 62, -14], [58, -4, 44, -4, 34, -4], [20, -4, 10, -4, 0, -4]);
const thinLeg = 'M-26 -104C-28 -70 -27 -40 -26 -16C-28 3 -1 3 -2 -16C-2 -40 -4 -70 -6 -104Z';
const thinTail: readonly Point[] = [[44, -14], [80, -8], [110, -14], [126, -40], [122, -68], [134, -92]];
const drips = both(many([[-78, -168], [-64, -146], [-30, -112]], ([x, y]) => shape(`M${x! - 7} ${y! - 8}L${x} ${y! + 16}L${x! + 8} ${y! - 8}Z`, wetFlat)));

/** Shiny with water, or only damp and ruffled. */
const thin = (isWet: boolean): string => {
  const [coat, flat] = isWet ? [wetFur, wetFlat] : [lit('#f6b873', '#ea9c54', '#c87a38'), '#e59650'];
  const tail = tube(thinTail, 15, 13, 10);
  const leg = `<g ${softVolume}>${shape(thinLeg, flat)}${inside(thinLeg, shape('M-40 -24Q-22 -32 -14 -24Q-6 -32 10 -24V10H-40Z', cream))}</g>${stroke('M-18 -9V-3M-10 -9V-3', 2.5, toe)}`;
  const tufts = stroke('M-30 -276L-24 -256L-12 -280L-2 -254L10 -280L20 -256L30 -276M-70 -210L-58 -202M70 -210L58 -202M-20 -100L-12 -86L-4 -102L4 -84L14 -100', 4, wetStripe, 'opacity=".6"');
  return `<g ${volume}>${shape(tail, flat)}</g><g ${volume}>${shape(thinBody, coat)}</g>${inside(thinBody, oval(0, -124, 40, 22, colour.shadow, `opacity=".35" ${blur(6)}`))}` +
    `<g ${softVolume}>${both(oval(-46, -11, 22, 11, cream))}</g>${both(leg)}<g ${volume}>${shape(thinHead, coat)}</g>` +
    `${inside(thinHead, shape('M-8 -290H8Q6 -262 0 -246Q-6 -262 -8 -290Z', wetStripe))}${tufts}${isWet ? drips : ''}`;
};
const thinOutline = `${thinHead}${thinBody}`;
const drops = inside(`${thinOutline}`, texture((width, height) => water(width, height, { colours: ['#f2fbff', '#bfe2f6'], cover: 0.3, seed: 21 })));
const wet = whole(thin(true) + `<g opacity=".85">${drops}</g>`, 1.6);

/** Knots that the brush has to undo. */
const knot = stroke('M-12 4C-16 -10 2 -16 10 -8C18 0 8 14 -2 10C-10 6 -4 -6 4 -2M-14 -6L-20 -12M12 8L20 14M8 -12L12 -20', 4, '#7a431c');
const knots = whole(many([[-48, -236, 1], [44, -250, 1.1], [0, -264, 0.9], [-66, -184, 0.9], [66, -190, 1], 
  [-16, -104, 0.9], [16, -74, 1], [-22, -48, 0.9], [44, -34, 0.9], [-48, -28, 0.8], [0, -128, 0.8]],
  ([x, y, size]) => `<g transform="translate(${x} ${y}) scale(${size})">${oval(0, 0, 18, 15, '#b8682c')}${knot}</g>`), 1.3);
/** Conditioner: pink and thick. */
const silk = whole(`<g ${relief({ depth: 5, light: '#ffffff 1', dark: '#c98fa8 0.5' })}>` +
  `${inside(thinOutline, texture((width, height) => lather(width, height, { colours: ['#ffffff', '#ffc4d8'], seed: 52 })) + oval(0, -150, 200, 200, '#ffb3cd', 'opacity=".28"'))}</g>`, 1);

// ---- dry again

const ball = (radius: number, tips: number, turn = 0): string => {
  const points = range(tips * 2).map((index): Point => {
    const angle = (index / tips) * Math.PI + turn;
    const reach = radius * (index % 2 ? 0.9 + ((index * 5) % 4) * 0.012 : 0.985 + ((index * 7) % 5) * 0.014);
    return [Math.sin(angle) * reach * 1.06, -152 - Math.cos(angle) * reach];
  });
  return points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length]!;
    return `${index ? '' : `M${x.toFixed(1)} ${y.toFixed(1)}`}Q${((x + nextX) / 2 + (index % 2 ? 3 : -3)).toFixed(1)} ${((y + nextY) / 2).toFixed(1)} ${nextX.toFixed(1)} ${nextY.toFixed(1)}`;
  }).join('') + 'Z';
};
const ballShape = ball(156, 30);
/** Tufts that stand out from the middle, a light one beside a dark one. */
const inner = many(range(110), (index) => {
  const [angle, reach] = [index * 2.39996, Math.sqrt(index / 110) * 138 + 14];
  const [x, y] = [Math.sin(angle) * reach, -152 - Math.cos(angle) * reach];
  const turn = (angle * 180) / Math.PI;
  return `<path d="M-9 6Q-6 -8 0 -13Q4 -4 9 5" transform="translate(${x.toFixed(0)} ${y.toFixed(0)}) rotate(${turn.toFixed(0)})" fill="none" stroke="` +
    `${index % 3 ? '#ffe2b4' : '#dd8438'}" stroke-width="4" stroke-linecap="round" opacity=".55"/>`;
});
const bands = 'M-10 -330H10Q12 -286 0 -258Q-12 -286 -10 -330ZM-58 -320H-34Q-26 -280 -32 -256Q-50 -276 -58 -320ZM58 -320H34Q26 -280 32 -256Q50 -276 58 -320Z' +
  'M-180 -170Q-140 -170 -118 -154Q-140 -146 -180 -146ZM180 -170Q140 -170 118 -154Q140 -146 180 -146Z' +
  'M-170 -110Q-130 -112 -108 -98Q-130 -88 -170 -88ZM170 -110Q130 -112 108 -98Q130 -88 170 -88Z';
const bib = `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#c98a58 0.3' })}>${shape(ball(56, 18), '#fffaf0', 'transform="translate(0 62) scale(1.15 1)"')}</g>`;
const paws = both(`<g ${softVolume}>${oval(-44, -6, 30, 17, cream)}</g>${stroke('M-52 -4V3M-40 -4V3', 3, toe)}`);
const fluffTail = `<g ${volume}>${shape(tube([[96, -30], [136, -24], [160, -56], [156, -96]], 40, 50, 50, 28), furFlat)}</g>`;
const fluffy = whole(`${fluffTail}<g ${relief({ depth: 10, light: '#fff3cf 0.7', dark: '#b4501c 0.3' })}>${shape(ballShape, fur)}</g>` +
  `${inside(ballShape, shape(bands, stripe, 'opacity=".8"') + inner)}${bib}${paws}`);

// ---- foam, on it and around it

const puff = (x: number, y: number, r: number): string => `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;
const foamShape = range(22).map((index) => puff(Math.sin((index / 22) * Math.PI * 2) * 92, -106 - Math.cos((index / 22) * Math.PI * 2) * 62, 30 + (index % 3) * 6)).join('') +
  [[-64, -266, 24], [-34, -288, 28], [0, -300, 32], [34, -288, 28], [64, -266, 24], [-12, -324, 18]].map(([x, y, r]) => puff(x!, y!, r!)).join('') + 'M-92 -150H92V-60H-92Z';
const foamy = whole(`<g ${relief({ depth: 6, light: '#ffffff 1', dark: '#5a8cb0 0.35' })}>${inside(foamShape, texture((width, height) => lather(width, height, { seed: 47 })))}</g>`, 0.9);

// ---- what it wears

const wool = (d: string, hues: readonly [string, string, string]): string => `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#7a2a3e 0.35' })}>${shape(d, lit(...hues))}</g>`;
const hatShape = 'M-62 26C-66 -34 -30 -62 0 -62C30 -62 66 -34 62 26Z';
const hat = paint(160, 150, `<g transform="translate(80 96)">${wool(hatShape, ['#8fe0da', '#46b3b5', '#2a8a94'])}` +
  `${inside(hatShape, many(range(7), (index) => stroke(`M${index * 20 - 60} -70Q${index * 22 - 66} -20 ${index * 20 - 60} 30`, 4, '#ffffff', 'opacity=".35"')))}` +
  `${wool('M-70 16Q-70 8 -60 8H60Q70 8 70 16V32Q70 42 60 42H-60Q-70 42 -70 32Z', ['#fffdf6', '#ffeed8', '#f0cfae'])}` +
    `${many(range(9), (index) => stroke(`M${index * 15 - 60} 14V36`, 3, '#d9ae8a', 'opacity=".5"'))}` +
  `<g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#7a2a3e 0.3' })}>${oval(0, -66, 25, 24, lit('#ffb5a3', '#f7786a', '#d94f55'))}</g>` +
    `${stroke('M-14 -78L-6 -70M6 -84L4 -72M16 -66L6 -62M-10 -56L-2 -62', 3, '#ffe0d6', 'opacity=".7"')}</g>`);
const loop = 'M-118 -20C-70 14 70 14 118 -20C128 -8 126 14 112 22C66 50 -66 50 -112 22C-126 14 -128 -8 -118 -20Z';
const end = 'M34 24L84 18L104 96L50 104Z';
const scarf = paint(260, 150, `<g transform="translate(130 34)">${wool(end, ['#ff9d8e', '#f2675c', '#cf474c'])}${inside(end, shape('M30 52L100 44L104 62L34 70Z', '#fff3e4'))}` +
  `${stroke('M54 104V114M66 103V114M78 101V112M92 99V110', 4, '#d94f50')}${wool(loop, ['#ff9d8e', '#f2675c', '#cf474c'])}` +
  `${inside(loop, many([-92, -46, 0, 46, 92], (x) => shape(`M${x - 11} -40H${x + 11}V60H${x - 11}Z`, '#fff3e4', 'opacity=".95"')))}</g>`);

export const catPictures: Pictures = {
  damp: whole(thin(false)), dirty, wet, knots, silk, fluffy, foamy, 衣服1_8: hat, 衣服2_8: scarf,
};
