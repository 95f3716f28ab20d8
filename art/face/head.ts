import { blur, glow, inside, lit, mirrored } from '../style';
import { both, oval, shape, stroke } from '../shapes';
import { shoulders, type Build } from './clothes';
import { fillOf, skinOf, volumeOf, type Look } from './look';

/** Half as wide as the face is at the cheeks and at the jaw, how high the jaw lies, and half the width of the chin. */
const shapes = {
  round: { cheeks: 206, jaw: 150, at: 166, chin: 62 },
  oval: { cheeks: 199, jaw: 128, at: 170, chin: 50 },
  heart: { cheeks: 206, jaw: 116, at: 168, chin: 36 },
  square: { cheeks: 199, jaw: 152, at: 168, chin: 86 },
};

/** All features lie inside of every shape, so that they fit all faces. */
export function outline({ shape: kind = 'oval' }: Look): string {
  const { cheeks, jaw, at, chin } = shapes[kind];
  return mirrored([0, -206], [cheeks * 0.6, -206, cheeks, -138, cheeks, -22], [cheeks + 2, 52, jaw + 40, at - 42, jaw, at],
    [jaw - 34, at + 38, chin, 228, 0, 228]);
}

const ear = (look: Look): string => {
  const { line, blush } = skinOf(look);
  const rim = 'M-188 6C-214 -24 -242 -8 -240 26C-238 56 -222 82 -200 82C-190 82 -186 70 -186 56Z';
  return `<g ${volumeOf(look, 4)}>${shape(rim, fillOf(look))}</g>` +
    inside(rim, `<g ${blur(3)}>${shape('M-190 12C-208 0 -226 8 -226 30C-226 52 -212 68 -198 66Z', blush, 'opacity=".3"')}</g>`) +
    stroke('M-204 8C-224 4 -232 22 -226 42M-214 30C-204 30 -204 44 -212 52', 4.5, line, 'opacity=".45"');
};

const softSpot = (x: number, y: number, rx: number, ry: number, hue: string, strength: number): string =>
  oval(x, y, rx, ry, glow(`${hue} ${strength}`, `${hue} ${(strength * 0.55).toFixed(2)}`, `${hue} 0`));

/** Light on the forehead, cheekbones and chin, warmth along the cheeks. */
const modelling = (look: Look): string => {
  const { rim, line, blush } = skinOf(look);
  const light = rim.split(' ')[0]!;
  return softSpot(-36, -120, 120, 62, light, 0.5) + softSpot(-118, 62, 56, 26, light, 0.5) + softSpot(118, 62, 46, 22, light, 0.35) + softSpot(-8, 204, 34, 13, light, 0.5) +
    both(softSpot(-122, 100, 66, 44, blush, 0.34)) + softSpot(150, 150, 90, 110, line, 0.16);
};

/** Blood in the cheeks: somebody is shy, or very glad. */
export const flush = (look: Look): string =>
  inside(outline(look), both(softSpot(-126, 96, 74, 48, skinOf(look).blush, 0.75) +
    stroke('M-150 92L-158 104M-130 92L-138 104M-110 92L-118 104', 4.5, skinOf(look).line, 'opacity=".4"')));

export function wrinkles(look: Look): string {
  const { line } = skinOf(look);
  const fine = (d: string, width: number, opacity: number): string => stroke(d, width, line, `opacity="${opacity}"`);
  return fine('M-70 -146C-34 -156 34 -156 70 -146M-52 -124C-24 -132 24 -132 52 -124', 5, 0.3) +
    both(fine('M-168 6L-184 -4M-168 18H-186M-166 30L-182 40', 4, 0.35) + fine('M-136 78C-118 90 -84 90 -68 80', 4, 0.3) + fine('M-46 104C-66 118 -80 140 -80 164', 5, 0.35));
}

export const head = (look: Look): string => {
  const face = outline(look);
  return `${both(ear(look))}<g ${volumeOf(look)}>${shape(face, fillOf(look))}</g>${inside(face, modelling(look) + (look.age === 'old' ? wrinkles(look) : ''))}`;
};

export const nose = (look: Look): string => {
  const { line, rim } = skinOf(look);
  const light = rim.split(' ')[0]!;
  const size = { child: 0.8, young: 0.92, grown: 1.12, old: 1.25 }[look.age ?? 'young'];
  return `<g transform="translate(0 88) scale(${size}) translate(0 -88)">` +
    `<g ${blur(3)}>${shape('M12 34C18 60 30 82 26 96C20 108 4 110 -10 106C8 100 14 80 12 34Z', line, 'opacity=".26"')}</g>` +
    softSpot(-3, 78, 19, 26, light, 0.95) +
    stroke('M-15 100C-10 108 -5 106 0 108C5 106 10 108 15 100', 5.5, line, 'opacity=".75"') + oval(-5, 80, 6, 8, '#ffffff', 'opacity=".55"') + '</g>';
};

/** The neck in the shade of the chin, and the shoulders. */
export function neck(look: Look, build: Build): string {
  const { neck: hue, line, tones } = skinOf(look);
  const [width] = build;
  const column = `M${-width} 130C${-width} 220 ${-width - 4} 250 ${-width - 30} 286V330H${width + 30}V286C${width + 4} 250 ${width} 220 ${width} 130Z`;
  const skin = column + shoulders(build);
  return `<g ${volumeOf(look, 5)}>${shape(skin, lit(hue, hue, tones[2]))}</g>` +
    inside(column, `<g ${blur(7)}>${shape(outline(look), line, 'opacity=".42" transform="translate(6 24)"')}</g>`) +
    both(stroke('M-124 326C-84 332 -46 336 -22 350', 5, line, 'opacity=".3"'));
}
