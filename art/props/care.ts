import { down, gloss, gradient, inside, lit } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { brass, coral, flat, plum, readyTool, rod, sky, solid, steel, teal, tool, white, type Tool, type Tools } from './prop';

const cotton = lit('#ffffff', '#fdf8ff', '#d8cfe6');
const clearGlass = gradient(['#ffffff 0.75', '#d6f1ff 0.7', '#9ccdf0 0.85'], { to: [1, 0] });
const creamJar = 'M-62 26H62C66 26 68 30 67 36L60 78C58 92 48 98 34 98H-34C-48 98 -58 92 -60 78L-67 36C-68 30 -66 26 -62 26Z';
const amber = 'M-18 76H18C20 90 46 92 46 116V178Q46 194 30 194H-30Q-46 194 -46 178V116C-46 92 -20 90 -18 76Z';

/** The grip lines of a metal handle. */
const grip = (from: number, count: number, halfWidth: number, hue: string): string => many(range(count), (index) => stroke(`M${-halfWidth} ${from + index * 8}H${halfWidth}`, 3, hue, 'opacity=".45"'));

/** Its lever is pressed down by so many degrees. */
const nailClipper = (pressed: number): Tool => {
  const lever = (markup: string): string => (pressed ? `<g transform="rotate(${pressed} 26 44)">${markup}</g>` : markup);
  return tool(203, 180, { tip: [19, 19], turn: -45 },
    solid(lever(shape('M22 44C24 32 38 32 42 42C54 80 62 130 66 178C66 196 48 196 46 182C44 140 36 90 24 60Z', coral)), 4),
    flat(lever(many(range(5), (index) => stroke(`M${50 + index} ${134 + index * 10}L${59 + index} ${133 + index * 10}`, 3.5, '#9c2f3c', 'opacity=".5"')))),
    solid(shape('M-2 4L-18 0C-32 12 -36 34 -31 52C-24 84 -20 140 -18 196C-18 214 18 214 18 196C20 140 24 84 31 52C36 34 32 12 18 0L2 4V16' +
      'C12 18 18 28 16 44C12 64 8 84 6 112Q0 122 -6 112C-8 84 -12 64 -16 44C-18 28 -12 18 -2 16Z', steel), 4),
    solid(bar(-38, 44, 76, 13, 6, brass), 2),
    flat(oval(0, 186, 7, 7, '#7a6f92')),
  );
};

/** Pressed together, its arms are closer. */
const tweezers = (spread: number): Tool => tool(178, 178, { tip: [11, 11], turn: -45 },
  ...[-1, 1].flatMap((side) => [
    solid(`<g transform="scale(${side * spread} 1)">` +
      `${shape('M5 0L11 4C14 30 30 80 30 124C30 170 20 206 0 216V198C10 190 17 160 17 124C17 84 6 40 5 0Z', side < 0 ? steel : rod('#ffffff', '#ece7f3', '#b3a9c6'))}</g>`, 3),
    solid(`<g transform="scale(${side * spread} 1)">${shape('M20 72C26 90 30 108 30 124C30 142 28 158 24 172L14 168C16 154 17 140 17 124C17 108 15 92 11 76Z', coral)}</g>`, 2),
  ]),
  solid(bar(-15, 192, 30, 26, 11, brass), 3),
);

/** A tube of this colour, and what is printed on it. */
const tubeWith = (colour: string, mark: string) =>
  tool(142, 197, { tip: [16, 182], turn: -152 },
    flat(oval(0, -1, 9, 8, '#ffffff')),
    solid(shape('M-9 4H9L12 24H-12Z', white) + bar(-20, 22, 40, 20, 6, white), 3),
    solid(shape('M-22 40H22C34 54 38 70 40 160H-40C-38 70 -34 54 -22 40Z', gradient(['#e6dcf0', '#ffffff', '#ffffff', '#e2d8ee'], { to: [1, 0] })) +
      shape('M-38 96H38L40 142H-40Z', colour) + bar(-42, 156, 84, 22, 4, rod('#ffffff', '#f3eef6', '#c3b8d2')), 5),
    flat(grip(162, 2, 36, '#8f86a3') + mark),
  );

export const care: Tools = {
  nailClipper: nailClipper(0),
  nailClipperPressed: nailClipper(13),

  shaver: tool(193, 193, { tip: [31, 31], turn: -45 },
    solid(shape('M-30 44H30C38 60 34 84 34 110C34 150 30 190 20 200Q0 212 -20 200C-30 190 -34 150 -34 110C-34 84 -38 60 -30 44Z', teal), 6),
    solid(bar(-44, 14, 88, 36, 14, plum)),
    solid(bar(-38, -4, 34, 28, 12, steel) + bar(4, -4, 34, 28, 12, steel), 3),
    flat(many(range(10), (index) => oval(-31 + (index % 5) * 5 + (index > 4 ? 42 : 0), 9, 1.4, 7, '#6f6685', 'opacity=".7"')) + bar(-13, 78, 26, 44, 13, '#fff3e4') + oval(0, 91, 8, 8, coral)),
  ),

  tweezers: tweezers(1),
  tweezersShut: tweezers(0.62),

  /** Cotton only where it works: with two ends alike, people rub with the one under their finger. */
  swab: tool(167, 167, { tip: [10, 10], turn: -45 },
    solid(bar(-6, 20, 12, 186, 6, sky), 2),
    solid(shape('M0 0C14 0 18 15 16 31C15 45 8 54 6 58H-6C-8 54 -15 45 -16 31C-18 15 -14 0 0 0Z', cotton)),
  ),

  cottonPad: tool(136, 136, { tip: [68, 66] },
    solid(oval(0, 6, 62, 58, '#d9cce6') + oval(0, -2, 62, 58, cotton), 5),
    flat(`<ellipse cx="0" cy="-2" rx="49" ry="45" fill="none" stroke="#cdbfe0" stroke-width="4" stroke-dasharray="2 9" stroke-linecap="round"/>` +
      many([[-16, -16], [14, -20], [24, 6], [-4, 10], [-26, 14], [8, 28]], ([x, y]) => oval(x!, y!, 5, 3.5, '#d9cfe8', 'opacity=".7"'))),
  ),

  needle: tool(160, 160, { tip: [6, 6], turn: -45 },
    solid(shape('M0 0L4.5 60V96H-4.5V60Z', steel), 2),
    solid(bar(-12, 92, 24, 112, 12, coral) + bar(-13, 88, 26, 18, 6, brass)),
    flat(grip(124, 6, 8, '#9c2f3c')),
  ),

  extractor: tool(172, 172, { tip: [13, 13], turn: -45 },
    solid(`<ellipse cx="0" cy="16" rx="12" ry="17" fill="none" stroke="${steel}" stroke-width="7"/>${bar(-4.5, 32, 9, 50, 4, steel)}`, 2),
    solid(bar(-9, 74, 18, 112, 9, teal) + bar(-10, 74, 20, 14, 5, brass) + shape('M-8 182H8L3 212Q0 218 -3 212Z', steel), 3),
    flat(grip(104, 8, 5, '#14606e')),
  ),

  spatula: tool(154, 154, { tip: [13, 13], turn: -45 },
    solid(shape('M0 0C18 0 24 18 22 38C20 58 10 62 9 78V176C9 190 -9 190 -9 176V78C-10 62 -20 58 -22 38C-24 18 -18 0 0 0Z', sky)),
    solid(shape('M0 2C14 2 20 16 18 34C10 26 2 44 -6 38C-12 34 -16 32 -18 28C-17 14 -12 2 0 2Z', '#fff6fa'), 2),
  ),

  tube: tubeWith(teal, `<path d="M-6 105H6V113H14V125H6V133H-6V125H-14V113H-6Z" fill="#fff"/>`),

  /** It foams. */
  faceWash: tubeWith(coral, oval(-12, 122, 13, 13, '#ffffff') + oval(13, 112, 9, 9, '#ffffff') + oval(14, 132, 6, 6, '#ffffff') +
    oval(-16, 117, 4, 3, '#ffd3c9') + oval(10, 109, 3, 2, '#ffd3c9')),

  creamJar: tool(148, 136, { tip: [74, 32] },
    solid(shape(creamJar, gradient(['#ffd7e2', '#ff9fb8', '#e2678e'], { to: [1, 0.6] })), 6),
    solid(oval(0, 24, 68, 20, brass) + oval(0, 22, 58, 15, '#fff0e2'), 3),
    solid(shape('M-50 24C-52 4 -22 6 -18 -4C-14 -14 6 -20 10 -26C12 -14 22 -10 20 -2C44 0 54 10 50 24C40 36 -40 36 -50 24Z', down('#ffffff', '#ffeadc')), 4),
    flat(stroke('M-32 18C-10 26 22 22 32 10M-12 4C0 8 10 4 14 -2', 3.5, '#f0c6b4', 'opacity=".8"') + gloss(-42, 62, 6, 18, { turn: -10 })),
  ),

  dropper: tool(112, 179, { tip: [9, 171], turn: -152 },
    solid(shape('M-3 0H3L8 26V96H-8V26Z', clearGlass) + shape('M-2.5 4H2.5L6 28V62H-6V28Z', gradient(['#ffdf8a', '#f7a93a'])), 2),
    solid(bar(-20, 90, 40, 34, 6, brass), 3),
    solid(shape('M-15 122H15C15 134 22 142 20 164C18 190 -18 190 -20 164C-22 142 -15 134 -15 122Z', coral)),
  ),

  serum: tool(104, 205, { tip: [52, 5] },
    solid(shape('M-14 46C-14 34 -18 28 -16 16C-12 -4 12 -4 16 16C18 28 14 34 14 46Z', coral)),
    solid(shape(amber, gradient(['#ffdf9a 0.95', '#f5a742', '#c8702a'], { to: [1, 0.4] })) + inside(amber, shape('M-50 122Q-20 114 0 122T50 120V200H-50Z', down('#f28f2f', '#d96a22'))), 6),
    solid(bar(-25, 42, 50, 36, 7, brass) + many(range(6), (index) => bar(index * 8 - 22, 47, 2.5, 26, 1.2, '#a8641c', 'opacity=".4"')), 3),
    flat(bar(-32, 132, 64, 42, 9, '#fff8ea') + shape('M0 137C4 145 11 150 11 157A11 11 0 0 1 -11 157C-11 150 -4 145 0 137Z', '#f29a3a') + gloss(-34, 116, 4, 12, { turn: 10 })),
  ),

  /** A long board with sandpaper on it. */
  nailFile: tool(176, 176, { tip: [14, 14], turn: -45 },
    solid(bar(-15, -2, 30, 214, 15, rod('#ffd9e2', '#f79ab4', '#d8668a')), 3),
    flat(bar(-9, 8, 18, 132, 9, '#a9546e', 'opacity=".35"') + many(range(24), (index) => oval((index % 3) * 5 - 5, 14 + index * 5.2, 1.5, 1.5, '#fff3f6', 'opacity=".8"')) + oval(0, 188, 5,
      5, '#ffffff')),
  ),

  lotion: readyTool('lotion-bottle', 190, { tip: [70, 30] }),
};
