import { emoji, place, type Picture, type Pictures } from './picture';
import { bar, many, oval, range, shape, stroke } from './shapes';
import { colour, down, glow, inside, mirrored, paint, relief, softShadow } from './style';
import { ui } from './ui';

/** What the cat has in its arms while it offers something. All in a box of 170 units, the thing in its middle. */
const BOX = 170;
const held = (picture: Picture, scale = 1): Picture =>
  paint(BOX, BOX, `${oval(BOX / 2, BOX / 2, BOX / 2, BOX / 2, glow('#fffdf2 0.95', '#fffdf2 0.7', '#fffdf2 0'))}` +
    `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${place(picture, (BOX - picture.width * scale) / 2, (BOX - picture.height * scale) / 2, scale)}</g>`);

/** Lies around the cat up to its chin; its middle is that of the cat, 62 units above the floor. */
const blanketShape = mirrored([0, -92], [30, -94, 54, -108, 66, -114], [100, -96, 126, -52, 126, -14], [126, 8, 70, 10, 0, 10]);
const wool = `${many(range(7), (index) => bar(-132 + index * 42, -130, 16, 150, 0, '#fff3e0', 'opacity=".28"'))}` +
  `${many(range(4), (index) => bar(-140, -104 + index * 34, 280, 12, 0, '#fff3e0', 'opacity=".28"'))}`;
const roll = 'M-66 -106Q-40 -78 0 -76Q40 -78 66 -106';
const blanket =
  `<g ${relief({ depth: 8, light: '#ffffff 0.4', dark: '#1f5a60 0.4' })}>${shape(blanketShape, down('#86cfc8', '#4aa6aa'))}${inside(blanketShape, wool)}</g>` +
  `<g ${softShadow({ y: 4, soft: 3, opacity: 0.35 })}><g ${relief({ depth: 5, light: '#ffffff 0.6', dark: '#a8623a 0.3' })}>${stroke(roll, 30, colour.cream)}</g></g>` +
  stroke('M4 -62Q10 -30 -4 8', 3, '#2a7078', 'opacity=".4"');

export const heldThings: Pictures = {
  blanket: paint(270, 160, `<g transform="translate(135 142)">${blanket}</g>`),
  'held-clock': held(emoji('alarm-clock', 152)),
  'held-heart': held(emoji('red-heart', 140)),
  'held-camera': held(emoji('movie-camera', 150)),
  'held-bolt': held(emoji('high-voltage', 156)),
  'held-key': held(emoji('key', 150)),
  'held-phone': held(emoji('mobile-phone-with-arrow', 150)),
  'held-star': held(ui['star-lit']!, 1.15),
  'held-gift': held(emoji('wrapped-gift', 144)),
  'held-radio': held(emoji('radio', 150)),
};
