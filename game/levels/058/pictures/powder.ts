import { place, type Picture, type Pictures } from '../../../../art/picture';
import { blob, blur, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { dirtFor, type Dirt } from '../../../../art/dirt';
import { lather, water } from '../../../../art/textures';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { jar as jarSize, pan as panSize, shards } from '../sizes';

const [width, height] = panSize;
const [middleX, middleY] = [width / 2, height / 2];
const rim = 'M62 4H150Q208 4 208 62V162Q208 220 150 220H62Q4 220 4 162V62Q4 4 62 4Z';
/** Where powder lies. */
const floor = 'M62 14H150Q198 14 198 62V162Q198 210 150 210H62Q14 210 14 162V62Q14 14 62 14Z';

const steel = gradient(['#ffffff', '#d9d2e4', '#a79cb8', '#efeaf6'], { to: [1, 1] });
const pan = paint(width, height,
  `<g ${softShadow({ y: 2, soft: 1.5 })}><g ${relief({ depth: 3, dark: '#3b2d55 0.5' })}>${shape(rim, steel)}</g></g>` +
    `${shape(floor, gradient(['#a99fba', '#d5cfe0', '#f7f4fb'], { to: [0.8, 1] }))}${pawPrint(middleX, middleY + 6, '#b9b0c9', 3.2)}` +
    gloss(52, 40, 26, 7, { turn: -38, opacity: 0.8 }), 1.4);

/** Its underside: that has rusted where nobody looks. */
const panBack = paint(width, height,
  `<g ${softShadow({ y: 2, soft: 1.5 })}><g ${relief({ depth: 3, dark: '#3b2d55 0.5' })}>${shape(rim, gradient(['#efeaf6', '#cfc7dc', '#a79cb8'], { to: [1, 1] }))}</g></g>` +
    `<g ${relief({ depth: 3, light: '#ffffff 0.9', dark: '#3b2d55 0.35' })}>${bar(34, 34, width - 68, height - 68, 34, gradient(['#f7f4fb', '#d9d2e4', '#b9b0c9'], { to: [1, 1] }))}</g>` +
    many([[20, 30], [width - 20, 30], [20, height - 30], [width - 20, height - 30]], ([x, y]) => oval(x!, y!, 5, 5, '#8f84a4')) +
    gloss(70, 62, 26, 7, { turn: -38, opacity: 0.7 }), 1.4);

// ---- Powder is drawn in white: its scene gives it a colour.

const flat = gradient(['#ffffff', '#f8f8f8', '#ebebeb'], { to: [1, 1] });
const shade = { light: '#ffffff 1', dark: '#5a2030 0.42' };
const stamped = `<g ${relief({ depth: 5, ...shade })}>${pawPrint(middleX, middleY + 7, '#ffffff', 3.9)}</g>` +
  stroke('M66 26H146Q186 26 186 66V158Q186 198 146 198H66Q26 198 26 158V66Q26 26 66 26Z', 4, '#c9c9c9') +
  stroke('M67 28.500H147Q187.500 28 188 68V160Q188 200 148 200', 2, '#ffffff');
const smooth = shape(floor, flat) + inside(floor, stamped);

const pressed = paint(width, height, `<g ${relief({ depth: 3, ...shade })}>${smooth}</g>`, 1.4);

/** One of the pieces into which the old powder broke. */
const piece = ({ outline, middle, size }: (typeof shards)[number]): Picture => {
  const crack = `M${outline.map(([x, y]) => `${x + middleX} ${middleY - y}`).join('L')}Z`;
  const move = `translate(${size[0] / 2 - middle[0] - middleX} ${size[1] / 2 + middle[1] - middleY})`;
  return paint(size[0], size[1], `<g ${softShadow({ y: 2, soft: 1.5, opacity: 0.4 })}><g ${relief({ depth: 4, ...shade })}><g transform="${move}">${inside(crack, smooth)}</g></g></g>`, 1.3);
};

const roll = (index: number, step: number): number => Math.abs(Math.sin(index * step) * 43758.5) % 1;
const grains = (count: number, x: number, y: number, halfWidth: number, halfHeight: number): string =>
  many(range(count), (index) => {
    const [turn, far] = [roll(index, 12.9898) * Math.PI * 2, Math.sqrt(roll(index, 78.233))];
    const radius = 2 + roll(index, 39.425) * 4;
    const [across, up] = [x + Math.cos(turn) * far * halfWidth, y + Math.sin(turn) * far * halfHeight];
    return oval(Math.round(across), Math.round(up), Number(radius.toFixed(1)), Number((radius * 0.8).toFixed(1)), index % 3 ? '#ffffff' : '#e6dcde');
  });

/** As it falls out of a jar: soft hills, and loose grains around them. */
const drift = blob([[26, 64], [58, 32], [108, 28], [158, 30], [186, 66], [186, 118], [184, 168], [146, 194], [98, 198], [50, 188], [26, 152], [22, 104]]);
const hills = [[74, 76, 40, 30], [146, 84, 34, 28], [62, 150, 32, 24], [150, 156, 34, 26], [106, 118, 50, 38]] as const;
const loose = paint(width, height, inside(floor,
  `${grains(90, middleX, middleY, 96, 100)}<g ${blur(3)}>${shape(drift, '#efefef')}</g>${grains(70, middleX, middleY, 86, 88)}` +
    many(hills, ([x, y, halfWidth, halfHeight]) =>
      `<g ${blur(5)}>${oval(x + 5, y + 9, halfWidth, halfHeight, '#c4b4b8', 'opacity=".75"')}</g>` +
        `<g ${blur(3)}>${oval(x, y, halfWidth, halfHeight, lit('#ffffff', '#fdfdfd', '#e9e4e5'))}</g>`) +
    grains(44, middleX, middleY, 78, 80)), 1);

const layer = (texture: Picture, density: number, clip = floor): Picture => paint(width, height, inside(clip, place(texture, 0, 0)), density);
const soiled = (clip: string, ...dirt: readonly Dirt[]): Picture => paint(width, height, inside(clip, dirtFor([width, height], ...dirt)), 0.7);

// ---- jars

const [wide, high] = jarSize;
const glass = `M26 26H${wide - 26}Q${wide - 8} 30 ${wide - 8} 54V${high - 40}Q${wide - 8} ${high - 8} ${wide - 40} ${high - 8}H40Q8 ${high - 8} 8 ${high - 40}V54Q8 30 26 26Z`;
const jarBack = paint(wide, high,
  `<g ${softShadow({ y: 4, soft: 4 })}>${shape(glass, gradient(['#ffffff 0.7', '#d5eef8 0.55', '#a9d5ea 0.6'], { to: [0.7, 1] }))}</g>` +
    oval(wide / 2, 26, 56, 12, '#7fb4cf', 'opacity=".45"'), 1.3);
const jarFront = paint(wide, high,
  `<path d="${glass}" fill="none" stroke="#ffffff" stroke-width="5" opacity=".85"/>` +
    `<g ${relief({ depth: 3 })}><path d="M22 26A58 13 0 0 0 ${wide - 22} 26V36A58 13 0 0 1 22 36Z" fill="${gradient(['#d98a2b', '#fff3c0', '#f7c34a', '#d98a2b'], { to: [1, 0] })}"/></g>` +
    gloss(28, 92, 6, 38, { turn: 0, opacity: 0.95 }) + gloss(wide - 26, 120, 3.5, 20, { turn: 0, opacity: 0.8 }), 1.3);
const heap = paint(132, 84, `<g ${relief({ depth: 6, ...shade })}>${shape('M4 66C16 30 44 8 68 6C94 6 118 34 128 66Q128 82 108 82H24Q4 82 4 66Z', lit('#ffffff', '#f0f0f0', '#cfcfcf'))}</g>` +
  grains(34, 66, 54, 50, 24), 1.2);

/** What it becomes in a jar that is tipped to the left: it reaches from the mouth to the bottom. */
const slope = paint(72, 140, `<g ${relief({ depth: 5, ...shade })}>${shape('M3 4C26 40 50 92 66 134Q66 138 58 138H28Q4 136 3 112Z', lit('#ffffff', '#f0f0f0', '#cfcfcf'))}</g>` +
  grains(20, 104, 16, 28, 14), 1.2);

/** A pad of felt on which pans are filled. */
const mat = paint(600, 300, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 5 })}>${bar(10, 8, 580, 276, 60, down('#bfeee6', '#7fd0c8'))}</g></g>` +
  `<rect x="26" y="24" width="548" height="244" rx="48" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="14 12" opacity=".7"/>`, 1);
/** Jars stand on it. */
const shelf = paint(190, 44, `<g ${softShadow({ y: 5, soft: 4 })}><g ${relief({ depth: 4 })}>${bar(16, 4, 158, 18, 8, down('#ffdfb8', '#e2a972'))}</g></g>` +
  `<g ${relief({ depth: 2 })}>${shape('M34 22H48V30Q48 38 34 38ZM156 22H142V30Q142 38 156 38Z', '#d9955f')}</g>`, 1.2);
const puff = paint(120, 120, oval(60, 60, 58, 58, glow('#ffffff 0.9', '#ffffff 0.5', '#ffffff 0')), 0.6);

/** Squeezed out of a tube, with a light along it. */
const glueLine = paint(40, 190, `<g ${relief({ depth: 4, light: '#ffffff 1', dark: '#8a6420 0.5' })}>` +
  `${stroke('M20 16C4 34 36 48 20 66C4 84 36 98 20 116C4 134 36 148 20 172', 20, '#fff3c4')}</g>${stroke('M16 16C2 34 32 48 16 66C2 84 32 98 16 116C2 134 32 148 16 170', 4, '#ffffff')}`, 1.3);

/** Where it goes. */
const glueMark = paint(40, 190, stroke('M20 14V176', 7, '#ffffff', 'opacity=".5" stroke-dasharray="2 18"'), 1);

export const powderPictures: Pictures = {
  pan,
  panBack,
  pressed,
  loose,
  ...Object.fromEntries(shards.map((shard, index) => [`shard${index + 1}`, piece(shard)])),
  powderDust: soiled(floor, { kind: 'haze', colour: '#ffffff', covers: 0.4 }, { kind: 'dust', colour: '#f2f2f2', covers: 0.6, seed: 3 }),
  powderCrust: soiled(floor, { kind: 'mud', colour: '#ececec', covers: 0.54, seed: 6 }),
  panDirt: soiled(rim, { kind: 'rust', covers: 0.54, seed: 9 }),
  panFoam: layer(lather(width, height), 0.6, rim),
  panWater: layer(water(width, height), 0.7, rim),
  jarBack,
  jarFront,
  heap,
  slope,
  mat,
  shelf,
  puff,
  glueLine,
  glueMark,
};
