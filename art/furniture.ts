import { place, type Picture, type Pictures } from './picture';
import { blur, colour, down, glow, gloss, gradient, inside, lit, paint, relief, softShadow, type Point } from './style';
import { planks } from './textures';
import { bar, many, oval, range, shape, stroke } from './shapes';

/** A line on which things stand: from the left to the right end, y up, all from the middle of the picture. */
export interface Ledge {
  from: number;
  to: number;
  y: number;
}

interface Furniture {
  picture: Picture;
  ledges: Ledge[];
  hooks: Point[];
}

/** In the units of the drawing: from the upper left, y down. */
interface Places {
  ledges?: readonly (readonly [left: number, right: number, y: number])[];
  hooks?: readonly Point[];
}

function furnish(width: number, height: number, { ledges = [], hooks = [] }: Places, markup: string): Furniture {
  return {
    picture: paint(width, height, markup),
    ledges: ledges.map(([left, right, y]) => ({ from: left - width / 2, to: right - width / 2, y: height / 2 - y })),
    hooks: hooks.map(([x, y]): Point => [x - width / 2, height / 2 - y]),
  };
}

const cream = down('#fffbf2', '#fff0dc');
const back = down('#f3d3b4', '#fbe3cb');
const woodFill = down('#fbd2a0', colour.woodLight, colour.wood);
const body = relief({ depth: 5, light: '#ffffff 0.8', dark: '#a8642e 0.3' });
const thin = relief({ depth: 2.5, light: '#ffffff 0.7', dark: '#8a4a1e 0.35' });

/** A hollow in a piece of furniture: shaded at the top, where the light does not reach. */
const hollow = (x: number, y: number, width: number, height: number, radius = 18, fill = back, shade = '#8a4a1e'): string =>
  bar(x, y, width, height, radius, fill) + bar(x, y, width, Math.min(60, height / 2), radius, down(`${shade} 0.22`, `${shade} 0`));

/** A shelf whose upper side is at y. */
const shelf = (left: number, right: number, y: number): string =>
  `<rect x="${left + 4}" y="${y + 14}" width="${right - left - 8}" height="18" fill="${down('#8a4a1e 0.28', '#8a4a1e 0')}"/><g ${thin}>${bar(left, y, right - left, 18, 8, woodFill)}</g>`;
const shelves = (places: NonNullable<Places['ledges']>): string => many(places, ([left, right, y]) => shelf(left, right, y));

const knob = (x: number, y: number): string => `<g ${thin}>${oval(x, y, 11, 11, lit('#fff3b8', colour.goldLight, colour.goldDark))}</g>`;
const drawer = (x: number, y: number, width: number, height: number, fill = cream): string => `<g ${body}>${bar(x, y, width, height, 14, fill)}</g>${knob(x + width / 2, y + height / 2)}`;

const hook = ([x, y]: Point): string =>
  `<g ${thin}>${oval(x, y - 22, 9, 9, colour.goldLight)}${stroke(`M${x} ${y - 18}V${y - 4}C${x} ${y + 10} ${x + 16} ${y + 8} ${x + 15} ${y - 6}`, 7, colour.gold)}</g>`;

const glassFill = gradient(['#f2fdff', '#c9ecf8', '#e6f8fc'], { to: [1, 1] });

function dressingTable(): Furniture {
  const boards = [[36, 266, 170], [36, 266, 322], [634, 864, 170], [634, 864, 322]] as const;
  const mirror = 'M300 396V190C300 100 366 34 450 34C534 34 600 100 600 190V396Z';
  return furnish(900, 620, { ledges: [...boards, [24, 876, 398]] },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${shape('M60 560H108L98 612H72ZM792 560H840L828 612H802Z', woodFill)}</g>` +
      `<g ${body}>${bar(22, 40, 258, 366, 28, cream)}${bar(620, 40, 258, 366, 28, cream)}</g><g ${body}>` +
      `${shape('M280 400V190C280 86 356 12 450 12C544 12 620 86 620 190V400Z', down('#ffd9cf', '#ffb9ad'))}</g></g>` +
      hollow(36, 54, 230, 344) + hollow(634, 54, 230, 344) + shape(mirror, glassFill) +
      inside(mirror, shape('M300 340L560 30L600 60L330 396ZM400 396L600 150V210L450 396Z', '#ffffff', 'opacity=".5"')) +
      shelves(boards) + `<g ${body}>${bar(30, 410, 840, 160, 22, cream)}</g>` + many([52, 324, 596], (x) => drawer(x, 442, 252, 106, down('#ffe9e0', '#ffd2c4'))) +
      `<g ${softShadow({ y: 4, soft: 4 })}><g ${thin}>${bar(10, 398, 880, 32, 14, woodFill)}</g></g>`);
}

function kitchenCounter(): Furniture {
  const hooks = range(7).map((index): Point => [140 + index * 120, 92]);
  const boards = [[60, 940, 300]] as const;
  return furnish(1000, 620, { ledges: [...boards, [20, 980, 492]], hooks },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(24, 14, 952, 490, 26, cream)}</g></g>${hollow(42, 32, 916, 470, 16, down('#dff0ea', '#eef8f2'), '#1f6f66')}` +
      `<path d="${range(24).map((index) =>
        `M${54 + (index % 8) * 113} ${44 + Math.floor(index / 8) * 150}h101v138h-101z`).join('')}" fill="#ffffff" stroke="#ffffff" stroke-width="6" stroke-linejoin="round" opacity=".4"/>` +
      `<g ${softShadow({ y: 5, soft: 3 })}><g ${thin}>${bar(80, 56, 840, 14, 7, lit('#ffffff', '#d9d2e2', '#a59bb5'))}</g>${many(hooks, hook)}</g>` +
      shelf(60, 940, 300) + many([120, 850], (x) => `<g ${thin}>${shape(`M${x} 318H${x + 26}V336Q${x + 26} 352 ${x + 12} 352Q${x} 352 ${x} 340Z`, colour.wood)}</g>`) +
      `<g ${softShadow({ y: 6, soft: 6 })}><g ${body}>${bar(30, 500, 940, 112, 18, down('#8fd3cb', '#62b5b2'))}</g><g ${thin}>${bar(6, 492, 988, 34, 14, down('#fffaf2', '#f0dcc6'))}</g></g>` +
      many([250, 500, 750], (x) => `<g ${thin}>${bar(x - 48, 556, 96, 12, 6, colour.goldLight)}</g>`));
}

function wardrobe(): Furniture {
  const boards = [[512, 866, 178], [512, 866, 320], [512, 866, 462]] as const;
  const rail = range(6).map((index): Point => [150 + index * 60, 88]);
  const door = 'M62 22L12 50Q4 54 4 64V580Q4 590 12 594L62 612Z';
  return furnish(960, 640, { ledges: [...boards, [526, 852, 598], [110, 490, 440]], hooks: rail },
    `<g ${softShadow({ y: 8, soft: 8 })}>${many([1, -1], (side) =>
      `<g transform="translate(${side > 0 ? 0 : 960} 0) scale(${side} 1)"><g ${body}>` +
      `${shape(door, gradient(['#ffdccb', '#ffc4b0'], { to: [1, 0] }))}</g>${shape('M50 64L20 82V552L50 566Z', '#ffffff', 'opacity=".35"')}</g>`)}` +
      `<g ${body}>${bar(60, 12, 840, 614, 26, cream)}</g></g>${hollow(94, 38, 396, 402)}${hollow(512, 38, 354, 562)}` +
      `<g ${softShadow({ y: 6, soft: 4 })}><g ${thin}>${bar(94, 76, 396, 14, 7, lit('#fff3b8', colour.goldLight, colour.goldDark))}</g></g>${shelf(94, 490, 440)}${shelves(boards)}` +
      drawer(98, 468, 388, 66, down('#ffe3d6', '#ffc9b6')) + drawer(98, 540, 388, 66, down('#ffe3d6', '#ffc9b6')));
}

const cold = '#2f7fb0';
const ice = down('#e8f6fc', '#f8fdff');
const glassShelf = (left: number, right: number, y: number): string => `<g ${softShadow({ y: 4, soft: 3, opacity: 0.16 })}>${bar(left, y, right - left, 12, 6, down('#ffffff', '#a9dcf0'))}</g>`;

function fridge(): Furniture {
  const boards = [[40, 580, 164], [40, 580, 296], [40, 580, 428]] as const;
  return furnish(620, 640, { ledges: boards },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(12, 12, 596, 614, 44, down('#a6e2da', '#6fc4c0'))}</g></g>` +
    `${hollow(38, 36, 544, 566, 26, ice, cold)}` +
    `${inside('M64 36H556Q582 36 582 62V300H38V62Q38 36 64 36Z', oval(310, 40, 250, 110, glow('#fffbe0 0.95', '#fffbe0 0.4', '#fffbe0 0')))}<g ${thin}>${bar(250, 38, 120, 14, 7, '#fffdf0')}</g>` +
      many(boards, ([left, right, y]) => glassShelf(left, right, y)) +
      many([50, 316], (x) => `<g ${thin}>${bar(x, 462, 254, 130, 20, gradient(['#d4f0fa 0.95', '#9fd6ec 0.9']))}` +
        `${bar(x + 77, 480, 100, 14, 7, '#ffffff')}</g>${gloss(x + 26, 540, 7, 30, { turn: 0, opacity: 0.6 })}`));
}

function freezer(): Furniture {
  const boards = [[44, 576, 208], [44, 576, 402], [44, 576, 596]] as const;
  const drift = (y: number): string => shape(`M44 ${y}C80 ${y - 22} 120 ${y - 6} 160 ${y - 14}C220 ${y - 28} 260 ${y - 4} 320 ${y - 10}` +
    `C390 ${y - 22} 430 ${y - 6} 470 ${y - 16}C520 ${y - 26} 560 ${y - 12} 576 ${y}Z`, down('#ffffff', '#d3edf9'));
  return furnish(620, 640, { ledges: boards },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(12, 12, 596, 614, 44, down('#a8cdf2', '#76a6de'))}</g></g>${hollow(38, 36, 544, 566, 26, down('#cfe8f8', '#e9f7fd'), cold)}` +
      many(boards, ([left, right, y]) => drift(y) + (y < 590 ? glassShelf(left, right, y) : '')) + stroke('M80 40V58M130 40V74M190 40V52M420 40V66M480 40V56M540 40V78', 9, '#ffffff', 'opacity=".9"'));
}

function fridgeDoor(): Furniture {
  const boards = [[36, 268, 150], [36, 268, 296], [36, 268, 442], [36, 268, 578]] as const;
  return furnish(300, 640, { ledges: boards },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(12, 12, 280, 614, 40, down('#a6e2da', '#6fc4c0'))}</g></g>${hollow(30, 32, 244, 574, 26, ice, cold)}` +
      many(boards, ([left, right, y]) => `<g ${thin}>${bar(left - 4, y - 34, right - left + 8, 52, 12, gradient(['#ffffff 0.5', '#a9dcf0 0.9']))}` +
        `${bar(left - 6, y - 38, right - left + 12, 10, 5, '#ffffff')}</g>`));
}

const fridgeClosed = furnish(440, 640, {},
  `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(12, 12, 416, 200, 40, down('#b9ece4', '#86d3cc'))}</g><g ${body}>${bar(12, 218, 416, 408, 40, down('#a6e2da', '#66bebb'))}</g></g>` +
    many([[130, 60], [250, 130]], ([y, length]) =>
      `<g ${softShadow({ y: 3, soft: 3 })}>${bar(44, y!, 18, length!, 9, lit('#ffffff', '#f3eef6', '#b9aecb'))}</g>`) +
      gloss(380, 90, 8, 46, { turn: 0, opacity: 0.5 }) + gloss(380, 330, 8, 70, { turn: 0, opacity: 0.5 }));

function pegboard(): Furniture {
  const step = 60;
  const holes = range(13 * 7).map((index): Point => [90 + (index % 13) * step, 80 + Math.floor(index / 13) * step]);
  return furnish(900, 520, { hooks: holes },
    `<g ${softShadow({ y: 8, soft: 8 })}><g ${body}>${bar(12, 10, 876, 496, 30, woodFill)}</g></g>${hollow(36, 34, 828, 448, 16, down('#dff1ec', '#cbe6df'), '#1f6f66')}` +
      `<g fill="#7fb0a6">${many(holes, ([x, y]) => `<circle cx="${x}" cy="${y}" r="6"/>`)}</g><g fill="#ffffff" opacity=".8">` +
      `${many(holes, ([x, y]) => `<circle cx="${x}" cy="${y + 2.4}" r="4.4"/>`)}</g>`);
}

const deskTop = furnish(1000, 600, {},
  `<g ${softShadow({ y: 10, soft: 9 })}><g ${body}>${bar(14, 10, 972, 572, 40, colour.wood)}</g></g>` +
  `${inside('M54 14H946Q982 14 982 50V530Q982 566 946 566H54Q18 566 18 530V50Q18 14 54 14Z', place(planks(1000, 600, { colours: ['#fad2a2', '#e9b47e'] }), 0, 0))}` +
    `<g ${softShadow({ y: 3, soft: 3 })}><g ${thin}>${bar(120, 84, 760, 410, 30, down('#d9efe6', '#c3e2d8'))}</g></g>` +
    `<rect x="136" y="100" width="728" height="378" rx="20" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="12 12" opacity=".75"/>`);

// Small things that hold others.

const plate = (width: number, height: number, rim: string): Furniture => {
  const [x, y] = [width / 2, height / 2 - 4];
  const ring = (inset: number, fill: string, more = ''): string => oval(x, y, x - inset, y - inset, fill, more);
  return furnish(width, height, {}, `<g ${softShadow({ y: 6, soft: 5 })}><g ${body}>${ring(8, '#fffdf8')}</g></g>` +
    `${ring(17, 'none', `stroke="${rim}" stroke-width="7"`)}${ring(44, gradient(['#ead9cc', '#fffaf2', '#ffffff'], { to: [0.7, 1] }))}${ring(50, lit('#ffffff', '#fffaf2', '#f3e6da'))}`);
};

const tray = furnish(480, 300, {},
  `<g ${softShadow({ y: 7, soft: 6 })}><g ${body}>` +
  `<path fill-rule="evenodd" d="M60 10H420Q470 10 470 60V228Q470 278 420 278H60Q10 278 10 228V60Q10 10 60 10ZM26 108V180Q26 188 34 188T42 180V108` +
  `Q42 100 34 100T26 108ZM438 108V180Q438 188 446 188T454 180V108Q454 100 446 100T438 108Z" fill="${woodFill}"/></g></g>` +
  `${hollow(54, 32, 372, 222, 30, down('#e6ab74', '#f7cb98'))}${stroke('M86 96H250M120 150H388M84 204H220', 4, colour.woodDark, 'opacity=".18"')}`);

const panel = (width: number, height: number): Furniture =>
  furnish(width, height, {}, `<g ${softShadow({ y: 6, soft: 6 })}><g ${relief({ depth: 4, light: '#ffffff 0.9', dark: '#c98a5a 0.28' })}>` +
    `${bar(14, 10, width - 28, height - 32, 42, colour.cream)}</g></g>`);
const toolSpot = (hues: string, ring: string): Furniture => furnish(112, 112, {}, `${oval(56, 56, 54, 54, ring)}${oval(56, 57, 50, 50, hues)}`);

/** The light of what is due, around a box that must stay in sight. Stretches. */
const toolRing = furnish(128, 128, {},
  `<rect x="10" y="10" width="108" height="108" rx="54" fill="none" stroke="#ffd24a" stroke-width="14" opacity=".55" ${blur(3)}/>` +
  `<rect x="10" y="10" width="108" height="108" rx="54" fill="none" stroke="${down('#ffe27a', '#f7b733')}" stroke-width="8"/>`);

const jarShape = 'M36 40H124C126 54 148 58 148 84V172Q148 196 124 196H36Q12 196 12 172V84C12 58 34 54 36 40Z';
const jarGlass = `<g ${thin}>${shape(jarShape, gradient(['#e9f9ff 0.75', '#bfe6f5 0.45', '#d9f3fb 0.8'], { to: [1, 0.3] }))}</g>` +
  `${shape(jarShape, 'none', 'stroke="#ffffff" stroke-width="4" opacity=".8"')}${gloss(32, 116, 7, 42, { turn: 0, opacity: 0.9 })}`;
const jar = furnish(160, 208, { ledges: [[24, 136, 188]] }, `${jarGlass}<g ${thin}>${bar(28, 24, 104, 20, 10, '#d9f3fb')}</g>`);
const jarClosed = furnish(160, 208, {},
  `${jarGlass}<g ${thin}>${bar(24, 10, 112, 36, 11, down(colour.coralLight, colour.coral))}${many(range(8), (index) => bar(34 + index * 12, 18, 3, 22, 1.5, '#b9403f', 'opacity=".35"'))}</g>`);

const weave = `<path d="${range(40).map((index) =>
  `M${20 + (index % 8) * 36 + (Math.floor(index / 8) % 2) * 18} ${84 + Math.floor(index / 8) * 26}h26`).join('')}" stroke="#fbdcae" stroke-width="15" stroke-linecap="round"/>`;
const basketFront = 'M16 62C40 106 280 106 304 62L280 196Q277 212 260 212H60Q43 212 40 196Z';
const basket = furnish(320, 232, { ledges: [[50, 270, 190]] },
  `<g ${softShadow({ y: 6, soft: 5 })}>${oval(160, 58, 146, 36, '#a9683a')}${oval(160, 66, 128, 26, down('#7a4526', '#a9683a'))}<g ${body}>` +
  `${inside(basketFront, `<rect width="320" height="232" fill="#d9995c"/>${weave}`)}</g><g ${thin}>${stroke('M16 60C40 104 280 104 304 60', 18, '#efbd82')}</g></g>`);

const cardboard = down('#f7cf9c', '#e2a868');
const boxFront = (y: number): string => `<g ${body}>${bar(34, y, 272, 226 - y, 12, cardboard)}</g><g ${thin}>${bar(132, y + 60, 76, 20, 10, '#a9683a')}</g>`;
const boxOpen = furnish(340, 244, { ledges: [[46, 294, 210]] },
  `<g ${softShadow({ y: 6, soft: 5 })}>${shape('M60 46H280L306 92H34Z', down('#8a5430', '#b57a48'))}<g ${thin}>` +
  `${shape('M60 46L80 10H260L280 46Z', '#f0c08a')}${shape('M34 92L60 46L34 34L6 74Z', '#f3c690')}${shape('M306 92L280 46L306 34L334 74Z', '#e6b078')}</g>${boxFront(90)}</g>`);
const boxClosed = furnish(340, 244, { ledges: [[40, 300, 46]] },
  `<g ${softShadow({ y: 6, soft: 5 })}>${boxFront(78)}<g ${thin}>` +
  `${shape('M60 46H280L310 92Q310 98 304 98H36Q30 98 30 92Z', down('#fde0b6', '#f3c690'))}</g>${shape('M48 62H292L304 86V104H290V88H50V104H36V86Z', '#fff6e4', 'opacity=".9"')}` +
  `${stroke('M54 75H286', 3.5, '#f2675c', 'stroke-dasharray="12 9"')}</g>`);

const all: Record<string, Furniture> = {
  dressingTable: dressingTable(),
  kitchenCounter: kitchenCounter(),
  wardrobe: wardrobe(),
  fridge: fridge(),
  freezer: freezer(),
  fridgeDoor: fridgeDoor(),
  fridgeClosed,
  pegboard: pegboard(),
  deskTop,
  plate: plate(260, 260, colour.coralLight),
  plateBlue: plate(260, 260, '#7fc4ea'),
  platter: plate(420, 260, colour.tealLight),
  tray,
  toolTray: panel(196, 560),
  toolTrayWide: panel(620, 190),
  toolSpot: toolSpot('#ffe9d8', '#ffdcc4'),
  toolRing,
  toolSpotChosen: toolSpot('#ffe08a', colour.gold),
  jar,
  jarClosed,
  basket,
  boxOpen,
  boxClosed,
};

const each = <Value>(pick: (piece: Furniture) => Value): Record<string, Value> => Object.fromEntries(Object.entries(all).map(([name, piece]) => [name, pick(piece)]));

export const furniture: Pictures = each(({ picture }) => picture);

/** Where things stand on it. */
export const ledges = each((piece) => piece.ledges);

/** Where things hang on it. */
export const hooks = each((piece) => piece.hooks);
