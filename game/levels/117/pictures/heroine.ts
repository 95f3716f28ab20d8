import { cut, facePictures, type Person } from '../../../../art/face';
import { beards } from '../../../../art/face/beards';
import { builds, garments } from '../../../../art/face/clothes';
import { outline } from '../../../../art/face/head';
import { sleek, tangled } from '../../../../art/face/long-hair';
import { blushOn, closedShadow, evenSkin, eyeCorner, eyePieces, eyeShadow, lips, lipstickOn } from '../../../../art/face/make-up';
import { smears } from '../../../../art/face/smears';
import { hairColours, lock, type Way } from '../../../../art/face/strands';
import type { Pictures } from '../../../../art/picture';
import { blur, cropped, down, inside, lit, relief, star } from '../../../../art/style';
import { both, many, oval, range, shape, stroke } from '../../../../art/shapes';

/** This morning she was an old general; the next scene needs a princess. */
const actress: Person = {
  skin: 'fair', hair: 'long', hairColour: 'black', lashes: 'none', lips: 'bare', eyes: 'black', wears: ['robe', '#f2707a', '#c63a56', '#fff0cf'],
};
const black = hairColours.black;

// ---- what is left of the general

const grey = hairColours.grey;
/** Stuck on with gauze, and already loose at one end. */
const gauze = `<g ${relief({ depth: 2, light: '#ffffff 0.6', dark: '#8a6a5a 0.3' })}>` +
  `${shape('M-100 146C-84 112 -30 106 0 116C30 106 84 112 104 140C60 154 -60 160 -100 146Z', '#fbeed8', 'opacity=".9"')}</g>`;
const beard = gauze + beards.goatee(grey);

const soot = smears([['M-160 74C-130 64 -110 70 -84 62', 17], ['M-150 98C-128 90 -112 94 -96 88', 13], ['M92 88C120 92 140 84 162 76', 16], ['M-66 -142C-40 -150 -20 -144 4 -150', 15],
  ['M40 -118C62 -122 74 -116 90 -120', 12]], [[-112, 116, 6], [-60, 100, 4], [128, 112, 5], [60, 108, 4], [-20, -122, 5], [110, -130, 4]]);

/** Weeks under a false beard: what the powder has missed shows. */
const blotches = `<g ${blur(5)}>${many([[-150, 66, 22], [-112, 150, 20], [-64, 96, 17], [-40, 186, 20], [34, 204, 18], [70, 94, 16], [104, 158, 21], [152, 74, 22], [-130, -104, 18],
  [-34, -140, 20], [56, -150, 19], [134, -96, 18]], ([x, y, r]) => oval(x!, y!, r!, r! * 0.8, '#e2503c', 'opacity=".25"'))}</g>` +
  many(range(26), (index) => oval(-165 + ((index * 61.8) % 330), 62 + ((index * 37.3) % 70), 2.4, 2.2, '#b5603c', 'opacity=".5"'));

/** Away from the brows, which are her own. */
const beardBox = [-210, -34, 420, 310] as const;

// ---- hair

const half = (isLeft: boolean, markup: string): string => inside(isLeft ? 'M-400 -400H4V600H-400Z' : 'M4 -400H400V600H4Z', markup);
const wild = tangled(black, { fringe: false });
/** [left, top, width, height] of one half of the hair. */
const halves = { left: [-330, -330, 334, 790], right: [4, -330, 326, 790] } as const;

const fringe = (ways: readonly Way[], width: number): string => many(ways, (way) => lock(way, [width * 0.5, width, width * 0.9, width * 0.3], black, 3));
/** They stand up and cross, like after a helmet. */
const wildFringe = fringe([[[-12, -214], [-66, -244], [-118, -214], [-140, -160]], [[-10, -212], [-40, -180], [-34, -140], [-62, -110]], [[-14, -212], [-80, -196], [-102, -150], [-86, -112]]], 30);
const setFringe = fringe([[[-4, -216], [-60, -190], [-112, -146], [-158, -92]], [[-4, -214], [-48, -184], [-88, -148], [-122, -112]], [[-4, -212], [-30, -186], [-52, -156], [-84, -132]]], 26);
const fringeBox = [-190, -270, 190, 190] as const;

const roller = `<g transform="translate(-76 -162) rotate(-34)"><g ${relief({ depth: 5, dark: '#a02c54 0.35' })}>` +
  `${shape('M-50 -24H50C60 -24 60 24 50 24H-50C-60 24 -60 -24 -50 -24Z', down('#ffc3d6', '#ff8fb0', '#e2678e'))}</g>`;
const dotsOn = many(range(14), (index) => oval(-42 + (index % 7) * 14, index < 7 ? -9 : 9, 3, 3, '#c94f78', 'opacity=".55"'));
const wound = many([-30, -10, 10, 30], (x) => stroke(`M${x - 3} -25Q${x + 8} 0 ${x - 3} 25`, 13, black[1]) + stroke(`M${x - 5} -22Q${x + 4} 0 ${x - 5} 22`, 3, black[3], 'opacity=".5"'));

// ---- eyes and brows

const willow = 'M-168 -76C-150 -108 -104 -120 -54 -104C-46 -100 -48 -92 -56 -92C-98 -104 -136 -98 -168 -76Z';
const oldBrow = 'M-158 -84C-140 -104 -104 -112 -60 -98C-54 -96 -54 -90 -60 -90C-98 -102 -134 -98 -158 -84Z';
const peach = eyeShadow('#ffa898', '#f0606a') + eyeCorner('#d83a5a');

// ---- what is under the cape, and on the stage

const gold = lit('#fff6c2', '#ffd24a', '#d98a2b');
const blossom = (x: number, y: number, r: number): string => `<g transform="translate(${x} ${y})"><g ${relief({ depth: 3, dark: '#c2507a 0.35' })}>` +
  `${many(range(5), (index) => `<g transform="rotate(${index * 72})">${oval(0, -r * 0.6, r * 0.46, r * 0.56, down('#ffffff', '#ffb8c8'))}</g>`)}</g>${oval(0, 0, r * 0.3, r * 0.3, gold)}</g>`;
const loop = `<g ${relief({ depth: 6, light: `${black[3]} 0.5`, dark: '#140a10 0.5' })}><path d="M-40 -226C-70 -300 -120 -372 -176 -352C-222 -334 -196 -262 -122 -222" fill="none" stroke="` +
  `${lit(black[0], black[1], black[2])}"` +
  ` stroke-width="44" stroke-linecap="round"/></g>${stroke('M-66 -262C-96 -322 -130 -354 -166 -340', 6, black[3], 'opacity=".45"')}`;
const tassel = `${stroke('M-196 -176V-84', 3, '#e8b45a')}${many([-150, -126, -102], (y) => oval(-196, y, 7, 7, gold))}` +
  `<g ${relief({ depth: 2 })}>${shape('M-206 -86H-186L-190 -30H-202Z', down('#ff8f9c', '#d8405e'))}</g>`;
const comb = `<g ${relief({ depth: 4, light: '#fffbe0 0.9', dark: '#9a5a14 0.45' })}>` +
  `${shape('M-84 -226C-60 -262 -36 -250 -24 -276C-14 -296 14 -296 24 -276C36 -250 60 -262 84 -226C40 -246 -40 -246 -84 -226Z', gold)}</g>` +
  `<g ${relief({ depth: 2 })}>${oval(0, -268, 12, 13, lit('#ff9cb0', '#d8304e'))}${both(oval(-46, -246, 7, 7, lit('#c8fff0', '#3fb8a0')))}</g>`;
const petals = shape(star(0, -146, 17, { tips: 5, waist: 0.5, soft: 0.5 }), '#e8304e') + oval(0, -146, 4, 4, '#ffe27a');

const embroidery = both(stroke('M-72 292C-74 360 -34 430 46 552L92 628', 5, '#e8a43c', 'stroke-dasharray="1 12"'));

export const heroine: Pictures = {
  ...facePictures(actress, { also: ['mouthSad'] }),
  hairFront: cut('hairFront', sleek(black), 2),
  costume: cut('body', embroidery, 1),
  cape: cut('body', garments.cape(builds.slim, ['#e9f3ff', '#b9d2ee', '#f2675c']), 1),
  messyLeft: cropped(halves.left, half(true, wild), 1),
  messyRight: cropped(halves.right, half(false, wild), 1),
  fringeWild: cropped(fringeBox, wildFringe, 2),
  fringeSet: cropped(fringeBox, setFringe, 2),
  roller: cropped([-150, -230, 148, 136], `${roller}${dotsOn}</g>`, 2),
  rollerWound: cropped([-150, -230, 148, 136], `${roller}${wound}</g>`, 2),
  beardFalse: cropped(beardBox, beard, 2),
  soot: cut('skin', inside(outline(actress), soot), 1),
  blotches: cut('skin', inside(outline(actress), blotches), 1),
  even: evenSkin(actress, ['#fffaf4', '#ffe9dc', '#f8c8b4']),
  browOld: cut('brow', shape(oldBrow, black[0], 'opacity=".75"')),
  browNew: cut('brow', shape(willow, lit('#4a3038', '#2c1a22'))),
  peach: cut('lidColours', both(peach), 2),
  shutPeach: cut('eyesShut', both(closedShadow(['#f0606a', '#ffa898', '#ffc0b0'])), 2),
  blush: blushOn(actress, '#ff6a78', 0.6),
  ...eyePieces('brown'),
  lipsBare: lips('#eda296', down('#f2b0a2', '#f8c4b6'), '#b8685c', 0.4),
  lipsRed: lipstickOn('red'),
  loops: cropped([-260, -400, 520, 230], both(loop), 2),
  jewels: cropped([-260, -400, 520, 400], comb + both(tassel + blossom(-138, -232, 34) + blossom(-176, -196, 26)) + petals, 2),
};
