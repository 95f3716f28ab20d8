import { cream, cutOut, fur, furFlat, pen, softVolume, stripe, toe, volume, type Box } from './cat';
import type { Pictures } from './picture';
import { many, oval, shape, stroke } from './shapes';
import { blur, down, fadeOut, inside, paint, relief, softShadow, tube } from './style';

/*
 * What the cat needs to walk and to lie down: bodies seen from the side. Drawn in the space of the whole cat, like the
 * parts of the sitting one, whose head they carry. The cat looks to the left.
 */
const torsoShape = 'M-84 -108C-86 -146 -48 -154 -8 -148C30 -143 58 -150 88 -148C120 -146 134 -118 130 -88C126 -60 104 -50 78 -50C40 -44 -10 -44 -44 -50C-72 -56 -82 -80 -84 -108Z';
const backStripes = 'M8 -160H26Q26 -126 16 -104Q8 -126 8 -160ZM44 -160H62Q62 -126 52 -98Q44 -126 44 -160ZM80 -160H98Q100 -126 90 -102Q80 -126 80 -160Z';
const torso = `<g ${volume}>${shape(torsoShape, fur)}${inside(torsoShape, shape(backStripes, stripe) + oval(16, -44, 84, 20, '#ffe9cd', `opacity=".75" ${blur(5)}`))}</g>`;

const legShape = 'M-21 -98C-21 -64 -17 -44 -19 -24C-27 -20 -28 -2 -14 -1H12C22 -2 21 -14 19 -26C18 -48 22 -70 21 -98Z';
const leg = (hue: string, sock: string): string =>
  `<g ${softVolume}>${shape(legShape, hue)}${inside(legShape, shape('M-40 -30Q-24 -38 -14 -30Q-4 -40 6 -30Q16 -38 40 -30V10H-40Z', sock))}</g>${pen('M-16 -10V-4M-7 -10V-4', 3, toe)}`;

const curlShape = 'M-64 -8C-92 -36 -74 -98 4 -112C78 -124 150 -104 158 -54C162 -20 132 -3 92 -3H-38C-54 -3 -60 -4 -64 -8Z';
const curlStripes = 'M20 -126L44 -124Q44 -92 36 -72Q24 -92 20 -126ZM64 -126L88 -120Q82 -90 72 -74Q62 -94 64 -126ZM108 -118L130 -108Q118 -84 104 -74Q102 -94 108 -118Z';
const curl =
  `<g ${volume}>${shape(curlShape, fur)}${inside(curlShape, shape(curlStripes, stripe))}</g>` +
  stroke('M74 -8C46 -26 58 -66 96 -66', 5, '#d27a33', 'opacity=".55"') + `<g ${softVolume}>${oval(60, -14, 27, 12, cream)}</g>${pen('M43 -17V-12M51 -18V-11', 3, toe)}`;

const tailSpine: [number, number][] = [[146, -44], [140, -18], [112, -10], [72, -12], [34, -20], [6, -18]];
const tailShape = tube(tailSpine, 30);
const ring = (x: number): string => shape(`M${x - 7} -46Q${x + 4} -18 ${x - 7} 14H${x + 7}Q${x + 18} -18 ${x + 7} -46Z`, stripe);
const tail = `<g ${volume}>${shape(tailShape, furFlat)}${inside(tailShape, ring(92) + ring(58) + oval(6, -18, 24, 26, cream))}</g>`;

/** It dreams of fish. The small bubbles come from its head, at the lower left. */
const cloud = [[62, 46, 30], [96, 34, 30], [130, 44, 28], [112, 58, 28], [80, 60, 26]] as const;
const fish = 'M66 46C74 32 98 30 110 42L126 32Q130 46 126 60L110 50C98 62 74 60 66 46Z';
const dream =
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.2 })}>${many(cloud, ([x, y, r]) => oval(x, y, r, r, '#fffdf8'))}${oval(34, 88, 9, 9, '#fffdf8')}${oval(14, 104, 5.5, 5.5, '#fffdf8')}</g>` +
  shape(fish, down('#a9dff0', '#6cbcd8'), relief({ depth: 3 })) + oval(79, 43, 3, 3.5, '#2f5a6a') + stroke('M94 38Q99 46 94 54', 2.5, '#ffffff', 'opacity=".8"');

/** After a blow on the head. */
const spiral = 'M0 1C3 -3 8 1 5 6C1 12 -9 9 -9 1C-9 -10 5 -14 12 -6C20 5 11 19 -2 18';
const dizzy = many([-44, 44], (x) => `<g transform="translate(${x} -199)">${oval(0, 1, 19, 21, '#fff6e6')}${pen(spiral, 4.5)}</g>`);

const parts: Record<string, { box: Box; drawing: string }> = {
  torso: { box: [-96, -164, 144, -34], drawing: torso },
  leg: { box: [-32, -102, 28, 6], drawing: fadeOut(leg(furFlat, cream), [0, -66], [0, -92]) },
  legFar: { box: [-32, -102, 28, 6], drawing: leg('#ec9a4c', down('#f6dcc0', '#efd0b0')) },
  curl: { box: [-88, -126, 170, 6], drawing: curl },
  'eyes-dizzy': { box: [-72, -231, 72, -167], drawing: dizzy },
  curlTail: { box: [-22, -66, 172, 10], drawing: tail },
};

export const catAtHome: Pictures = {
  ...Object.fromEntries(Object.entries(parts).map(([name, { box, drawing }]) => [`cat-${name}`, cutOut(box, drawing)])),
  dream: paint(166, 116, dream),
};
/** What the curled cat takes beside its head. */
export const catCurled: Pictures = { 'cat-curl': catAtHome['cat-curl']!, 'cat-curlTail': catAtHome['cat-curlTail']!, dream: catAtHome['dream']! };
