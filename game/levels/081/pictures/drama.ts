import { cats } from '../../../../art/cat';
import { dyed, emoji, place, type Picture, type Pictures } from '../../../../art/picture';
import { bar, many, oval, range, shape, stroke } from '../../../../art/shapes';
import { blur, down, glow, inside, paint, quiet, softShadow } from '../../../../art/style';

/** What the television shows. */
export const SCREEN = { width: 544, height: 286 };
const { width: w, height: h } = SCREEN;

type Mood = 'curious' | 'happy' | 'proud' | 'cross' | 'asleep' | 'sad';
/** The two of them, by their fur: his has the colour of smoke, hers of snow. */
const smoky = (mood: Mood): Picture => dyed(cats[`cat-${mood}`]!, 190);
const actor = (picture: Picture, x: number, size: number, mirror = false, floor = h - 14): string => {
  const scale = size / picture.height;
  const middle = (picture.width * scale) / 2;
  return `<g transform="translate(${x} ${floor - size})${mirror ? ' scale(-1 1)' : ''}">${place(picture, -middle, 0, scale)}</g>`;
};
const he = (mood: Mood, x: number, size = 190, mirror = false, floor?: number): string => `<g ${quiet({ saturation: 0.55, lift: 0 })}>${actor(smoky(mood), x, size, mirror, floor)}</g>`;
const she = (mood: Mood, x: number, size = 190, mirror = false, floor?: number): string => `<g ${quiet({ saturation: 0.16, lift: 0.3 })}>${actor(cats[`cat-${mood}`]!, x, size, mirror, floor)}</g>`;
const prop = (name: string, x: number, y: number, size: number, options = {}): string => `<g ${softShadow({ y: 3, soft: 3, opacity: 0.3 })}>${place(emoji(name, size, options), x, y)}</g>`;

const frame = `M0 18Q0 0 18 0H${w - 18}Q${w} 0 ${w} 18V${h - 18}Q${w} ${h} ${w - 18} ${h}H18Q0 ${h} 0 ${h - 18}Z`;
/** Wide pictures have black bars: that is how one knows a great drama. */
const film = (markup: string): Picture => paint(w, h, inside(frame, `${markup}<rect width="${w}" height="16" fill="#1c1424"/><rect y="${h - 16}" width="${w}" height="16" fill="#1c1424"/>`), 1.05);
const sky = (...hues: string[]): string => `<rect width="${w}" height="${h}" fill="${down(...hues)}"/>`;
const floor = (y: number, hue: string): string => `<rect y="${y}" width="${w}" height="${h - y}" fill="${hue}"/>`;
const rain = many(range(46), (index) => stroke(`M${(index * 83) % w} ${(index * 47) % 190}l-6 20`, 2, '#ffffff', 'opacity=".4"'));
const bone = `<g fill="#fffaf0" stroke="#fffaf0">${stroke('M0 0H92', 6, '#fffaf0')}${many([20, 38, 56, 74], (x) => stroke(`M${x} -16L${x + 6} 0L${x} 16`, 5, '#fffaf0'))}` +
  `${shape('M-34 0C-26 -22 -4 -22 6 0C-4 22 -26 22 -34 0Z', '#fffaf0')}${shape('M90 0L112 -18V18Z', '#fffaf0')}</g>${oval(-16, -4, 4, 4, '#3a2a4a')}`;

const dinner = film(sky('#54618f', '#8a86b4') + `${bar(190, 28, 170, 116, 10, '#f3e2c8')}${bar(200, 38, 150, 96, 6, '#6f7fb0')}<g clip-path="inset(0)">${rain}</g>` + floor(214, '#8a5a48') +
  she('cross', 108, 200) + he('sad', 436, 196, true) + `<g ${softShadow({ y: 5, soft: 4, opacity: 0.4 })}>${oval(272, 228, 104, 24, '#ffffff')}${oval(272, 225, 84, 17, '#e4edf2')}</g>` +
    `<g transform="translate(236 222)">${bone}</g>`);

const scratches = many([[0, 0], [54, 34], [-40, 60], [24, 92]] as const, ([x, y]) => many(range(4), (index) => stroke(`M${236 + x + index * 10} ${118 + y}l-8 34`, 3, '#f7d9b0', 'opacity=".8"')));
const door = film(sky('#f0a868', '#e2746a') + floor(230, '#9a5a48') + `<g ${softShadow({ y: 4, soft: 6, opacity: 0.4 })}>${bar(190, 8, 170, 240, 12, '#6a3c2c')}` +
  `${bar(202, 18, 146, 230, 8, '#9c5f3e')}</g>${oval(330, 140, 9, 9, '#ffd166')}${scratches}` +
  many([[60, 40], [120, 90], [440, 60], [500, 130], [400, 30]] as const, ([x, y], index) => prop('fallen-leaf', x, y, 34, { turn: index * 50 })) + he('sad', 116, 176) + prop('calendar', 420,
    150, 76));

const box = film(sky('#ffe0b0', '#ffc89a') + floor(206, '#d89a6c') + oval(272, 120, 230, 120, glow('#ffffff 0.7', '#ffffff 0')) + she('cross', 104, 196) + he('cross', 440, 196, true) +
  prop('package', 202, 118, 140));

const roof = film(sky('#1f2a5c', '#4a4a8c') + many(range(24), (index) => oval((index * 131) % w, 24 + ((index * 57) % 130), 1.6, 1.6, '#ffffff', 'opacity=".8"')) +
  oval(392, 96, 78, 78, glow('#fff3c0 0.7', '#fff3c0 0')) + oval(392, 96, 52, 52, '#ffeeb0') + many([[376, 84, 9], [408, 110, 12], [402, 76, 6]] as const, ([x, y, r]) => oval(x, y, r, r, '#f2d98c')) +
  shape(`M0 250L140 196H${w}V${h}H0Z`, '#7a3b4e') + many(range(9), (index) => stroke(`M${index * 68 - 20} 286Q${index * 68 + 14} 250 ${index * 68 + 48} 286`, 5, '#9a5064')) +
  he('curious', 130, 180, false, 254) + she('proud', 250, 166, false, 252) + prop('canned-food', 300, 176, 62) + oval(331, 208, 17, 14, '#fff3dc') + place(emoji('fish', 26), 318, 195));

const farewell = film(sky('#b8d4e8', '#e8dccb') + floor(220, '#b99a7a') + `${bar(350, 20, 150, 216, 8, '#fff3dc')}${bar(362, 32, 126, 204, 4, '#8fc0dc')}` + she('sad', 130, 190) + he('sad',
  424, 150, false, 250) + prop('luggage', 470, 166, 74) +
  `<g ${softShadow({ y: 3, soft: 3, opacity: 0.35 })}>${shape('M204 226H296L284 262Q282 268 274 268H226Q218 268 216 262Z', '#f2675c')}${oval(250, 226, 46, 9, '#c94a44')}` +
    `${oval(242, 227, 26, 5, '#8a5a34')}</g>`);

const sunset = film(sky('#5a3a78', '#e2607a', '#ffb05a') + oval(272, 190, 190, 150, glow('#fff0b0 0.9', '#ffcf70 0.4', '#ffcf70 0')) + oval(272, 178, 58, 58, '#fff3c4') + floor(206, '#3a3a78') +
  many(range(8), (index) => bar(212 + (index % 3) * 12, 212 + index * 8, 120 - (index % 3) * 24, 3, 2, '#ffd890', 'opacity=".7"')) + he('happy', 206, 172) + she('happy', 338, 168, true) +
    prop('red-heart', 254, 46, 40) + prop('fish', 40, 40, 56, { turn: -20 }));

const titleCard = film(sky('#2a1a4a', '#7a3a78', '#e2707a') + oval(272, 128, 250, 130, glow('#ffd9a0 0.55', '#ffd9a0 0')) + `<g opacity=".55">${she('proud', 66, 200)}` +
  `${he('proud', 480, 200, true)}</g>`);

export const dramaPictures: Pictures = { layer1: dinner, layer2: door, layer3: box, layer4: roof, layer5: farewell, layer6: sunset, titleCard };
/** Nothing on yet. */
export const dark = paint(w, h, inside(frame, `<rect width="${w}" height="${h}" fill="${down('#4a4458', '#2e2a3a')}"/>${shape('M0 0H300L120 286H0Z', '#ffffff', 'opacity=".07"')}` +
  `${stroke('M60 30L30 90', 10, '#ffffff', `opacity=".25" ${blur(2)}`)}`), 1);
