import { emoji, place, type Picture, type Pictures } from './picture';
import { oval } from './shapes';
import { glow, paint, softShadow } from './style';
import { ui } from './ui';

/** What the cat has in its arms while it offers something. All in a box of 170 units, the thing in its middle. */
const BOX = 170;
const held = (picture: Picture, scale = 1): Picture =>
  paint(BOX, BOX, `${oval(BOX / 2, BOX / 2, BOX / 2, BOX / 2, glow('#fffdf2 0.95', '#fffdf2 0.7', '#fffdf2 0'))}<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${place(picture, (BOX - picture.width * scale) / 2, (BOX - picture.height * scale) / 2, scale)}</g>`);

export const heldThings: Pictures = {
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
