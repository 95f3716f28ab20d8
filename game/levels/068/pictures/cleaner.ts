import { place, type Picture, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, glow, gradient, inside, lit, paint, relief, softShadow } from '../../../../art/style';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { pawPrint } from '../../../../art/ui';
import { body, cleaner, cup, filter, head, pleats, roller } from '../sizes';

const plastic = relief({ depth: 5, light: '#ffffff 0.75', dark: '#0d4a5a 0.4' });
const fine = relief({ depth: 3, light: '#ffffff 0.85', dark: '#2a1d48 0.4' });
const teal = gradient(['#a5ebe2', '#4fbcc0', '#1f8a96'], { to: [0.7, 1] });
const plum = gradient(['#8a6fa8', '#5b4574', '#3a2a50'], { to: [0.7, 1] });
const chrome = down('#ffffff', '#dcd4ea', '#a79cc8', '#cfc6dc');

const box = (x: number, y: number, w: number, h: number, r: number): string =>
  `M${x + r} ${y}H${x + w - r}Q${x + w} ${y} ${x + w} ${y + r}V${y + h - r}Q${x + w} ${y + h} ${x + w - r} ${y + h}H${x + r}Q${x} ${y + h} ${x} ${y + h - r}V${y + r}Q${x} ${y} ${x + r} ${y}Z`;

// ---- the machine itself: motor, handle, battery, and the arm that holds the cup

const motor = box(180, 32, 130, 122, 36);
// Drawn clockwise like all the others: where two overlap, what is cut out with them would have a hole.
const arm = 'M212 34V70H50V166H30Q14 166 14 150V66Q14 34 48 34Z';
const nozzle = box(4, 58, 58, 98, 18);
const grip = 'M276 138C280 176 292 196 296 216H224C226 190 210 170 204 142Z';
const battery = box(196, 202, 124, 44, 16);
const trigger = box(196, 152, 20, 34, 9);
export const bodyOutline = motor + arm + nozzle + grip + battery + trigger;
const bodyPicture = paint(...body,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${plastic}>${shape(grip, plum)}${shape(battery, plum)}</g><g ${plastic}>${shape(arm, teal)}${shape(motor, teal)}</g><g ${fine}>` +
    `${shape(nozzle, chrome)}</g></g>` +
    `${many([0, 1, 2, 3], (index) => bar(206 + index * 20, 52, 9, 34, 4.5, '#0d4a5a', 'opacity=".32"'))}${pawPrint(244, 122, '#ffffff', 0.9)}` +
    `<g ${fine}>${shape(trigger, gradient([colour.coralLight, colour.coral]))}</g>${many([0, 1, 2], (index) => oval(240 + index * 18, 225, 5, 5, '#8cf0c0'))}` +
      `${gloss(210, 42, 22, 4, { turn: 0 })}`, 1.3);

// ---- what collects the dust

export const cupOutline = box(10, 10, 260, 220, 58);
const cupPicture = paint(...cup,
  `<g ${softShadow({ y: 4, soft: 4, opacity: 0.2 })}>${shape(cupOutline, gradient(['#eefaff 0.62', '#a9dcf2 0.42', '#7fc4e4 0.58'], { to: [0.5, 1] }))}</g>` +
    `<path d="${cupOutline}" fill="none" stroke="#ffffff" stroke-width="6" opacity=".8"/>` +
    many([14, 236], (x) => `<g ${fine}>${bar(x, 22, 30, 196, 14, gradient([colour.coralLight, colour.coral, colour.coralDark]))}</g>`) +
    `${shape('M70 34H206Q216 34 214 44Q140 40 76 58Q62 44 70 34Z', '#ffffff', 'opacity=".75"')}${stroke('M64 196H150', 7, '#ffffff', 'opacity=".5"')}`, 1.35);
const cyclone = paint(200, 176,
  `<g ${softShadow({ y: 3, soft: 3 })}><g ${fine}>${shape(box(8, 30, 50, 116, 16), plum)}` +
    `${shape('M50 20H150Q178 20 184 52V124Q178 156 150 156H50Z', gradient(['#ffe9a0', '#f7b733', '#d98a2b'], { to: [0.3, 1] }))}</g></g>` +
    many(range(5), (index) => stroke(`M${70 + index * 22} 30V146`, 8, '#a8631c', 'opacity=".4"')) + gloss(112, 38, 36, 5, { turn: 0 }), 1.2);

// ---- the filter behind the motor, from the side and from the front

const dome = 'M14 30Q14 12 34 12H96Q172 20 172 116Q172 212 96 220H34Q14 220 14 202Z';
const filterPicture = paint(...filter,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${plastic}>${shape(dome, gradient(['#c9a0e8', '#8a5cc0', '#5f3a98'], { to: [0.7, 1] }))}</g></g>` +
    `${many(range(6), (index) => stroke(`M44 ${46 + index * 28}H${index === 0 || index === 5 ? 116 : 140}`, 9, '#3a2060', 'opacity=".4"'))}${gloss(74, 26, 28, 5, { turn: 8 })}`, 1);
const middle = pleats[0] / 2;
const pleat = (index: number): string =>
  `<path d="M${middle} ${middle - 58}L${middle - 9} ${middle - 134}H${middle + 9}Z" fill="${index % 2 ? '#ffffff' : '#e3ecf8'}" transform="rotate(${index * 10} ${middle} ${middle})"/>`;
const front = paint(...pleats,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${plastic}>${oval(middle, middle, 155, 155, lit('#c9a0e8', '#8a5cc0', '#5f3a98'))}</g></g>${oval(middle, middle, 136, 136, '#c3d0e4')}` +
    `${many(range(36), pleat)}` +
    `<g ${plastic}>${oval(middle, middle, 60, 60, lit('#c9a0e8', '#8a5cc0', '#5f3a98'))}</g>${pawPrint(middle, middle + 2, '#ffffff', 1.9)}${gloss(104, 44, 30, 7, { turn: -32 })}`, 1.2);

// ---- tube, head and roller

const duct = paint(340, 74,
  `<g ${softShadow({ y: 4, soft: 4 })}><g ${fine}>${bar(6, 14, 328, 42, 14, chrome)}</g></g>${many([8, 278], (x) => `<g ${fine}>${bar(x, 6, 54, 58, 14, plum)}</g>`)}` +
    `${stroke('M80 24H260', 4, '#ffffff')}`, 1.2);
const latch = paint(56, 52, `<g ${softShadow({ y: 4, soft: 3 })}><g ${relief({ depth: 4, light: '#ffffff 0.7' })}>${bar(5, 5, 46, 38, 13, down(colour.coralLight, colour.coral))}</g></g>` +
  `${many([20, 28, 36], (x) => stroke(`M${x} 17V31`, 4, '#a8323c', 'opacity=".5"'))}`, 1.4);

export const headOutline = `${box(10, 8, 130, 274, 34)}${box(128, 108, 40, 74, 14)}`;
const headPicture = paint(...head,
  `<g ${softShadow({ y: 5, soft: 5 })}><g ${fine}>${shape(box(124, 108, 44, 74, 14), plum)}</g><g ${plastic}>${shape(box(10, 8, 130, 274, 34), teal)}</g></g>` +
    `${shape(box(22, 22, 76, 246, 26), down('#2a1d40', '#4a3763'))}` +
    `${many([60, 100, 190, 230], (y) => stroke(`M112 ${y}H126`, 6, '#0d4a5a', 'opacity=".35"'))}${gloss(112, 28, 16, 4, { turn: 0 })}`, 1.5);
const bristles = many(range(11), (index) => shape(`M6 ${index * 26 - 20}L64 ${index * 26 - 48}V${index * 26 - 36}L6 ${index * 26 - 8}Z`, ['#ff7a5c', '#ffd45e', '#7fe0d4'][index % 3]!));
const rollerPicture = paint(...roller,
  `<g ${fine}>${bar(24, 0, 22, 236, 8, across('#ffffff', '#a79cc8', '#6f6488'))}</g><g ${fine}><g>${bar(6, 10, 58, 216, 20, across('#8f7cf0', '#b9a9ff', '#6a52c8'))}</g></g>` +
    `${inside(box(6, 10, 58, 216, 20), bristles)}${bar(6, 10, 58, 216, 20, across('#ffffff 0.35', '#ffffff 0', '#2a1d48 0.4'))}`, 1.5);

// ---- the whole cleaner, as it is pushed over a carpet

const whole = (markup = ''): Picture => paint(...cleaner,
  place(duct, 78, 88, 0.5) + place(headPicture, 0, 22, 0.58) + place(rollerPicture, 14.5, 37, 0.58) + place(bodyPicture, 186, 45, 0.58) +
    place(cyclone, 223, 82, 0.32) + place(cupPicture, 215, 78, 0.29) + place(filterPicture, 361, 64, 0.29) + markup, 1.25);

export const cleanerPictures: Pictures = {
  body: bodyPicture, cup: cupPicture, cyclone, filter: filterPicture, pleats: front, duct, latch, head: headPicture, roller: rollerPicture,
  cleaner: whole(),
  // The lamps of its head.
  beam: paint(150, 220, shape('M150 40L0 0V220L150 180Z', gradient(['#fff3a0 0', '#fff7c8 0.75'], { to: [1, 0] })), 0.6),
  display: paint(84, 84, `<g ${softShadow({ y: 4, soft: 3 })}><g ${fine}>${oval(42, 40, 37, 37, lit('#8a6fa8', '#4a3763', '#2a1d40'))}</g></g>`, 1.3),
  key: paint(64, 64, `<g ${relief({ depth: 4, light: '#ffffff 0.7' })}>${oval(32, 32, 28, 28, down(colour.coralLight, colour.coral))}</g>`, 1.3),
  ...Object.fromEntries([1, 2, 3].map((gear) => [`gear${gear}`, paint(44, 36, many(range(3), (index) =>
    bar(3 + index * 14, 22 - index * 9, 10, 12 + index * 9, 3.5, index < gear ? '#ffffff' : '#a8323c', index < gear ? '' : 'opacity=".5"')), 1.3)])),
  gearCard: paint(190, 92, `<g ${softShadow({ y: 3, soft: 3 })}>${bar(6, 4, 178, 80, 24, down('#fffdf8', '#fff0dc'))}</g>`, 1),
  gearChosen: paint(190, 92, `<rect x="6" y="4" width="178" height="80" rx="24" fill="#fff3a8" stroke="#f7a62f" stroke-width="7"/>`, 1),
  lightSpot: paint(90, 90, oval(45, 45, 45, 45, glow('#fff3a0 0.9', '#ffe27a 0')), 0.6),
};
