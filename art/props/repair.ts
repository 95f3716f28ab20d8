import { gloss, glow, gradient, lit } from '../style';
import { bar, many, oval, range, shape, stroke } from '../shapes';
import { coral, flat, plum, readyTool, rod, solid, steel, teal, tool, white, wood, type Part, type Tool, type Tools } from './prop';

const yellow = rod('#fff0a0', '#ffc93f', '#e0902a');

const rivet = oval(0, 100, 6.5, 6.5, lit('#ffffff', '#b9aecb', '#7a6f92'));
const blade = (side: number): Part[] => [
  solid(`<g transform="scale(${side} 1)">${shape('M-13 0C-22 34 -18 74 -6 112L12 104C8 70 -2 30 -13 0Z', steel)}</g>`, 3),
  solid(`<g transform="scale(${side} 1)"><path d="M0 106L14 132" stroke="#e8564f" stroke-width="16"/>` +
    `<ellipse cx="29" cy="160" rx="20" ry="30" transform="rotate(-14 29 160)" fill="none" stroke="${coral}" stroke-width="14"/></g>`, 4),
];

/** Each grip belongs to the jaw of the other side. */
const pliers = (opening: number): Tool => {
  const half = (side: number, grip: string, jaw: string): Part[] => {
    const turned = (markup: string): string => (opening ? `<g transform="rotate(${-side * opening} 0 74)">${markup}</g>` : markup);
    return [solid(turned(shape(grip, coral)), 5), solid(turned(shape(jaw, steel)), 3)];
  };
  const [right, rightJaw] = half(1, 'M0 76C14 92 40 104 38 150C37 184 34 206 26 210C14 214 10 200 12 184C16 146 2 120 -14 100Z', 'M-1 0H-10C-20 18 -27 48 -25 72C-24 88 -10 96 0 96Z');
  const [left, leftJaw] = half(-1, 'M0 76C-14 92 -40 104 -38 150C-37 184 -34 206 -26 210C-14 214 -10 200 -12 184C-16 146 -2 120 14 100Z', 'M1 0H10C20 18 27 48 25 72C24 88 10 96 0 96Z');
  const rivet = oval(0, 74, 10, 10, lit('#ffffff', '#b9aecb', '#7a6f92'));
  const teeth = opening ? '' : stroke('M0 4V46', 2.5, '#6f6685') + many(range(4), (index) => stroke(`M-6 ${12 + index * 8}H6`, 2, '#6f6685', 'opacity=".6"'));
  return tool(187, 187, { tip: [13, 13], turn: -45 }, right!, left!, rightJaw!, leftJaw!, flat(teeth + rivet));
};

export const repair: Tools = {
  scissors: tool(190, 190, { tip: [15, 15], turn: -45 }, ...blade(1), ...blade(-1), flat(rivet)),
  /** Its halves: they turn about the rivet, 9 units to the left of their middle and as far above it. */
  scissors1: tool(190, 190, { tip: [15, 15], turn: -45 }, ...blade(1)),
  scissors2: tool(190, 190, { tip: [15, 15], turn: -45 }, ...blade(-1), flat(rivet)),

  knife: readyTool('kitchen-knife', 200, { tip: [26, 30], turn: 180 }),
  screwdriver: readyTool('screwdriver', 200, { tip: [22, 22] }),
  wrench: tool(185, 185, { tip: [17, 17], turn: -45 },
    solid(`<path fill-rule="evenodd" d="M-12 2V32L0 41L12 32V2A35 35 0 0 1 13 68V172A25 25 0 1 1 -13 172V68A35 35 0 0 1 -12 2ZM-11 193` +
      `a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z" fill="${rod('#f2eef8', '#b4aac8', '#7d7296')}"/>`, 4),
    solid(bar(-8, 84, 16, 70, 8, coral), 2),
  ),
  hammer: readyTool('hammer', 200, { tip: [30, 40] }),
  /** A hammer for both hands, its head across. */
  sledge: tool(206, 206, { tip: [58, 58], turn: -45 },
    solid(bar(-9, 20, 18, 170, 8, wood), 4),
    solid(bar(-52, -22, 104, 56, 12, gradient(['#f2eef8', '#b4aac8', '#7d7296'])), 6),
    flat(bar(-52, -14, 12, 40, 5, '#ffffff', 'opacity=".5"') + bar(-13, -22, 26, 56, 4, '#7d7296', 'opacity=".45"')),
  ),
  trowel: tool(180, 180, { tip: [16, 16], turn: -45 },
    solid(shape('M0 0C18 16 30 50 28 84C20 98 -20 98 -28 84C-30 50 -18 16 0 0Z', steel), 4),
    flat(stroke('M0 22V84', 4, '#8f86a3', 'opacity=".5"')),
    solid(stroke('M0 88V116', 10, '#b4aac8'), 2),
    solid(shape('M-12 112H12C18 130 15 176 12 192C8 202 -8 202 -12 192C-15 176 -18 130 -12 112Z', coral), 4),
  ),
  magnifier: readyTool('magnifying-glass-tilted-left', 200, { tip: [78, 78] }),

  pliers: pliers(0),
  pliersOpen: pliers(11),

  scraper: tool(184, 184, { tip: [42, 42], turn: -45 },
    solid(shape('M-50 0H50L22 84H-22Z', steel)),
    flat(shape('M-48 3H48L46 11H-46Z', '#ffffff', 'opacity=".7"')),
    solid(shape('M-18 78H18C22 96 16 110 18 130C22 160 18 184 0 186C-18 184 -22 160 -18 130C-16 110 -22 96 -18 78Z', wood), 4),
    flat(oval(0, 162, 4.5, 4.5, '#7a4526')),
  ),

  /** Gets under things, and behind them. */
  hook: tool(176, 176, { tip: [24, 30], turn: -45 },
    solid(stroke('M-13 20C-16 -4 8 -8 10 14L4 96', 9, '#c3b8d2'), 3),
    solid(shape('M-9 84H17L22 180C22 194 -14 194 -14 180Z', teal), 5),
    flat(many(range(4), (index) => stroke(`M-8 ${104 + index * 15}H17`, 4, '#1f7a88', 'opacity=".5"'))),
  ),

  cutter: tool(162, 174, { tip: [1, 13], turn: -45 },
    solid(shape('M-10 18L10 0V66H-10Z', steel), 2),
    flat(many(range(3), (index) => stroke(`M-9 ${36 + index * 13}L9 ${24 + index * 13}`, 1.8, '#6f6685'))),
    solid(shape('M-15 60H15L19 78V196C19 210 -19 210 -19 196V78Z', yellow), 5),
    flat(bar(-6, 84, 12, 84, 6, '#8a5a1c', 'opacity=".45"')),
    solid(bar(-10, 96, 20, 32, 7, plum), 3),
  ),

  glue: tool(139, 194, { tip: [10, 186], turn: -152 },
    solid(shape('M-4 0H4L16 50H-16Z', coral) + bar(-24, 46, 48, 18, 6, coral), 3),
    solid(shape('M-24 62H24C42 70 44 84 44 100V176C44 194 -44 194 -44 176V100C-44 84 -42 70 -24 62Z', white), 6),
    flat(shape('M-44 106H44V158H-44Z', yellow) + shape('M0 114C7 126 14 132 14 140A14 14 0 0 1 -14 140C-14 132 -7 126 0 114Z', '#fff', 'transform="rotate(180 0 132)"')),
  ),

  tape: tool(158, 149, { tip: [8, 130] },
    solid(shape('M0 4C-4 -2 4 -8 10 -8H72V12H8Z', gradient(['#ffe9a0', '#f7c14a'])), 2),
    solid(`<path fill-rule="evenodd" d="M72 -124A66 66 0 1 1 71.9 -124ZM72 -90A32 32 0 1 0 72.1 -90Z" transform="translate(6 5)" fill="#d9902c"/>` +
      `<path fill-rule="evenodd" d="M72 -124A66 66 0 1 1 71.9 -124ZM72 -90A32 32 0 1 0 72.1 -90Z" fill="${gradient(['#fff0a8', '#ffcf52', '#f0a53a'], { to: [1, 1] })}"/>`, 4),
    flat(`<circle cx="72" cy="-58" r="37" fill="none" stroke="#fff8ea" stroke-width="9"/>` + gloss(34, -90, 5, 20, { turn: 42 })),
  ),

  /** Solders with a blue light. */
  torch: tool(196, 196, { tip: [34, 34], turn: -45 },
    flat(oval(0, 0, 32, 32, glow('#bff0ff 0.95', '#5bb8f2 0.6', '#5bb8f2 0')) + oval(0, 2, 8, 13, lit('#ffffff', '#9fe6ff', '#3b9ff0'))),
    solid(shape('M-7 12H7L13 62H-13Z', steel), 3),
    solid(bar(-19, 58, 38, 30, 9, coral), 3),
    solid(bar(-23, 84, 46, 108, 18, plum), 5),
    flat(many([112, 126, 140], (y) => stroke(`M-12 ${y}H12`, 5, '#c9b6e2', 'opacity=".6"')) + oval(0, 100, 5, 5, '#7fe6ff')),
  ),
};
