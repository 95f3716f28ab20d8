import { draw, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { across, colour, down, gloss, gradient, inside, lit, paint, relief } from '../../../../art/style';
import { art } from '../../../../art/props';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { turned } from '../../../gameform/storage/turned';
import { seats } from '../seats';

const soft = relief({ depth: 5 });
const fine = relief({ depth: 2.5 });

const ears = (y: number, hue: string, inner: string): string =>
  many([1, -1], (side) => `<g transform="translate(75 0) scale(${side} 1)">` +
    `${shape(`M22 ${y + 18}L50 ${y - 16}Q56 ${y - 20} 58 ${y - 12}L64 ${y + 48}Z`, hue)}${shape(`M36 ${y + 16}L51 ${y - 2}L56 ${y + 30}Z`, inner)}</g>`);

/** A wall clock with ears and whiskers. */
const clock = paint(150, 158,
  `<g ${soft}>${ears(20, colour.coral, '#ffc2b4')}${oval(75, 86, 70, 68, lit('#ffb39c', '#f2675c', '#cf4b4f'))}</g>${oval(75, 87, 54, 53, gradient(['#fff3e2', '#ffffff'], { to: [0.6, 1] }))}` +
    many(range(12), (hour) => `<g transform="rotate(${hour * 30} 75 87)">${bar(73, 39, 4, hour % 3 ? 6 : 12, 2, hour % 3 ? '#e5b79c' : '#c26a52')}</g>`) +
    `${stroke('M75 87L52 72', 7, colour.brown)}${stroke('M75 87L98 60', 5, colour.brown)}${oval(75, 87, 7, 7, lit(colour.goldLight, colour.gold))}${gloss(38, 54, 7, 15, { turn: 42, opacity: 0.7 })}`);

/** A speaker for the music that one tidies up to. */
const speaker = paint(150, 176,
  `<g ${soft}>${ears(22, '#9d84e0', '#d9c8ff')}${bar(15, 22, 120, 148, 26, gradient(['#b9a4f2', '#8f74d8', '#6f55b8'], { to: [0.7, 1] }))}</g>` +
    `${oval(75, 112, 45, 45, '#57409c')}<g ${fine}>${oval(75, 112, 39, 39, lit('#8a76c2', '#4c3888', '#33245f'))}</g>${oval(75, 112, 15, 15, lit('#cdbdf8', '#8f74d8'))}` +
    `${oval(75, 50, 16, 16, '#57409c')}${oval(75, 50, 11, 11, lit('#ffe9a8', colour.gold))}${gloss(30, 52, 4, 16, { turn: 8, opacity: 0.6 })}`);

/** A plank with a lip, so that nothing rolls off. */
const plank = paint(416, 46,
  `<g ${soft}>${bar(4, 6, 408, 34, 12, down('#ffd9a2', '#eeae6c', '#cf8a4c'))}</g>` +
  `${stroke('M36 18H170M210 27H352M60 30H120', 3, colour.woodDark, 'opacity=".3"')}${many([24, 392], (x) => oval(x, 23, 5, 5, lit('#fff3b8', colour.goldDark)))}`);

const cup = 'M8 14H104L96 92Q94 106 80 106H32Q18 106 16 92Z';
/** The cup for pens, with the face of the cat. */
const penCup = paint(112, 110,
  `<g ${soft}>${shape(cup, across('#8fe0d8', '#45b5b7', '#23808c'))}</g>${inside(cup, bar(0, 12, 112, 14, 0, '#ffffff', 'opacity=".45"'))}` +
  `<g ${fine}>${bar(4, 6, 104, 14, 7, across('#c4f3ec', '#5cc4c3'))}</g>` +
    `${shape('M34 46L40 34L50 44H62L72 34L78 46Q84 56 80 68Q74 84 56 84T32 68Q28 56 34 46Z', '#fff6e6')}${oval(46, 62, 4, 5, colour.brown)}` +
    `${oval(66, 62, 4, 5, colour.brown)}${stroke('M50 71Q53 75 56 71Q59 75 62 71', 3, colour.brown)}`);

/** Pens are thin, fingers are not: each has some air at its sides. */
const pen = (height: number, drawing: string): Picture => paint(48, height, `<g ${fine}>${drawing}</g>`);

export const pens: Pictures = {
  pencil: pen(158,
    shape('M12 38L22 6Q24 2 26 6L36 38Z', '#ffe2b8') + shape('M20 13L22 6Q24 2 26 6L28 13Q24 16 20 13Z', '#5a3a6a') +
      shape('M12 36Q16 42 20 36Q24 42 28 36Q32 42 36 36V132H12Z', across('#ffd35e', '#ffb62e', '#f0902a')) + bar(12, 130, 24, 10, 0, '#e4dcf0') + bar(12, 138, 24, 18, 7, '#ff8f9e')),
  ruler: pen(148, bar(9, 4, 30, 140, 6, across('#a8ecff', '#5cc3ee', '#3b96d4')) + stroke(many(range(11), (index) => `M38 ${16 + index * 11.5}H${index % 2 ? 30 : 25}`), 3, '#ffffff')),
  brush: pen(172,
    shape('M24 4C36 20 36 32 32 46H16C12 32 12 20 24 4Z', gradient(['#ff9d7e', '#e8483f'], { to: [0, 1] })) + bar(15, 44, 18, 20, 3, across('#fff3c0', '#f7c54a', '#c98a1e')) +
      shape('M15 64H33L29 160Q28 168 24 168T19 160Z', across('#a6e39a', '#5fb35a', '#3a8444'))),
};

/** The cup as it looks when all pens are in. The middle of the picture is that of the cup. */
function filled(): Picture {
  const [x, y] = [75, 130];
  const standing = Object.values(pens).map((pen, index) => {
    const seat = Object.values(seats)[index]!;
    return place(pen, x + seat.x - pen.width / 2, y - seat.y - pen.height / 2);
  });
  return draw(2 * x, 2 * y, standing.join('') + place(penCup, x - penCup.width / 2, y - penCup.height / 2));
}
export const fullCup = filled();

export const deskThings: Pictures = {
  clock,
  speaker,
  plank,
  penCup,
  plant: turned(emoji('potted-plant', 188), 0, 118, 176),
  // Its middle is not that of its picture.
  scissors: draw(92, 156, place(turned(art('scissors', 0.78), 225, 260, 260), -84, -63)),
};
