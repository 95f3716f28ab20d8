import { coat } from '../../../../art/coats';
import { over, type Dirt } from '../../../../art/dirt';
import { plain } from '../../../../art/near';
import { place, resize, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { across, down, glow, gloss, gradient, inside, paint, relief, softShadow } from '../../../../art/style';
import { pawPrint } from '../../../../art/ui';
import { PIPES, PIPE_ROOM, sizes } from '../sizes';

const raised = (depth: number): string => relief({ depth, light: '#ffffff 0.75', dark: '#23304a 0.4' });
const steel = down('#f6f9fb', '#cdd8e2', '#93a5b5');

const [tankWidth, tankHeight] = sizes.tank;
const tank = paint(tankWidth, tankHeight, `<g ${softShadow({ y: 5, soft: 5 })}><g ${raised(6)}>` +
  `${bar(6, 6, tankWidth - 12, tankHeight - 16, 60, down('#ffffff', '#f6e6dc', '#e3b9a4', '#c98f7a'))}</g></g>` +
  `${bar(64, 10, 16, tankHeight - 24, 6, '#f2675c')}${bar(tankWidth - 80, 10, 16, tankHeight - 24, 6, '#f2675c')}${bar(110, 24, tankWidth - 220, 12, 6, '#ffffff', 'opacity=".85"')}` +
  `${pawPrint(tankWidth / 2, 74, '#f2675c', 1.9)}${stroke('M250 78H290M390 78H430', 8, '#f2675c', 'opacity=".5"')}`, 1);

const [pipeWidth, pipeHeight] = sizes.pipe;
const glass = (fill: string): string => bar(5, 4, pipeWidth - 10, pipeHeight - 10, 22, fill);
const pipe = paint(pipeWidth, pipeHeight, `<g ${softShadow({ y: 3, soft: 3 })}><g ${raised(3)}>${glass(across('#2b4a8a', '#4f7fd0', '#2f56a0', '#1f3568'))}</g></g>` +
  `${bar(14, 26, 7, pipeHeight - 74, 3, '#cfe6ff', 'opacity=".75"')}${bar(9, 2, pipeWidth - 18, 20, 8, steel)}${bar(9, pipeHeight - 30, pipeWidth - 18, 22, 9, steel)}`, 1.1);
/** Full of sun. */
const heat = paint(pipeWidth + 30, pipeHeight + 20, `<g transform="translate(15 10)">${bar(-9, 14, pipeWidth + 18, pipeHeight - 34, 32, glow('#ffd75c 0.8', '#ff9a3c 0.45', '#ff9a3c 0'))}` +
  `${bar(7, 20, pipeWidth - 14, pipeHeight - 50, 18, down('#fff3a6', '#ffb84a', '#ff7a4a'))}${bar(15, 30, 7, pipeHeight - 80, 3, '#ffffff', 'opacity=".9"')}</g>`, 0.9);

const [standWidth, standHeight] = sizes.stand;
const leg = across('#7f93a6', '#dbe5ed', '#93a5b5');
const stand = paint(standWidth, standHeight, `<g ${softShadow({ y: 5, soft: 5 })}>${bar(70, 60, standWidth - 140, 316, 16, gradient(['#e9f1f6', '#c3d1dc', '#a5b6c4'], { to: [1, 1] }))}` +
  `${many(range(7), (index) => bar(84, 84 + index * 42, standWidth - 168, 8, 4, '#ffffff', 'opacity=".55"'))}` +
  `<g ${raised(4)}>${bar(30, 10, 28, 418, 12, leg)}${bar(standWidth - 58, 10, 28, 418, 12, leg)}${bar(20, 358, standWidth - 40, 40, 16, steel)}${bar(20, 22, standWidth - 40, 24, 10, steel)}</g></g>` +
  `${many([44, standWidth - 44], (x) => many([34, 378], (y) => oval(x, y, 8, 8, '#6d8094')))}`, 0.75);

const [rackWidth, rackHeight] = sizes.rack;
const rack = paint(rackWidth, rackHeight, many(range(PIPES), (index) => place(pipe, index * PIPE_ROOM + (PIPE_ROOM - pipeWidth) / 2, 10)), 1);

// ---- into the tank

const [endSize] = sizes.end;
const middle = endSize / 2;
const end = paint(endSize, endSize, `<g ${softShadow({ y: 6, soft: 6 })}><g ${raised(8)}>${oval(middle, middle, 190, 190, gradient(['#ffffff', '#f3dfd2', '#d3a48f'], { to: [0.7, 1] }))}</g></g>` +
  `<circle cx="${middle}" cy="${middle}" r="158" fill="none" stroke="#f2675c" stroke-width="12"/>${many(range(10), (index) =>
    oval(middle + Math.cos(index * 0.628) * 130, middle + Math.sin(index * 0.628) * 130, 8, 8, steel))}`, 0.85);
const hatch = paint(...sizes.hatch, `<g ${raised(5)}>${oval(110, 110, 108, 108, steel)}</g>${oval(110, 110, 92, 92, glow('#7f93a6', '#4f6275', '#2f3d4c'))}` +
  `${shape('M24 140C60 170 160 170 196 140C184 184 150 202 110 202C70 202 36 184 24 140Z', '#a5b6c4', 'opacity=".8"')}`, 0.9);
const lump = paint(...sizes.lump, `<g ${softShadow({ y: 2, soft: 2 })}><g ${relief({ depth: 4, light: '#ffffff 0.8', dark: '#6a4a30 0.4' })}>` +
  `${shape('M8 34C4 18 18 16 24 8C36 2 48 8 54 16C68 20 66 36 58 44C44 54 20 54 8 34Z', '#e3cfae')}</g></g>` +
  `${oval(26, 26, 4, 3, '#b59a70')}${oval(42, 34, 5, 4, '#b59a70')}`, 1);
const [bottomWidth, bottomHeight] = sizes.bottom;
const round = `M30 0H${bottomWidth - 30}Q${bottomWidth} 0 ${bottomWidth} 30V${bottomHeight - 30}Q${bottomWidth} ${bottomHeight} ${bottomWidth - 30} ${bottomHeight}H30Q0 ${bottomHeight} 0 ` +
  `${bottomHeight - 30}V30Q0 0 30 0Z`;
const bottom = paint(bottomWidth, bottomHeight, `<g ${raised(6)}>${shape(round, down('#8fa3b3', '#c9d6e0', '#eef4f8', '#c3d1dc'))}</g>${inside(round, many(range(5), (index) =>
  stroke(`M-10 ${40 + index * 84}Q320 ${90 + index * 84} 660 ${40 + index * 84}`, 7, '#ffffff', 'opacity=".5"')))}${gloss(150, 250, 90, 16, { turn: 6 })}`, 0.6);
/** The tank's own wall, around the part of it that is scraped. */
const skin = plain(['#ffffff', '#efefef', '#cbcbcb', '#9b9b9b'], { half: [460, 340], hue: '#686868' });
const ring = (width: number, height: number, colour: string, opacity: number): string =>
  `<ellipse cx="${skin.width / 2}" cy="${skin.height / 2}" rx="${width}" ry="${height}" fill="none" stroke="${colour}" stroke-width="9" opacity="${opacity}"/>`;
/** Welded out of rings: one looks along it. */
const seams = many([330, 430, 570, 760], (width) => ring(width, width * 0.72, '#4a4a4a', 0.2) + ring(width + 9, width * 0.72 + 9, '#ffffff', 0.42));
const wall: Picture = { ...skin, markup: skin.markup + seams };

// ---- what years of weather and hard water leave

const grime: readonly Dirt[] = [{ kind: 'moss', covers: 0.16, seed: 5, size: 0.6 }, { kind: 'drips', colour: '#8f6c42', covers: 0.18, seed: 3, size: 0.6 }];
/** Drawn small: nobody looks at it so closely. */
const soiled = (thing: Picture, ...dirt: readonly Dirt[]): Picture => over(resize(thing, 0.6), ...dirt);
const spread = (thing: Picture, kind: 'foam' | 'cream' | 'spray', size: number, colour?: string): Picture => coat(resize(thing, 0.6), kind, { colour, size: size * 0.6, seed: 4, density: 0.42 });
const washed = (name: string, thing: Picture): Pictures => ({
  [`${name}Dirt`]: soiled(thing, ...grime),
  [`${name}Foam`]: spread(thing, 'foam', 1),
  [`${name}Suds`]: spread(thing, 'foam', 0.7, '#c9b79a'),
});

export const heaterPictures: Pictures = {
  tank, pipe, heat, stand, end, hatch, lump, bottom, wall,
  ...washed('tank', tank),
  ...washed('rack', rack),
  ...washed('stand', stand),
  rust: soiled(rack, { kind: 'rust', covers: 0.45, seed: 6, size: 0.7 }),
  remover: spread(rack, 'spray', 1, '#c9a5f0'),
  pipeDirt: soiled(pipe, { kind: 'rust', covers: 0.4, seed: 2, size: 0.3 }, { kind: 'drips', colour: '#8f6c42', covers: 0.2, seed: 4, size: 0.4 }),
  hatchDust: soiled(hatch, { kind: 'dust', colour: '#b59a70', covers: 0.5, seed: 3, size: 0.5 }),
  sludge: soiled(bottom, { kind: 'mud', colour: '#a5793f', covers: 0.5, seed: 9, size: 0.7 }),
  scale: soiled(bottom, { kind: 'scale', covers: 0.4, seed: 5, size: 0.7 }, { kind: 'rust', covers: 0.12, seed: 3, size: 0.6 }),
  bottomFoam: spread(bottom, 'foam', 1),
  bottomGel: spread(bottom, 'cream', 1, '#a5d8f4'),
};
