import type { Picture, Pictures } from '../../../../art/picture';
import { down, lit } from '../../../../art/style';
import { bar, many, range, shape, stroke } from '../../../../art/shapes';
import { brass, coral, flat, solid, steel, teal, tool, type Part } from '../../../../art/props/prop';

/** Slender tools with tips that one can see from afar; they lie with the tip to the upper right. */
const slender = (...parts: Part[]): Picture => tool(218, 154, { tip: [194, 24], turn: 60 }, ...parts).picture;

const grip = (from: number, hue: string): Part => flat(many(range(6), (index) => stroke(`M-8 ${from + index * 9}H8`, 3.5, hue, 'opacity=".45"')));
const cotton = lit('#ffffff', '#fdf8ff', '#dccfe8');

const needle = slender(
  solid(shape('M0 0C3 0 7 60 7 92H-7C-7 60 -3 0 0 0Z', steel), 2.5),
  solid(bar(-13, 96, 26, 110, 13, coral) + bar(-15, 86, 30, 20, 7, brass), 4),
  grip(130, '#9c2f3c'),
);

/** A loop: the work shows through it. */
const extractor = slender(
  solid(`<ellipse cx="0" cy="14" rx="19" ry="22" fill="none" stroke="${steel}" stroke-width="9"/>${bar(-5.5, 36, 11, 60, 5, steel)}`, 2.5),
  solid(bar(-12, 98, 24, 108, 12, teal) + bar(-14, 88, 28, 20, 7, brass), 4),
  grip(130, '#14606e'),
);

const swab = slender(
  solid(bar(-6, 30, 12, 160, 6, down('#8fd4ff', '#4ba9ea')), 2.5),
  solid(shape('M0 -12C20 -12 24 10 21 28C19 44 10 52 6 58H-6C-10 52 -19 44 -21 28C-24 10 -20 -12 0 -12Z', cotton) +
    shape('M0 210C14 210 17 196 15 182C13 170 8 164 5 158H-5C-8 164 -13 170 -15 182C-17 196 -14 210 0 210Z', cotton), 4),
);


export const skinTools: Pictures = { 挤痘针_1: needle, 挤痘器_2: extractor, 面签棒_3: swab };
