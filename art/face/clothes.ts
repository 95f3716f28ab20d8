import { blur, down, inside, lit, relief } from '../style';
import { both, many, oval, range, shape, stroke } from '../shapes';

/** Of the cloth from the light to the shade, and of what is sewn on. */
export type Cloth = readonly [light: string, shade: string, trim: string];

/** Half the width of a neck and of the shoulders. */
export const builds = { slight: [46, 196], slim: [54, 232], broad: [72, 282] } as const;
export type Build = readonly [neck: number, shoulders: number];

/** From the neck out over the shoulder: how high it lies there. */
const slope = ([neck]: Build, x: number): number => 270 + (x - neck - 20) * 0.46;

interface Neckline {
  /** So far from the middle it meets the shoulder, and so deep it hangs. */
  open: number;
  deep: number;
}

/** Shoulders and arms, down to below every screen. */
function torso(build: Build, { open, deep }: Neckline): string {
  const [, wide] = build;
  const top = slope(build, open);
  return `M${-open} ${top}C${-wide + 60} ${slope(build, wide - 60)} ${-wide} 330 ${-wide - 8} 420C${-wide - 20} 500 ${-wide - 26} 600 ${-wide - 30} 700` +
    `H${wide + 30}C${wide + 26} 600 ${wide + 20} 500 ${wide + 8} 420C${wide} 330 ${wide - 60} ${slope(build, wide - 60)} ${open} ${top}` +
    `C${open * 0.76} ${deep} ${-open * 0.76} ${deep} ${-open} ${top}Z`;
}

/** Bare shoulders: what a garment leaves free. */
export const shoulders = (build: Build): string => torso(build, { open: build[0] + 22, deep: 300 });

const edge = (build: Build, { open, deep }: Neckline): string => `M${-open} ${slope(build, open)}C${-open * 0.76} ${deep} ${open * 0.76} ${deep} ${open} ${slope(build, open)}`;

const cloth = (build: Build, neckline: Neckline, [light, shade]: Cloth, pattern = ''): string => {
  const [, wide] = build;
  const outline = torso(build, neckline);
  const arm = `M${-wide + 54} 470C${-wide + 44} 540 ${-wide + 40} 620 ${-wide + 40} 720`;
  return `<g ${relief({ depth: 7, light: '#ffffff 0.5', dark: '#4a2030 0.3' })}>${shape(outline, lit(light, light, shade))}</g>` +
    inside(outline, pattern + `<g ${blur(4)}>${both(stroke(arm, 9, shade, 'opacity=".8"') + stroke(`M${-wide + 60} 462` +
      `C${-wide + 90} 440 ${-wide + 110} 420 ${-wide + 120} 396`, 8, shade, 'opacity=".55"'))}</g>`);
};

const flap = (build: Build, colour: string): string => {
  const [neck] = build;
  return `<g ${relief({ depth: 4, light: '#ffffff 0.7', dark: '#4a2030 0.3' })}>` +
    `${both(shape(`M${-neck - 16} 258C${-neck - 40} 268 ${-neck - 52} 296 ${-neck - 40} 330C${-neck - 10} 350 ${-neck + 22} 364 -6 348C-24 330 ${-neck} 300 ${-neck - 16} 258Z`, colour))}</g>`;
};
const buttons = (hue: string): string => many([392, 452, 512, 572, 632], (y) => `<g ${relief({ depth: 2 })}>${oval(0, y, 8, 8, hue)}</g>`);

export const garments = {
  /** A T-shirt. */
  tee: (build, colours) => cloth(build, { open: build[0] + 40, deep: 378 }, colours) + stroke(edge(build, { open: build[0] + 42, deep: 380 }), 14, colours[2]),
  striped: (build, colours) =>
    cloth(build, { open: build[0] + 40, deep: 378 }, colours, many(range(7), (index) => stroke(`M-400 ${400 + index * 52}Q0 ${450 + index * 52} 400 ${400 + index * 52}`, 20,
      colours[2], 'opacity=".85"'))) +
    stroke(edge(build, { open: build[0] + 42, deep: 380 }), 14, colours[2]),
  /** A dress that leaves the collarbones free, with lace. */
  dress: (build, colours) => {
    const neckline = { open: build[1] - 52, deep: 436 };
    return cloth(build, neckline, colours) + stroke(edge(build, neckline), 13, colours[2]) + stroke(edge(build, neckline), 4, colours[0], 'stroke-dasharray="1 11"');
  },
  shirt: (build, colours) =>
    cloth(build, { open: build[0] + 22, deep: 340 }, colours) + stroke('M0 350V700', 4, colours[1], 'opacity=".8"') + buttons(colours[2]) + flap(build, colours[0]),
  jumper: (build, colours) => {
    const [neck] = build;
    const collar = `M${-neck - 14} 246C${-neck - 8} 232 ${neck + 8} 232 ${neck + 14} 246C${neck + 24} 274 ${neck + 30} 296 ${neck + 26} 312` +
      `C${neck} 340 ${-neck} 340 ${-neck - 26} 312C${-neck - 30} 296 ${-neck - 24} 274 ${-neck - 14} 246Z`;
    return cloth(build, { open: neck + 22, deep: 330 }, colours) + `<g ${relief({ depth: 6, light: '#ffffff 0.5', dark: '#4a2030 0.35' })}>` +
      `${shape(collar, lit(colours[0], colours[0], colours[1]))}</g>` +
      inside(collar, many(range(15), (index) => stroke(`M${(index - 7) * (neck / 5)} 236Q${(index - 7) * (neck / 4.8)} 290 ${(index - 7) * (neck / 4.2)} 345`, 3.5, colours[1],
        'opacity=".7"')));
  },
  hoodie: (build, colours) => {
    const [neck] = build;
    const hood = `M${-neck + 4} 236C${-neck - 44} 226 ${-neck - 84} 262 ${-neck - 74} 312C${-neck - 56} 360 -40 396 0 404C6 370 ${-neck + 16} 320 ${-neck + 4} 236Z`;
    const cord = `${stroke('M-34 372C-40 410 -36 450 -40 490', 7, colours[2])}${oval(-40, 494, 6, 10, colours[2])}`;
    return cloth(build, { open: neck + 30, deep: 390 }, colours) + `<g ${relief({ depth: 7, light: '#ffffff 0.5', dark: '#4a2030 0.35' })}>` +
      `${both(shape(hood, lit(colours[0], colours[0], colours[1])))}</g>` +
      `<g ${relief({ depth: 2 })}>${both(cord)}</g>`;
  },
  suit: (build, colours) => {
    const [neck] = build;
    const open = neck + 30;
    const shirt = shape(`M${-open} 270L0 560L${open} 270Z`, down('#ffffff', '#e4e8f4'));
    const tie = `<g ${relief({ depth: 3 })}>${shape('M-15 338H15L11 368L24 540L0 580L-24 540L-11 368Z', lit(colours[2], colours[2]))}</g>`;
    const lapel = shape(`M${-neck - 24} 262C${-neck - 50} 290 ${-neck - 62} 330 ${-neck - 60} 372L${-neck - 24} 392L${-neck - 34} 416L0 590` +
      `C-10 470 -30 380 ${-neck - 24} 262Z`, lit(colours[0], colours[1]));
    return cloth(build, { open: neck + 22, deep: 340 }, colours) + shirt + tie + flap(build, '#ffffff') +
      `<g ${relief({ depth: 4, light: '#ffffff 0.4', dark: '#140a18 0.4' })}>${both(lapel)}</g>`;
  },
  /** Crosses over the chest: a bathrobe, or a costume. */
  robe: (build, colours) => {
    const [neck] = build;
    const side = `M${-neck - 20} 258C${-neck - 40} 290 ${-neck - 20} 360 30 440L130 620L70 660C10 560 ${-neck - 60} 420 ${-neck - 62} 300Z`;
    return cloth(build, { open: neck + 26, deep: 470 }, colours) + `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#4a2030 0.3' })}><g transform="scale(-1 1)">` +
      `${shape(side, colours[2])}</g></g>` +
      `<g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#4a2030 0.3' })}>${shape(side, colours[2])}</g>`;
  },
  /** At the hairdresser's. */
  cape: (build, colours) => {
    const [neck, wide] = build;
    const outline = `M${-neck - 12} 262C-130 300 ${-wide - 60} 310 ${-wide - 100} 420C${-wide - 130} 520 ${-wide - 140} 600 ${-wide - 140} 700H${wide + 140}` +
      `C${wide + 140} 600 ${wide + 130} 520 ${wide + 100} 420C${wide + 60} 310 130 300 ${neck + 12} 262C${neck} 320 ${-neck} 320 ${-neck - 12} 262Z`;
    return `<g ${relief({ depth: 7, light: '#ffffff 0.7', dark: '#3a5a7c 0.3' })}>${shape(outline, lit(colours[0], colours[0], colours[1]))}</g>` +
      inside(outline, `<g ${blur(3)}>${many(range(11), (index) => stroke(`M${(index - 5) * 22} 280Q${(index - 5) * 62} 420 ${(index - 5) * 82} 720`, 10, colours[1], 'opacity=".6"'))}</g>`) +
      `<g ${relief({ depth: 4 })}>${stroke(`M${-neck - 14} 264C${-neck + 4} 324 ${neck - 4} 324 ${neck + 14} 264`, 20, colours[2])}</g>`;
  },
  /** Torn and patched. */
  rags: (build, colours) => {
    const torn = `M${-build[0] - 54} 300L${-build[0] - 20} 352L${-build[0] - 4} 338L-24 392L-6 372L18 404L40 366L${build[0] + 4} 372L${build[0] + 30} 330L${build[0] + 54} 300`;
    const patch = `<g transform="translate(-120 470) rotate(-9)"><g ${relief({ depth: 3 })}>${shape('M-40 -34H38L42 36H-38Z', colours[2])}</g>${stroke('M-32 -26H30L34 28' +
      'H-30Z', 4, '#ffffff', 'opacity=".8" stroke-dasharray="8 8"')}</g>`;
    return cloth(build, { open: build[0] + 50, deep: 410 }, colours, patch) + stroke(torn, 12, colours[1]) + shape('M96 430L132 418L150 448L118 462Z', colours[1]) +
      stroke('M70 540L96 520M84 556L112 534', 5, colours[1]);
  },
} satisfies Record<string, (build: Build, colours: Cloth) => string>;
