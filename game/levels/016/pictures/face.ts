import { people } from '../../../../art/people';
import { buttonNose } from '../../../gameform/care/pictures/nose';
import { place, type Pictures } from '../../../../art/picture';
import { down, inside, lit, paint, relief } from '../../../../art/style';
import { both, many, range, shape, stroke } from '../../../../art/shapes';

/*
 * A face from so near that there is room to work on its nose. Everything is drawn around the middle of the nose, y
 * down, in the units of the screen.
 */
const SCALE = 2.1;
const NOSE = { x: 280, y: 341 };
const frame = { left: -NOSE.x * SCALE, top: -NOSE.y * SCALE, width: 560 * SCALE, height: 640 * SCALE } as const;

const soft = relief({ depth: 5, light: '#ffffff 0.7', dark: '#b4563c 0.3' });

/** A fluffy band that keeps the hair away, with a cat's ears. */
const bandShape = 'M-358 -170C-336 -306 -190 -392 0 -392C190 -392 336 -306 358 -170C362 -146 324 -136 314 -158C282 -246 160 -306 0 -306C-160 -306 -282 -246 -314 -158C-324 -136 -362 -146 -358 -170Z';
const ear = shape('M-260 -300C-278 -370 -272 -436 -250 -454C-214 -456 -156 -412 -124 -362Z', lit('#ffffff', '#ffe9e4', '#f7bdb8')) +
  shape('M-238 -330C-248 -376 -246 -410 -236 -420C-212 -418 -178 -392 -160 -364Z', '#ff9d97');
const tufts = many(range(22), (index) => {
  const turn = (-68 + index * 6.5) * (Math.PI / 180);
  const [x, y] = [Math.round(Math.sin(turn) * 336), Math.round(-Math.cos(turn) * 300 - 48)];
  return stroke(`M${x - 9} ${y + 5}Q${x} ${y - 7} ${x + 9} ${y + 3}`, 5, '#f3a9a4', 'opacity=".45"');
});
const band = `<g ${soft}>${both(ear)}</g><g ${soft}>${shape(bandShape, lit('#ffffff', '#ffe6e1', '#f9c3bd'))}</g>${inside(bandShape, tufts)}`;

const face = paint(frame.width, frame.height, place(people['faceBare']!, 0, 0, SCALE) + `<g transform="translate(${-frame.left} ${-frame.top})">${band}</g>`, 1);
const nose = paint(348, 290, `<g transform="translate(174 126)">${buttonNose}</g>`, 1);

/** Goes on below every screen, also where she is seen whole. */
const robeShape = 'M-120 420C-230 440 -440 450 -516 570C-546 640 -560 800 -560 1010H560C560 800 546 640 516 570C440 450 230 440 120 420L0 640Z';
const collar = 'M-128 418C-168 440 -176 470 -160 500L0 720L160 500C176 470 168 440 128 418L0 620Z';
const robe = paint(1130, 590, `<g transform="translate(565 -410)"><g ${soft}>${shape(robeShape, down('#a9e6e0', '#62c6c2', '#4fb4b3'))}</g>` +
  `<g ${soft}>${shape(collar, down('#ffffff', '#e4f6f5'))}</g></g>`, 0.6);

export const facePictures: Pictures = { face, nose, robe };
